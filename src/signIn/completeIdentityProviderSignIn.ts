/*
 * Takes the result of an identity provider and either hands over to the second factor or signs in
 * at once. The caller passes in the steps that touch navigation, context and session, so this
 * function needs no hooks itself. On the direct path the old session is cleared, the new one
 * saved, the sign-in tracked and measured, and then the success step runs. A failure inside the
 * try block ends in the error step.
 */
import { getLogger } from '@frontend/logger';
import { sessionService } from '@frontend/monorepo-auth-native-legacy';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import {
  getDeviceName,
  getPrimaryTfa,
  getSignInTrackingCredentialType,
  type IdentityProvider,
  mapIdpTfaToSignInTfa,
  measureSignIn,
  type SignInError,
  type SignInRequest,
  type SignInTfaState,
  type TfaMethodType,
} from '@frontend/security-mobile';
import type { IdentityProviderResult } from '@frontend/zweb-internal-handlers';

const logger = getLogger('sign-in');

/**
 * One value for the context, the request, the tracking and the error, so that they agree on the
 * kind of sign-in.
 */
const type = 'identity_provider';

interface SignInSteps {
  setSignInTfaContext: (state: SignInTfaState) => void;
  onHandleTFA: (type: TfaMethodType, id: string) => void;
  signInAndSaveSession: (request: SignInRequest) => Promise<void>;
  onHandleSignInSuccess: () => Promise<void>;
  handleSignInError: (failure: SignInError) => void;
}

/** Goes on to the account's second factor, or signs in. Never rejects. */
export async function completeIdentityProviderSignIn(
  result: IdentityProviderResult,
  provider: IdentityProvider,
  steps: SignInSteps,
): Promise<void> {
  const { username } = result;
  try {
    // Options that yield no primary method fall through to the direct sign-in below.
    if (result.tfa_options) {
      const tfaData = mapIdpTfaToSignInTfa(result);
      logger.info('Running getPrimaryTfa');
      const primary = getPrimaryTfa(tfaData);
      if (primary) {
        // The context must be set before the step that opens the code screen, which reads its
        // methods from there.
        steps.setSignInTfaContext({ type, provider, tfaData, username });
        steps.onHandleTFA(primary.type, primary.id);
        return;
      }
    }
    logger.info('Running clearSession');
    // Awaited, so the old session is gone before the new one is saved; if it fails, no sign-in is
    // tried.
    await sessionService.clearSession();
    logger.info('Running social signInAndSaveSession');
    await steps.signInAndSaveSession({ type, deviceName: getDeviceName() });
    // Not awaited, so tracking does not hold up the sign-in. No second factor was used on this
    // path, hence the null method type.
    void trackingPlan.signInCompleted({
      credentialType: getSignInTrackingCredentialType({ type, provider }),
      currentTfaMethod: { isMasterKey: false, type: null },
      approvalType: null,
    });
    measureSignIn();
    await steps.onHandleSignInSuccess();
  } catch (error) {
    steps.handleSignInError({ error, type, provider, username });
  }
}
