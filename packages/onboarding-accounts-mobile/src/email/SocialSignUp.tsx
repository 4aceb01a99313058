/*
 * Offers sign-up through identity providers and sorts what comes back. A new identity leads to the
 * confirmation, an account that exists already to its own screen, and a sign-in result goes
 * through `signIn`, which ends in success, in the TFA step or in an error. Errors of both hooks
 * pass through `followFailure`, and what it returns becomes the one `problem` shown here.
 */
import { ErrorNotice, Layout, LoadingSpinner } from '@frontend/design-system-ui-kit-mobile';
import { SignInTrouble, useIdentityProviderSignIn } from '@frontend/security-mobile';
import {
  SocialSignInSection,
  useInitialiseSocialSignIn,
  useSocialSignIn,
} from '@frontend/social-sign-in-mobile';
import { useState } from 'react';
import { config } from '../config';
import { useSignUpNavigation } from '../navigation';
import type { SignUpTextKey } from '../session/failures';
import { useFollowSignInFailure } from '../session/useFollowSignInFailure';
import { useTranslation } from '../texts';

/** Apple and Google in place of an address and a password. */
export function SocialSignUp() {
  const { t } = useTranslation();
  const navigation = useSignUpNavigation();
  const isOffered = useInitialiseSocialSignIn();
  const [problem, setProblem] = useState<SignUpTextKey>();
  const { navigateToTfa, followFailure } = useFollowSignInFailure();

  const { handleSignInSuccess } = config.useHandleSignInSuccess();
  // For someone who came to sign up, and whose identity proves to have an account.
  const signIn = useIdentityProviderSignIn({
    openTfa: navigateToTfa,
    onSuccess: handleSignInSuccess,
    onError: (attempt) => setProblem(followFailure(attempt)),
  });
  // `isLoading` is taken out because the rest is spread into the section. While it is true a
  // spinner takes the place of the error text, so a former problem is not read as the result of
  // the new try.
  const { isLoading, ...providers } = useSocialSignIn({
    onResult: ({ result, provider }) => signIn(result, provider),
    onNewAccount: () => navigation.navigate('OnboardingConfirmAccount'),
    onAccountAlreadyExists: (provider) =>
      navigation.navigate('OnboardingAccountAlreadyExists', { provider }),
    onError: (error, provider) =>
      setProblem(followFailure({ error, type: 'identity_provider', provider })),
  });

  // Stands below the hooks, since React needs them to run in the same order on each render.
  if (!isOffered) return null;
  return (
    <Layout gap={3}>
      <SocialSignInSection {...providers} />
      {isLoading ? (
        <Layout align="center">
          <LoadingSpinner size="sm" />
        </Layout>
      ) : (
        <ErrorNotice text={problem && t(problem)} />
      )}
      {problem === 'ONBOARDING.CREATE_ACCOUNT.ERROR.ACCOUNT_CLOSED' && <SignInTrouble />}
    </Layout>
  );
}
