/*
 * Refreshes the earn data when the app becomes active, for a signed-in customer only. The callback
 * is memoized, so it changes only with the sign-in state or the refetch function.
 */
import { useListenAppActiveState } from '@frontend/hooks';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { useCallback } from 'react';
import { useSelector } from 'react-redux';
import { useRefreshEarn } from './useRefreshEarn';

/** Rewards are paid, and rates change, while the app is away. */
export function useRefetchEarnStrategiesOnAppActive(): void {
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  const refetch = useRefreshEarn();
  useListenAppActiveState(
    useCallback(() => {
      if (isAuthenticated) refetch();
    }, [isAuthenticated, refetch]),
  );
}
