/*
 * Signs in with a name and a password in steps that depend on their order: the old session is
 * cleared, the credentials are sent and the new session saved, and then the result is tracked and
 * timed. A step that fails rejects to the caller, so nothing after it runs.
 */
import { sessionService } from '@frontend/monorepo-auth-native-legacy';
import { getDeviceName } from '../deviceName';
import { trackingPlan } from '../trackingPlan';
import { useSignInAndSaveSession } from './signInAndSaveSession';
import { getSignInTrackingCredentialType } from './signInRules';
import { markSignInStart, measureSignIn } from './signInTiming';

export interface PasswordCredentials {
  username: string;
  password: string;
}

/** One attempt with a name and a password. `approvalType` tells what the device had to pass. */
export function usePasswordSignIn() {
  const signInAndSaveSession = useSignInAndSaveSession();

  return async (credentials: PasswordCredentials, approvalType: string | null = null) => {
    markSignInStart();
    await sessionService.clearSession();
    const type = 'username_password';
    await signInAndSaveSession({ type, ...credentials, deviceName: getDeviceName() });
    // Not awaited, so the sign-in doesn't wait for tracking.
    void trackingPlan.signInCompleted({
      credentialType: getSignInTrackingCredentialType({ type, username: credentials.username }),
      currentTfaMethod: { isMasterKey: false, type: null },
      approvalType,
    });
    measureSignIn();
  };
}
