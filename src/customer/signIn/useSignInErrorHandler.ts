import {
  type PasswordCredentials,
  readSignInFailure,
  type SignInError,
  type SignInRefusal,
  useSignInTfa,
  useSignInVerifyDevice,
} from '@frontend/security-mobile';
import { useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useDispatch } from 'react-redux';
import { setIsSigningIn } from '../../base/appLoading';
import { type SignInParams, useStackNavigation } from '../../base/navigation';

/**
 * Goes where an attempt leads that did not sign in, such as to the second factor. Gives the reason
 * that the screen has to tell when it leads nowhere.
 */
export function useSignInErrorHandler() {
  const navigation = useStackNavigation<'SignInRouter'>();
  const route = useRoute();
  const { onSuccessfulLogin } = (route.params ?? {}) as SignInParams;
  const dispatch = useDispatch();
  const { setSignInTfaContext } = useSignInTfa();
  const { setSignInVerifyDeviceContext, setMintingCheckToken } = useSignInVerifyDevice();
  const isShown = useRef(false);
  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);
  // Back from any later step leads to the form, not to a step that has been passed.
  const open = route.name === 'SignIn' ? navigation.push : navigation.replace;

  return (
    { error, type, username, provider }: SignInError,
    credentials: PasswordCredentials | null,
  ): SignInRefusal | undefined => {
    dispatch(setIsSigningIn(false));
    // The customer has left meanwhile: no step may open, and none may keep the password.
    if (!isShown.current) return undefined;
    const failure = readSignInFailure(error);
    switch (failure.type) {
      case 'secondFactor': {
        const { tfaData, method } = failure;
        const password = credentials?.password;
        setSignInTfaContext({ type, username, password, provider, tfaData });
        open('SignInTfa', {
          tfaMethod: method.type,
          tfaMethodId: method.id,
          onSuccessfulLogin,
        });
        return undefined;
      }
      case 'deviceApproval':
        setSignInTfaContext(null);
        setSignInVerifyDeviceContext(credentials);
        setMintingCheckToken(failure.checkToken);
        open(failure.isMandatory ? 'SignInMandatoryVerifyDevice' : 'SignInVerifyDevice', {
          onSuccessfulLogin,
        });
        return undefined;
      case 'blocked':
        open('SessionBlocked');
        return undefined;
      case 'cancelled':
        return undefined;
      case 'refused':
        return failure.reason;
    }
  };
}
