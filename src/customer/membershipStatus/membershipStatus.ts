import { VerificationState } from '@frontend/kyc-flows';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { onboardingVerificationStateSelector } from '@frontend/onboarding-mobile';
import { useLifecyclePreferences } from '@frontend/user-preferences';
import { useSelector } from 'react-redux';

/** Nothing is taken for granted while the facts load, fail or are not asked for. */
function useLifecycle(enabled: boolean) {
  const isAsked = useSelector(isAuthenticatedSelector) && enabled;
  const { data, refetch, isLoading, dataUpdatedAt, error } = useLifecyclePreferences({
    options: { enabled: isAsked },
  });
  /** A customer without any facts is known, too, and so is one whose facts can't be read anew. */
  const isKnown = isAsked && dataUpdatedAt > 0;
  const failure = isKnown ? null : error;
  return { facts: isKnown ? data : undefined, isKnown, refetch, isLoading, error: failure };
}

export function useUserHasSubscription({ enabled = true } = {}) {
  const { facts, ...query } = useLifecycle(enabled);
  return {
    ...query,
    hasActiveSubscriptionPlan: facts?.has_active_vorlan_plus_subscription === true,
    hasEverHadSubscriptionPlan: facts?.has_ever_had_vorlan_plus === true,
  };
}

export function useCanTrade(): boolean {
  const readsPreferences = useBooleanFlag('usePreferencesAPI');
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  const verification = useSelector(onboardingVerificationStateSelector);
  const { facts } = useLifecycle(readsPreferences);
  return readsPreferences
    ? facts?.can_trade === true && !facts.is_pending_verification
    : isAuthenticated && verification === VerificationState.VERIFIED;
}

/** Until then, `useCanTrade` says no. It may stay false, when the verification can't be loaded. */
export function useIsTradingStatusKnown(): boolean {
  const readsPreferences = useBooleanFlag('usePreferencesAPI');
  const verification = useSelector(onboardingVerificationStateSelector);
  const { isKnown } = useLifecycle(readsPreferences);
  return readsPreferences ? isKnown : verification !== VerificationState.UNKNOWN;
}

/** A member always sees the membership, even where it is no longer offered. */
export function useIsSubscriptionPlansEnabled(): boolean {
  const { hasActiveSubscriptionPlan } = useUserHasSubscription();
  const isOffered = useBooleanFlag('enableSubscriptionPlans');
  const canTrade = useCanTrade();
  return hasActiveSubscriptionPlan || (isOffered && canTrade);
}
