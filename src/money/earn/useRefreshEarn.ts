/*
 * Gives one memoized callback that refetches the earn queries and invalidates the aggregated
 * ledgers. Neither is awaited, so callers can't tell when the new data is there.
 */
import { useRefetchEarnQueries } from '@frontend/earn-sdk';
import { invalidateOperations, listLedgersAggCacheKeys } from '@frontend/zweb-internal-handlers';
import { useQueryClient } from '@tanstack/react-query';
import { useCallback } from 'react';

/** All that earns, and what it has been paid. */
export function useRefreshEarn() {
  const queryClient = useQueryClient();
  const refetchEarnQueries = useRefetchEarnQueries();
  return useCallback(() => {
    refetchEarnQueries();
    void invalidateOperations(queryClient, [listLedgersAggCacheKeys()]);
  }, [queryClient, refetchEarnQueries]);
}
