/*
 * Takes the result of an identity provider either to the second factor or straight to a session.
 * When a primary method is asked for, the sign-in is parked in the context and the method's screen
 * takes over. Otherwise the old session is cleared, a new one is made and saved, and only then
 * come analytics, timing and onSuccess.
 */
import { getLogger } from '@frontend/logger';
import { sessionService } from '@frontend/monorepo-auth-native-legacy';
import type { IdentityProviderResult } from '@frontend/zweb-internal-handlers';
import { getDeviceName } from '../deviceName';
import type { IdentityProvider } from '../identity-providers/identityProviders';
import { trackingPlan } from '../trackingPlan';
import type { TfaMethodType } from '../two-factor/methods';
import { mapIdpTfaToSignInTfa } from './readSignInFailure';
import { useSignInTfa } from './SignInTfaContext';
import { useSignInAndSaveSession } from './signInAndSaveSession';
import { getPrimaryTfa, getSignInTrackingCredentialType } from './signInRules';
import { measureSignIn } from './signInTiming';
import type { SignInError } from './useSignInTfaSubmit';

const logger = getLogger('sign-in');

const type = 'identity_provider';

interface Callbacks {
  openTfa: (method: TfaMethodType, id: string) => void;
  /** No second factor is asked for, and the session is about to start. */
  onStart?: () => void;
  onSuccess?: () => Promise<void>;
  onError: (failure: SignInError) => void;
}

/** Signs in whom Apple or Google knows, or goes on to the account's second factor. Never rejects. */
export function useIdentityProviderSignIn({ openTfa, onStart, onSuccess, onError }: Callbacks) {
  const { setSignInTfaContext } = useSignInTfa();
  const signInAndSaveSession = useSignInAndSaveSession();

  return async (result: IdentityProviderResult, provider: IdentityProvider): Promise<void> => {
    const { username } = result;
    try {
      if (result.tfa_options) {
        const tfaData = mapIdpTfaToSignInTfa(result);
        logger.info('Running getPrimaryTfa');
        const primary = getPrimaryTfa(tfaData);
        if (primary) {
          // Stored before the screen opens, so that the code entered there has a sign-in to belong
          // to.
          setSignInTfaContext({ type, provider, tfaData, username });
          openTfa(primary.type, primary.id);
          return;
        }
      }
      onStart?.();
      logger.info('Running clearSession');
      // From here on a failure leaves the customer without the earlier session too.
      await sessionService.clearSession();
      logger.info('Running social signInAndSaveSession');
      // The user name is left out, as the payload for this type carries only the type and device
      // name.
      await signInAndSaveSession({ type, deviceName: getDeviceName() });
      void trackingPlan.signInCompleted({
        credentialType: getSignInTrackingCredentialType({ type, provider }),
        currentTfaMethod: { isMasterKey: false, type: null },
        approvalType: null,
      });
      measureSignIn();
      // Still inside the try: if this rejects, onError is called although the session is already
      // saved.
      await onSuccess?.();
    } catch (error) {
      onError({ error, type, provider, username });
    }
  };
}
