/*
 * Finishes a sign-in through an identity provider. When the result asks for a second factor and a
 * primary method is found, the flow stops at that screen; otherwise the old session is cleared, a
 * new one is saved and the app's own follow-up runs. An error thrown on the way goes to
 * handleSignInError, together with the provider and user name that the next step may need.
 */
import { getLogger } from '@frontend/logger';
import { sessionService } from '@frontend/monorepo-auth-native-legacy';
import {
  getDeviceName,
  getPrimaryTfa,
  getSignInTrackingCredentialType,
  type IdentityProvider,
  mapIdpTfaToSignInTfa,
  measureSignIn,
  type SignInError,
  type TfaMethodType,
  useSignInAndSaveSession,
  useSignInTfa,
} from '@frontend/security-mobile';
import { config } from '../config';
import { trackingPlan } from '../trackingPlan';

const logger = getLogger('onboarding-session');

/**
 * Being a const, this keeps its literal type, and the context, the session call, the tracking and
 * the error report all get the same value.
 */
const type = 'identity_provider';

interface Callbacks {
  navigateToTfa: (method: TfaMethodType, id: string) => void;
  handleSignInError: (failure: SignInError) => void;
}

/** For someone who came to sign up, and whose identity proves to have an account. */
export function useIdentityProviderResult({ navigateToTfa, handleSignInError }: Callbacks) {
  const { setSignInTfaContext } = useSignInTfa();
  const signInAndSaveSession = useSignInAndSaveSession();
  const { useHandleSignInSuccess } = config;
  const { handleSignInSuccess } = useHandleSignInSuccess();

  return async (
    result: { tfa_options?: unknown; username?: string },
    provider: IdentityProvider,
  ): Promise<void> => {
    const { username } = result;
    try {
      if (result.tfa_options) {
        const tfaData = mapIdpTfaToSignInTfa(result);
        logger.info('Running getPrimaryTfa');
        const primary = getPrimaryTfa(tfaData);
        if (primary) {
          // The context is filled before the screen opens. The return below matters as much:
          // without it, the session would be cleared and a sign-in tried before the second factor
          // is given.
          setSignInTfaContext({ type, provider, tfaData, username });
          navigateToTfa(primary.type, primary.id);
          return;
        }
      }
      logger.info('Running clearSession');
      // Awaited before the sign-in, since a clearing that ran later could remove the session that
      // has just been saved.
      await sessionService.clearSession();
      logger.info('Running social signInAndSaveSession');
      await signInAndSaveSession({ type, deviceName: getDeviceName() });
      // Not awaited, so slow tracking doesn't hold up the user's entry.
      void trackingPlan.signInCompleted({
        credentialType: getSignInTrackingCredentialType({ type, provider }),
        currentTfaMethod: { isMasterKey: false, type: null },
        approvalType: null,
      });
      await handleSignInSuccess?.();
      // Reached only once the session is saved and the follow-up has finished, so failed attempts
      // and those sent to a second factor are not measured here.
      measureSignIn();
    } catch (error) {
      handleSignInError({ error, type, provider, username });
    }
  };
}
