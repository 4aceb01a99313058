import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { useGetEquityAccountInfo } from '@frontend/zweb-internal-handlers';
import { useIsEquitiesEnabled } from '../../markets/markets';

/** The number under which the partner who holds the customer's stocks knows them. */
export function useAlpacaAccountNumber({ enabled }: { enabled: boolean } = { enabled: true }) {
  const { canTrade } = useIsEquitiesEnabled();
  const isOffered = useBooleanFlag('alpacaAccountNumberEnabled');
  return useGetEquityAccountInfo({
    options: {
      enabled: enabled && canTrade && isOffered,
      select: ({ data }) => ({ alpaca_account_number: data?.result?.alpaca_account_number }),
    },
  });
}
