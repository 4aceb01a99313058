/*
 * Builds the handler that runs after a successful sign-in. It starts loading the customer's data,
 * then checks for a missing passcode and after that for the country step, and otherwise opens the
 * home tab. The caller's onSuccessfulLogin comes from the route parameters.
 */
import { keychain } from '@frontend/keychain';
import { loadAccountProfile, loadAccountSettings } from '@frontend/monorepo-user-account-legacy';
import { useRoute } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import { useOptionalRoute, useStackNavigation } from '../navigation';
import { setIsSigningIn } from '../security/securityActions';
import type { SignInParams } from './params';
import { useOnboardingCountryGuardState } from './useOnboardingCountryGuardState';

interface SignInSuccessOptions {
  /** Whether to open the home tab. */
  navigateIfSecure?: boolean;
  viaSignIn?: boolean;
  viaSignUp?: boolean;
}

/** What follows a sign-in: the customer's data, the step still missing, or the home tab. */
export function useHandleSignInSuccess({
  navigateIfSecure = true,
  viaSignIn = true,
  viaSignUp = false,
}: SignInSuccessOptions = {}) {
  const navigation = useStackNavigation<'SignInRouter'>();
  // Routes such as SignIn may have no parameters at all, hence the empty object.
  const { onSuccessfulLogin } = (useRoute().params ?? {}) as SignInParams;
  const openCreatePasscode = useOptionalRoute('CreatePasscode');
  const dispatch = useDispatch();
  const { waitForReady } = useOnboardingCountryGuardState();

  return async function handleSignInSuccess(): Promise<void> {
    dispatch(loadAccountSettings());
    dispatch(loadAccountProfile());
    const isSecure = await keychain.isDeviceSecure();
    // Skipped where no CreatePasscode route is available. Otherwise the callback is handed to that
    // screen and not called here.
    if (!isSecure && openCreatePasscode) {
      const onPasscodeCreated = onSuccessfulLogin;
      openCreatePasscode({ viaSignIn, viaSignUp, onPasscodeCreated });
      return;
    }
    const { showGuard } = await waitForReady();
    // A sign-up goes to the country step even when showGuard is false and navigateIfSecure is
    // false.
    if (showGuard || viaSignUp) {
      navigation.reset({
        index: 0,
        routes: [{ name: 'AccountCreation', state: { routes: [{ name: 'OnboardingCountry' }] } }],
      });
    } else if (navigateIfSecure) {
      // The reset leaves one route, so going back cannot return to the sign-in screens.
      navigation.reset({ index: 0, routes: [{ name: 'HomeTabs', params: { screen: 'Home' } }] });
    }
    onSuccessfulLogin?.();
    dispatch(setIsSigningIn(false));
  };
}
