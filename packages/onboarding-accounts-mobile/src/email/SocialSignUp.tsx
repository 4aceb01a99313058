import { ErrorNotice, Layout, LoadingSpinner } from '@frontend/design-system-ui-kit-mobile';
import { readSignInFailure, useIdentityProviderSignIn } from '@frontend/security-mobile';
import {
  SocialSignInSection,
  useInitialiseSocialSignIn,
  useSocialSignIn,
} from '@frontend/social-sign-in-mobile';
import { useState } from 'react';
import { config } from '../config';
import { useParentNavigation, useSignUpNavigation } from '../navigation';
import { readSignUpFailure, type SignUpTextKey } from '../session/failures';
import { useTranslation } from '../texts';

/** Apple and Google in place of an address and a password. */
export function SocialSignUp() {
  const { t } = useTranslation();
  const navigation = useSignUpNavigation();
  const { parentNavigation } = useParentNavigation();
  const isOffered = useInitialiseSocialSignIn();
  const [problem, setProblem] = useState<SignUpTextKey>();

  const showFailure = (error: unknown) =>
    setProblem(
      readSignInFailure(error).type === 'cancelled' ? undefined : readSignUpFailure(error),
    );

  const { handleSignInSuccess } = config.useHandleSignInSuccess();
  // For someone who came to sign up, and whose identity proves to have an account.
  const signIn = useIdentityProviderSignIn({
    openTfa: (tfaMethod, tfaMethodId) =>
      parentNavigation.navigate(config.signInStack, {
        ...config.signInNavigateToTFAParams,
        params: { tfaMethod, tfaMethodId },
      }),
    onSuccess: handleSignInSuccess,
    onError: ({ error }) => showFailure(error),
  });
  const { isLoading, ...providers } = useSocialSignIn({
    onResult: ({ result, provider }) => signIn(result, provider),
    onNewAccount: () => navigation.navigate('OnboardingConfirmAccount'),
    onAccountAlreadyExists: (provider) =>
      navigation.navigate('OnboardingAccountAlreadyExists', { provider }),
    onError: showFailure,
  });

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
    </Layout>
  );
}
