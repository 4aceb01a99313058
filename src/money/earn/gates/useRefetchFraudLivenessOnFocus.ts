/*
 * Asks for the state of the liveness guard again when the screen gains focus, provided the
 * customer is signed in.
 */
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { useKycGuardState } from '@frontend/onboarding-mobile';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useSelector } from 'react-redux';

/** The customer may have proven on another screen that they are there. */
export function useRefetchFraudLivenessOnFocus(): void {
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  const { refetch } = useKycGuardState({ guard: 'dynamic_liveness_remediation' });
  // The callback must stay memoised: useFocusEffect runs again for a new function, so an inline
  // one would refetch on each render.
  useFocusEffect(
    useCallback(() => {
      if (isAuthenticated) void refetch();
    }, [isAuthenticated, refetch]),
  );
}
