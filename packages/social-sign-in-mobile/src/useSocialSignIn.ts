import { useAsyncMutex, useIsMounted } from '@frontend/hooks';
import {
  authenticateWithIdentityProviderMFA,
  type IdentityProvider,
  markSignInStart,
} from '@frontend/security-mobile';
import type { IdentityProviderResult } from '@frontend/zweb-internal-handlers';
import { getEmailFromIdToken } from './idToken';
import { useSignInWithApple, useSignInWithGoogle } from './providers/proveIdentity';
import { trackingPlan } from './trackingPlan';
import { useVerifyEmail } from './VerifyEmailContext';

interface Outcomes {
  /** The identity opens an account. */
  onResult: (outcome: {
    result: IdentityProviderResult;
    provider: IdentityProvider;
  }) => Promise<void>;
  /** It has none, and one can be opened for it now. */
  onNewAccount: () => void;
  /** Its address has an account that it is not connected to. */
  onAccountAlreadyExists: (provider: IdentityProvider) => void;
  onError: (error: unknown, provider: IdentityProvider) => void;
}

/** From the press of a provider's button to the backend's word on whose identity it is. */
export function useSocialSignIn({
  onResult,
  onNewAccount,
  onAccountAlreadyExists,
  onError,
}: Outcomes) {
  const signInWith = { apple: useSignInWithApple(), google: useSignInWithGoogle() };
  const { setVerifyEmailContext } = useVerifyEmail();
  const { withMutex, isExecuting } = useAsyncMutex();
  const isMounted = useIsMounted();

  async function attempt(provider: IdentityProvider) {
    const proof = await signInWith[provider]();
    // The request opens a session, which would take the place of whoever has signed in since.
    if (!isMounted()) return;
    markSignInStart();
    const result = await authenticateWithIdentityProviderMFA(proof);
    void trackingPlan.socialSignInAnswered({ provider, account: result.account });
    if (!isMounted()) return;
    if (result.account === 'linked') return onResult({ result, provider });
    if (result.account === 'unlinked') return onAccountAlreadyExists(provider);
    setVerifyEmailContext({ provider, email: getEmailFromIdToken(proof.id_token) });
    onNewAccount();
  }

  const start = (provider: IdentityProvider) => () =>
    void withMutex(() => attempt(provider).catch((error) => onError(error, provider)));

  return {
    onPressSignInWithApple: start('apple'),
    onPressSignInWithGoogle: start('google'),
    isLoading: isExecuting,
  };
}
