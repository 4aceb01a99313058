import {
  getAccountBalanceV2CacheKeys,
  getPortfolioDetailCacheKeys,
  getWithdrawalsLimitsCacheKeys,
  invalidateOperations,
  listAllocationsCacheKeys,
  listStrategiesCacheKeys,
} from '@frontend/zweb-internal-handlers';
import { useQueryClient } from '@tanstack/react-query';
import { useCallback } from 'react';

/** Refreshes all that an allocation, a withdrawal or a payout changes, without waiting for it. */
export function useRefetchEarnQueries() {
  const queryClient = useQueryClient();
  return useCallback(
    () =>
      void invalidateOperations(queryClient, [
        listStrategiesCacheKeys(),
        listAllocationsCacheKeys(),
        getAccountBalanceV2CacheKeys(),
        getPortfolioDetailCacheKeys(),
        getWithdrawalsLimitsCacheKeys(),
      ]),
    [queryClient],
  );
}
