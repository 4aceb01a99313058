/*
 * Marks the cached strategies, allocations, balances, portfolio details and withdrawal limits as
 * outdated in one go, either on demand or when the app becomes active again. The second hook calls
 * the first, so both work from the same list of cache keys.
 */
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import {
  getAccountBalanceV2CacheKeys,
  getPortfolioDetailCacheKeys,
  invalidateOperations,
  listAllocationsCacheKeys,
  listFundingWithdrawalLimitsV1CacheKeys,
  listStrategiesCacheKeys,
} from '@frontend/zweb-internal-handlers';
import { useQueryClient } from '@tanstack/react-query';
import { useCallback } from 'react';
import { useSelector } from 'react-redux';
import { useListenAppActiveState } from '../platform/useListenAppActiveState';

export function useRefetchEarnQueries() {
  const queryClient = useQueryClient();
  // The callback keeps its identity while the query client stays the same, so it can stand in the
  // dependency list below. `void` drops the promise: a caller can't wait for the refetch.
  return useCallback(
    () =>
      void invalidateOperations(queryClient, [
        listStrategiesCacheKeys(),
        listAllocationsCacheKeys(),
        getAccountBalanceV2CacheKeys(),
        getPortfolioDetailCacheKeys(),
        listFundingWithdrawalLimitsV1CacheKeys(),
      ]),
    [queryClient],
  );
}

/** Rewards are paid, and rates change, while the app is away. */
export function useRefetchEarnStrategiesOnAppActive(): void {
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  const refetch = useRefetchEarnQueries();
  useListenAppActiveState(
    useCallback(() => {
      // For a signed-out customer, a return to the app invalidates nothing.
      if (isAuthenticated) refetch();
    }, [isAuthenticated, refetch]),
  );
}
