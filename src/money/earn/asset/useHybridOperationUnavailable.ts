import { useIsHybridOperationInProgress } from '@frontend/hybrid-earn-sdk';
import { accountSettingsSelector } from '@frontend/monorepo-user-account-legacy';
import { useSelector } from 'react-redux';

/** A vault does one thing at a time, on its chain. */
export function useHybridOperationUnavailable({
  isHybridStrategy,
  strategyId,
}: {
  isHybridStrategy: boolean;
  strategyId: string;
}): boolean {
  const accountId = useSelector(accountSettingsSelector)?.account_id ?? '';
  const { isHybridAllocationInProgress } = useIsHybridOperationInProgress({
    accountId,
    strategyId,
    enabled: isHybridStrategy,
  });
  return isHybridStrategy && isHybridAllocationInProgress;
}
