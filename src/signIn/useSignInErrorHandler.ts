/*
 * Builds the handler for failed sign-in attempts. readSignInFailure sorts the error into a kind,
 * and the handler then opens the screen for that kind or returns a reason. Any context that the
 * next screen needs is stored before the navigation, and onSuccessfulLogin travels along so that
 * it can still run at the end.
 */
import {
  type PasswordCredentials,
  readSignInFailure,
  type SignInError,
  type SignInRefusal,
  useSignInTfa,
  useSignInVerifyDevice,
} from '@frontend/security-mobile';
import { useRoute } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import { setIsSigningIn } from '../security/securityActions';
import type { SignInParams } from './routes';
import { useSignInNavigation } from './useSignInNavigation';

/**
 * Goes where an attempt leads that did not sign in, such as to the second factor. Gives the reason
 * that the screen has to tell when it leads nowhere.
 */
export function useSignInErrorHandler() {
  const navigation = useSignInNavigation();
  const { onSuccessfulLogin } = (useRoute().params ?? {}) as SignInParams;
  const dispatch = useDispatch();
  const { setSignInTfaContext } = useSignInTfa();
  const { setSignInVerifyDeviceContext, setMintingCheckToken } = useSignInVerifyDevice();

  return (
    { error, type, username, provider }: SignInError,
    credentials: PasswordCredentials | null,
  ): SignInRefusal | undefined => {
    // Comes before the switch, so every kind of failure ends the signing-in state, even a
    // cancelled one.
    dispatch(setIsSigningIn(false));
    const failure = readSignInFailure(error);
    switch (failure.type) {
      case 'secondFactor': {
        const { tfaData, method } = failure;
        // Undefined for a provider sign-in, which passes null credentials.
        const password = credentials?.password;
        // The second-factor screen takes its methods from this context, so it must be filled
        // before that screen opens.
        setSignInTfaContext({ type, username, password, provider, tfaData });
        navigation.navigate('SignInTfa', {
          tfaMethod: method.type,
          tfaMethodId: method.id,
          onSuccessfulLogin,
        });
        return undefined;
      }
      case 'deviceApproval':
        setSignInVerifyDeviceContext(credentials);
        setMintingCheckToken(failure.checkToken);
        navigation.navigate(
          failure.isMandatory ? 'SignInMandatoryVerifyDevice' : 'SignInVerifyDevice',
          { onSuccessfulLogin },
        );
        return undefined;
      case 'blocked':
        navigation.navigate('SessionBlocked');
        return undefined;
      // Cancelling is the customer's own choice, so there is no reason to show.
      case 'cancelled':
        return undefined;
      // The one kind that returns a reason; the calling screen stays and shows it.
      case 'refused':
        return failure.reason;
    }
  };
}
