/*
 * Turns a failed sign-in attempt into either a move to the right screen of the sign-in stack or a
 * text key that the caller can show. The hook returns two functions over the same navigation: one
 * opens the second-factor screen directly, the other classifies an error and picks the
 * destination. Whatever the target screen needs is put into the shared contexts before the
 * navigation starts. A result of undefined means that there is no text to show, because the user
 * has left, has cancelled or is being sent elsewhere.
 */
import {
  readSignInFailure,
  type SignInError,
  type TfaMethodType,
  useSignInTfa,
  useSignInVerifyDevice,
} from '@frontend/security-mobile';
import { config } from '../config';
import { useParentNavigation, useSignUpNavigation } from '../navigation';
import { readSignUpFailure, type SignUpTextKey } from './failures';

/** Leads to the step of the sign-in that is missing, or gives the reason why there is none. */
export function useFollowSignInFailure() {
  const navigation = useSignUpNavigation();
  const { parentNavigation } = useParentNavigation();
  const { setSignInTfaContext } = useSignInTfa();
  const { setSignInVerifyDeviceContext, setMintingCheckToken } = useSignInVerifyDevice();
  const openSignIn = (params: object) => parentNavigation.navigate(config.signInStack, params);

  // The spread comes first, so the params given here replace any params of the configured target.
  const navigateToTfa = (tfaMethod: TfaMethodType, tfaMethodId: string) =>
    openSignIn({ ...config.signInNavigateToTFAParams, params: { tfaMethod, tfaMethodId } });

  function followFailure(attempt: SignInError): SignUpTextKey | undefined {
    // Who has left meanwhile is not taken into a sign-in.
    if (!navigation.isFocused()) return undefined;
    const { error, type, provider, username } = attempt;
    const failure = readSignInFailure(error);
    switch (failure.type) {
      case 'secondFactor':
        // Only the method and its id travel as route params. The rest of the attempt goes through
        // this context, so it has to be set before the navigation.
        setSignInTfaContext({ type, provider, username, tfaData: failure.tfaData });
        navigateToTfa(failure.method.type, failure.method.id);
        return undefined;
      case 'deviceApproval':
        // Both contexts are emptied so that nothing from an earlier attempt mixes with this
        // approval, which gets just the check token.
        setSignInTfaContext(null);
        setSignInVerifyDeviceContext(null);
        setMintingCheckToken(failure.checkToken);
        openSignIn(
          failure.isMandatory
            ? config.signInMandatoryVerifyDeviceParams
            : config.signInVerifyDeviceScreenParams,
        );
        return undefined;
      case 'blocked':
        openSignIn(config.signInSessionBlockedParams);
        return undefined;
      case 'cancelled':
        return undefined;
      case 'refused':
        // The raw error is read a second time, now with the sign-up's own mapping, to find the
        // text.
        return readSignUpFailure(error);
    }
  }

  return { navigateToTfa, followFailure };
}
