import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { userHashSelector } from '@frontend/monorepo-user-account-legacy';
import { useOnboarding } from '@frontend/onboarding-mobile';
import { useExperiment } from '@frontend/statsig';
import { persistentStorage } from '@frontend/storage';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';

const KEYS = 'IS_USER_FULLY_VERIFIED_EARN_BOTTOM_TAB:';

/** While the verification isn't known, what it said last stands in, so that the tab keeps its place. */
export function useIsEarnBottomTabAvailable(): boolean {
  'use no memo'; // What is stored is read on every render.
  const userHash = useSelector(userHashSelector);
  const key = KEYS + (userHash ?? 'anonymous');
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  const { isLoading, isComplete, hasError } = useOnboarding();
  const isUnknown = isLoading || (hasError && !isComplete);
  const isOffered = useBooleanFlag('earnBottomTabAvailable');
  const isVerified = isUnknown ? persistentStorage.getBoolean(key) === true : isComplete;
  const isEligible = isAuthenticated && isVerified && isOffered;
  const { variant } = useExperiment('consumer_mobile_earn_l1_tab_v1', {
    autoStartExperiment: isEligible,
  });

  useEffect(() => {
    // A visitor has nothing left to verify, which says nothing of whoever signs in next.
    if (isAuthenticated && !isUnknown) persistentStorage.set(key, isComplete);
  }, [key, isAuthenticated, isUnknown, isComplete]);

  // Who has signed out leaves no trace, also after a start that no longer knows who that was.
  useEffect(() => {
    for (const stored of persistentStorage.getAllKeys())
      if (stored.startsWith(KEYS) && stored !== key) persistentStorage.remove(stored);
  }, [key]);

  return isEligible && variant === 'A';
}
