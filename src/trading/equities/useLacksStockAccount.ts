import { useIsEquitiesEnabled } from '../../markets/markets';

/** Known only once the account has been read: one that can't be may well be there. */
export function useLacksStockAccount(): boolean {
  const { enabled, canOnboard, isLoading } = useIsEquitiesEnabled();
  return !isLoading && (canOnboard || !enabled);
}
