/*
 * Plugs the app into the shared onboarding package: which components it draws, which routes it
 * opens and which hooks it calls for signing in, activating and logging out. The call runs once,
 * as a side effect of importing the module, and exports nothing. `screens.ts` imports it beside
 * the package's screens, so the settings are in place before one of them renders.
 */
import { TextInput } from '@frontend/design-system-ui-kit-mobile';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { setOnboardingAccountsConfig } from '@frontend/onboarding-accounts-mobile';
import { useSignOut } from '@frontend/security-mobile';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { useRootNavigation } from '../../../base/navigation';
import { useHandleSignInSuccess } from '../../../customer/signIn';

import { VerificationRequirementsCard } from '../requirements/VerificationRequirementsView';
import {
  OnboardingButton,
  OnboardingRegulatoryBanner,
  OnboardingSelect,
  OnboardingTerms,
  SignUpFrame,
} from './components';
import { useAccountActivationCallbacks } from './useAccountActivationCallbacks';

/** The country step may be all that the stack holds, so there is nothing to go back to. */
function useLogout() {
  const navigation = useRootNavigation();
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  // Leaving waits for the store to say that the session is gone, rather than following the press,
  // so `HomeTabs` doesn't open with the customer still signed in. The effect also runs on mount,
  // so a screen that uses this hook resets the navigation at once for a visitor who isn't
  // authenticated.
  useEffect(() => {
    if (!isAuthenticated) navigation.reset({ index: 0, routes: [{ name: 'HomeTabs' }] });
  }, [isAuthenticated, navigation]);
  return useSignOut();
}

/**
 * The options are spread last, over the default: `{ viaSignUp: true }` gives `{ viaSignIn: false,
 * viaSignUp: true }`, and undefined adds nothing.
 */
const useSignUpSuccess = (options?: { viaSignUp?: boolean }) => ({
  handleSignInSuccess: useHandleSignInSuccess({ viaSignIn: false, ...options }),
});

// Runs with the first screen that needs it, which spares the start these components.
setOnboardingAccountsConfig({
  select: OnboardingSelect,
  onboardingTerms: OnboardingTerms,
  onboardingButton: OnboardingButton,
  regulatoryBanners: OnboardingRegulatoryBanner,
  screenWrapper: SignUpFrame,
  textInput: TextInput,
  verificationRequirements: VerificationRequirementsCard,
  homeScreen: 'HomeTabs',
  welcomeScreen: 'HomeTabs',
  signInStack: 'SignInRouter',
  signInScreenParams: { screen: 'SignIn' },
  signInNavigateToTFAParams: { screen: 'SignInTfa', initial: false },
  signInVerifyDeviceScreenParams: { screen: 'SignInVerifyDevice', initial: false },
  signInMandatoryVerifyDeviceParams: { screen: 'SignInMandatoryVerifyDevice', initial: false },
  signInSessionBlockedParams: { screen: 'SessionBlocked', initial: false },
  useHandleSignInSuccess: useSignUpSuccess,
  useAccountActivationCallbacks,
  useLogout,
});
