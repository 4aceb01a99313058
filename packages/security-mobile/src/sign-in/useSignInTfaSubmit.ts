/*
 * Finishes a sign-in that stopped at its second factor. The credentials wait in the sign-in
 * context; the returned function takes them from there, adds the code and the method's id, and
 * sends them through the same call as a first sign-in. Success empties the context and then calls
 * `onSuccess`. Anything thrown on the way goes to `onError` instead, so a refused code doesn't
 * reject the returned promise.
 */
import { getLogger } from '@frontend/logger';
import { sessionService } from '@frontend/monorepo-auth-native-legacy';
import { getDeviceName } from '../deviceName';
import { trackingPlan } from '../trackingPlan';
import type { TfaOption } from '../two-factor/methods';
import { useSignInTfa } from './SignInTfaContext';
import { useSignInAndSaveSession } from './signInAndSaveSession';
import type { CredentialsType } from './signInRequest';
import { getSignInTrackingCredentialType } from './signInRules';
import { measureSignIn } from './signInTiming';

const logger = getLogger('sign-in-tfa');

export interface SignInError {
  error: unknown;
  type: CredentialsType;
  username?: string;
  provider?: string;
}

interface SignInTfaScreen {
  method: TfaOption;
  isMasterKey: boolean;
  availableTfaMethods: readonly TfaOption[];
  scope?: string;
  onSuccess: () => Promise<void> | void;
  onError: (failure: SignInError) => void;
  clearError: () => void;
  setIsLoading: (isLoading: boolean) => void;
}

/** Makes the pending sign-in again, this time with the code of its second factor. */
export function useSignInTfaSubmit(screen: SignInTfaScreen) {
  const { signInTfaContext, setSignInTfaContext } = useSignInTfa();
  const signInAndSaveSession = useSignInAndSaveSession();
  // Without a context the type falls back to `identity_provider`, so the error thrown below is
  // reported with that type and, for want of a provider, with `google`.
  const { type = 'identity_provider', username, password, provider } = signInTfaContext ?? {};
  const isPassword = type === 'username_password';

  /** A passkey's code comes into being only once the device is asked. */
  return async (code: string | (() => Promise<string>), sdkUsed?: unknown): Promise<void> => {
    // An empty code is dropped without an error or a change of loading.
    if (!code) return;
    try {
      if (!signInTfaContext) throw new Error('signInTfaContext is null');
      screen.clearError();
      screen.setIsLoading(true);
      // Runs before the session is cleared, so a passkey prompt that fails leaves the old session
      // in place.
      const tfa = typeof code === 'string' ? code : await code();
      logger.info('Running clearSession');
      await sessionService.clearSession();
      logger.info('Running signInAndSaveSession');
      await signInAndSaveSession({
        type,
        ...(isPassword && { username, password }),
        tfa,
        tfaMethodId: screen.method.id,
        deviceName: getDeviceName(),
      });
      const currentTfaMethod = { isMasterKey: screen.isMasterKey, type: screen.method.type };
      void trackingPlan.tfaChallengeSucceeded({
        availableTfaMethods: screen.availableTfaMethods,
        currentTfaMethod,
        tfaContext: { name: 'sign-in', scope: screen.scope },
        sdkUsed,
      });
      void trackingPlan.signInCompleted({
        credentialType: getSignInTrackingCredentialType({ type, username, provider }),
        currentTfaMethod,
        approvalType: null,
      });
      // Only after success, so a refused code leaves the credentials here for another try.
      setSignInTfaContext(null);
      measureSignIn();
      // Loading stays on: the screen is about to be left.
      await screen.onSuccess();
    } catch (error) {
      screen.onError(
        isPassword
          ? { error, type, username }
          : { error, type, provider: provider ?? 'google', username },
      );
      screen.setIsLoading(false);
    }
  };
}
