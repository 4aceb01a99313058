import { selectResult } from '@frontend/zweb-internal-handlers';
import { requestOptions, useGetHybridOperations } from './operations';

const POLL_INTERVAL_MS = 5000;

interface Args {
  strategyId: string;
  accountId?: string;
  enabled?: boolean;
}

/** Whether the chain still works on an allocation to the strategy, or on a withdrawal from it. */
export function useIsHybridOperationInProgress({ strategyId, accountId, enabled = true }: Args) {
  const { data, isLoading, error, refetch } = useGetHybridOperations({
    params: {
      path: { network: 'ethereum' },
      query: accountId === undefined ? {} : { account_id: accountId },
      options: requestOptions,
    },
    options: {
      enabled,
      refetchInterval({ state }) {
        const { operations = {} } = state.data ? selectResult(state.data) : {};
        const isWaiting = Object.values(operations).some(({ status }) => status === 'pending');
        return isWaiting && POLL_INTERVAL_MS;
      },
    },
  });
  const entry = data?.operations?.[strategyId];
  return {
    operation: entry?.operation,
    isHybridAllocationInProgress: entry?.status === 'pending',
    isLoading,
    error,
    refetch,
  };
}
