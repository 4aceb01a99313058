/*
 * Signs in with a passkey and nothing else, then reports the success and its duration. Nothing is
 * caught here, so a cancelled prompt or a refused login rejects to the caller.
 */
import { sessionService } from '@frontend/monorepo-auth-native-legacy';
import { getDeviceName } from '../deviceName';
import { signInChallengeWithPasskey } from '../security-keys/passkeys';
import { trackingPlan } from '../trackingPlan';
import { useSignInAndSaveSession } from './signInAndSaveSession';
import { markSignInStart, measureSignIn } from './signInTiming';

/** One attempt with a passkey alone, which tells the backend whose it is. */
export function usePasskeySignIn() {
  const signInAndSaveSession = useSignInAndSaveSession();

  return async () => {
    // Comes before the clearing, so cancelling the prompt leaves an existing session alone; the
    // time spent on it is not measured either.
    const assertion = await signInChallengeWithPasskey();
    markSignInStart();
    await sessionService.clearSession();
    await signInAndSaveSession({ type: 'passkey', assertion, deviceName: getDeviceName() });
    void trackingPlan.signInCompleted({
      credentialType: 'passkey',
      currentTfaMethod: { isMasterKey: false, type: 'webauthn_passwordless' },
      approvalType: null,
    });
    measureSignIn();
  };
}
