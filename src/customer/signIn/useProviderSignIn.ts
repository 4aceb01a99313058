/*
 * Signs a customer in with the account of an identity provider. useSocialSignIn deals with the
 * provider, and its result goes on to signIn, which ends in success, a second factor or a failure.
 * Errors from both stages meet in handleSignInError, so the screen hears of them through onRefusal
 * alone.
 */
import {
  type SignInError,
  type SignInRefusal,
  useIdentityProviderSignIn,
} from '@frontend/security-mobile';
import { useSocialSignIn } from '@frontend/social-sign-in-mobile';
import { useDispatch } from 'react-redux';
import { setIsSigningIn } from '../../base/appLoading';
import { useRouteParams, useStackNavigation } from '../../base/navigation';

import { useHandleSignInSuccess } from './useHandleSignInSuccess';
import { useSignInErrorHandler } from './useSignInErrorHandler';

/** Apple and Google on the sign-in screen. `onRefusal` hears what the screen has to tell. */
export function useProviderSignIn(onRefusal: (reason: SignInRefusal | undefined) => void) {
  const navigation = useStackNavigation<'SignInRouter'>();
  const onSuccessfulLogin = useRouteParams<'SignIn'>()?.onSuccessfulLogin;
  const dispatch = useDispatch();
  const handleSignInSuccess = useHandleSignInSuccess();
  const followFailure = useSignInErrorHandler();
  // No password exists here, hence null. When the failure opens another step, followFailure
  // returns undefined and onRefusal clears the message.
  const handleSignInError = (failure: SignInError) => onRefusal(followFailure(failure, null));

  const signIn = useIdentityProviderSignIn({
    openTfa: (tfaMethod, tfaMethodId) =>
      navigation.push('SignInTfa', { tfaMethod, tfaMethodId, onSuccessfulLogin }),
    onStart: () => dispatch(setIsSigningIn(true)),
    onSuccess: handleSignInSuccess,
    onError: handleSignInError,
  });

  return useSocialSignIn({
    onResult({ result, provider }) {
      // A refusal left from an earlier attempt must not stand beside a new one.
      onRefusal(undefined);
      return signIn(result, provider);
    },
    onNewAccount: () =>
      navigation.navigate('AccountCreation', { screen: 'OnboardingConfirmAccount' }),
    onAccountAlreadyExists: (provider) =>
      navigation.navigate('SignInAccountAlreadyExists', { provider }),
    // The bare error gets the shape of a SignInError, so that followFailure can read it.
    onError: (error, provider) => handleSignInError({ error, type: 'identity_provider', provider }),
  });
}
