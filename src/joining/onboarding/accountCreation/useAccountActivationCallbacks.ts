/*
 * Decides where a customer goes once the account is activated, and builds the callback that takes
 * them there. The choice is made while rendering, the navigation state is read only when the
 * callback runs.
 */
import { accountProfileCountrySelector } from '@frontend/monorepo-user-account-legacy';
import { placeAbove } from '@frontend/onboarding-mobile';
import { CommonActions } from '@react-navigation/native';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { navigationRef } from '../../../base/navigation';
import { useIsSpinToWinCountry } from '../../../customer/onboardingFlow';

import { useOnboardingFlowEmailVerification } from '../engageFlow/useOnboardingFlowEmailVerification';

function usePostActivationScreen() {
  const { getPostEmailVerificationScreen } = useOnboardingFlowEmailVerification();
  const fallback = useIsSpinToWinCountry() ? 'OnboardingSpinToWinActivation' : undefined;
  // Who had a country already has come from the verification to correct it.
  const [isCorrection] = useState(Boolean(useSelector(accountProfileCountrySelector)));
  // A correction outranks the other destinations. `useState` keeps the answer of the first render,
  // so a country that reaches the profile while the screen is open doesn't turn a new sign-up into
  // a correction.
  if (isCorrection) return 'VerificationDeeplink';
  return getPostEmailVerificationScreen() ?? fallback;
}

/** Without `handleSuccess`, the sign-up shows its own confirmation. */
export function useAccountActivationCallbacks(): { handleSuccess?: () => void } {
  const name = usePostActivationScreen();
  if (!name) return {};
  return {
    handleSuccess() {
      // Reading the state here, not during render, takes in any navigation since then. Without a
      // navigation ref, nothing is dispatched.
      const state = placeAbove(navigationRef.current?.getRootState(), 'HomeTabs', { name });
      navigationRef.current?.dispatch(CommonActions.reset(state));
    },
  };
}
