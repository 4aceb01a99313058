/*
 * Connects the social sign-in hook to the navigation, the session and the error handling of the
 * sign-in screen. A provider's result goes to completeIdentityProviderSignIn, which calls back
 * into the steps given here. New and already existing accounts lead to screens of their own, and
 * errors take the same path as a failed sign-in.
 */
import {
  type SignInError,
  type SignInRefusal,
  useSignInAndSaveSession,
  useSignInTfa,
} from '@frontend/security-mobile';
import { useSocialSignIn } from '@frontend/social-sign-in-mobile';
import { useDispatch } from 'react-redux';
import { useRouteParams, useStackNavigation } from '../navigation';
import { setIsSigningIn } from '../security/securityActions';
import { completeIdentityProviderSignIn } from './completeIdentityProviderSignIn';
import { useHandleSignInSuccess } from './useHandleSignInSuccess';
import { useSignInErrorHandler } from './useSignInErrorHandler';

/** Apple and Google on the sign-in screen. `onRefusal` hears what the screen has to tell. */
export function useProviderSignIn(onRefusal: (reason: SignInRefusal | undefined) => void) {
  const navigation = useStackNavigation<'SignInRouter'>();
  // Passed on by hand to the second-factor screen, which reads it from its own route.
  const onSuccessfulLogin = useRouteParams<'SignIn'>()?.onSuccessfulLogin;
  const dispatch = useDispatch();
  const { setSignInTfaContext } = useSignInTfa();
  const signInAndSaveSession = useSignInAndSaveSession();
  const onHandleSignInSuccess = useHandleSignInSuccess();
  const followFailure = useSignInErrorHandler();
  // No password exists here, so the credentials are null. When the failure leads to another
  // screen, onRefusal gets undefined and clears the message.
  const handleSignInError = (failure: SignInError) => onRefusal(followFailure(failure, null));

  return useSocialSignIn({
    onResult({ result, provider }) {
      // Removes the message of an earlier attempt before the new result is handled.
      onRefusal(undefined);
      return completeIdentityProviderSignIn(result, provider, {
        setSignInTfaContext,
        onHandleTFA: (tfaMethod, tfaMethodId) =>
          navigation.push('SignInTfa', { tfaMethod, tfaMethodId, onSuccessfulLogin }),
        signInAndSaveSession(request) {
          // Raised only for a direct sign-in. If a second factor is due, its screen does this on
          // submit.
          dispatch(setIsSigningIn(true));
          return signInAndSaveSession(request);
        },
        onHandleSignInSuccess,
        handleSignInError,
      });
    },
    onNewAccount: () =>
      navigation.navigate('AccountCreation', { screen: 'OnboardingConfirmAccount' }),
    onAccountAlreadyExists: (provider) =>
      navigation.navigate('SignInAccountAlreadyExists', { provider }),
    onError: (error, provider) => handleSignInError({ error, type: 'identity_provider', provider }),
  });
}
