/*
 * Takes a customer who has just signed in to the right next screen. handleSignInSuccess starts
 * loading the settings and the profile, then asks the keychain whether the device is secure. If it
 * is, useFinishSignIn waits for the profile and picks the screen; if not, CreatePasscode comes
 * first and receives the caller's callback as a param.
 */
import { keychain } from '@frontend/keychain';
import { loadAccountProfile, loadAccountSettings } from '@frontend/monorepo-user-account-legacy';
import { useRoute } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import { setIsSigningIn } from '../../base/appLoading';
import { type SignInParams, useStackNavigation } from '../../base/navigation';

import { useOnboardingCountryGuardState } from './useOnboardingCountryGuardState';

interface SignInSuccessOptions {
  /** Whether to open the home tab. */
  navigateIfSecure?: boolean;
  viaSignIn?: boolean;
  viaSignUp?: boolean;
}

interface LastSteps {
  viaSignUp: boolean;
  opensHome: boolean;
  onFinished?: () => void;
}

/** Once the session is behind a lock: the country step if it is missing, or the home tab. */
export function useFinishSignIn() {
  const navigation = useStackNavigation<'SignInRouter'>();
  const dispatch = useDispatch();
  const { waitForReady } = useOnboardingCountryGuardState();

  return async ({ viaSignUp, opensHome, onFinished }: LastSteps): Promise<void> => {
    // The profile load has to be dispatched before this. A profile that isn't loaded counts as
    // lacking nothing, so showGuard would be false.
    const { showGuard } = await waitForReady();
    // A sign-up goes to the country step whatever the guard says, and even when opensHome is
    // false.
    if (showGuard || viaSignUp) {
      navigation.reset({
        index: 0,
        routes: [{ name: 'AccountCreation', state: { routes: [{ name: 'OnboardingCountry' }] } }],
      });
    } else if (opensHome) {
      navigation.reset({ index: 0, routes: [{ name: 'HomeTabs', params: { screen: 'Home' } }] });
    }
    // The callback runs in every case, also when neither reset applied, and before the signing-in
    // flag is cleared.
    onFinished?.();
    dispatch(setIsSigningIn(false));
  };
}

/** What follows a sign-in: the customer's data, and a passcode where the phone has no lock. */
export function useHandleSignInSuccess({
  navigateIfSecure = true,
  viaSignIn = true,
  viaSignUp = false,
}: SignInSuccessOptions = {}) {
  const navigation = useStackNavigation<'SignInRouter'>();
  const { onSuccessfulLogin } = (useRoute().params ?? {}) as SignInParams;
  const dispatch = useDispatch();
  const finishSignIn = useFinishSignIn();

  return async function handleSignInSuccess(): Promise<void> {
    dispatch(loadAccountSettings());
    dispatch(loadAccountProfile());
    if (await keychain.isDeviceSecure()) {
      await finishSignIn({ viaSignUp, opensHome: navigateIfSecure, onFinished: onSuccessfulLogin });
    } else {
      const onPasscodeCreated = onSuccessfulLogin;
      navigation.navigate('CreatePasscode', { viaSignIn, viaSignUp, onPasscodeCreated });
    }
  };
}
