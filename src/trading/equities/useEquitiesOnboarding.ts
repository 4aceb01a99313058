/*
 * Picks the onboarding flow that fits the customer and wraps its start, so that finishing it also
 * refreshes what depends on the stock account. The flow's name goes into the general onboarding
 * hook, whose result is passed on with only `startOnboarding` replaced.
 */
import { FlowNames, type FlowOpeningOptions } from '@frontend/kyc-flows';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { useOnboarding } from '@frontend/onboarding-mobile';
import { lifecyclePreferencesCacheKeys } from '@frontend/user-preferences';
import {
  getEquityAccountInfoCacheKeys,
  invalidateOperations,
} from '@frontend/zweb-internal-handlers';
import { useQueryClient } from '@tanstack/react-query';
import { useSelector } from 'react-redux';
import { isEEAUserSelector } from '../../markets/markets';

function useFeature(): string | undefined {
  // All three values are read before the early return, since hooks must run in the same order on
  // each render. The unified flow needs both the flag and an EEA user; either one alone gives the
  // ordinary flow.
  const isSignedIn = useSelector(isAuthenticatedSelector);
  const isUnified = useBooleanFlag('unifiedEquitiesHoldexOnboarding');
  const isEEAUser = useSelector(isEEAUserSelector);
  if (!isSignedIn) return undefined;
  return isUnified && isEEAUser ? FlowNames.MifidUnifiedEquities : FlowNames.EquitiesOnboarding;
}

/** The application for a stock account. `startOnboarding` is missing while there is none to do. */
export function useEquitiesOnboarding() {
  const queryClient = useQueryClient();
  const onboarding = useOnboarding({ feature: useFeature() });
  const { nextRequiredFlow, refresh } = onboarding;

  function startOnboarding({ onComplete, ...options }: FlowOpeningOptions = {}) {
    onboarding.startOnboarding({
      ...options,
      // The caller's `onComplete` was taken out of the options so that it can run last, after the
      // refresh and the invalidation have been started. Neither is awaited, so new data may not be
      // there yet when it runs.
      onComplete() {
        refresh();
        void invalidateOperations(queryClient, [
          getEquityAccountInfoCacheKeys(),
          lifecyclePreferencesCacheKeys,
        ]);
        onComplete?.();
      },
    });
  }
  // The spread comes first; the other way round, the unwrapped `startOnboarding` would win and the
  // caches would not be invalidated.
  return { ...onboarding, startOnboarding: nextRequiredFlow && startOnboarding };
}
