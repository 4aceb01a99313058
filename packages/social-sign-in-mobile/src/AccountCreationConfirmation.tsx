/*
 * Reads the pending identity from the shared context and shows its provider and email, with a
 * further note for an Apple private address. The context must be filled before this is shown, and
 * is emptied when it goes.
 */
import { Container, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { PROVIDER_NAMES } from '@frontend/security-mobile';
import { useEffect } from 'react';
import { isApplePrivateEmail } from './isApplePrivateEmail';
import { useTranslation } from './texts';
import { useVerifyEmail } from './VerifyEmailContext';

/** Shows whom the new account will belong to, inside the sign-up's own frame. */
export function AccountCreationConfirmation() {
  const { t } = useTranslation();
  const { verifyEmailContext, setVerifyEmailContext } = useVerifyEmail();
  // The setter comes from `useState` and keeps its identity, so this cleanup waits for the unmount
  // and doesn't wipe the identity between renders.
  useEffect(() => () => setVerifyEmailContext(null), [setVerifyEmailContext]);
  // Must stay below the hooks, which React needs to run in the same order on each render.
  if (!verifyEmailContext) return null;
  const { provider, email } = verifyEmailContext;
  return (
    <Container horizontalPaddingSize="md" verticalPaddingSize="md">
      <Layout gap={1}>
        <Text tone="neutral" type="body3">
          {t('ACCOUNT_CREATION_CONFIRMATION.PROVIDER', { provider: PROVIDER_NAMES[provider] })}
        </Text>
        <Text type="label2">{email}</Text>
        {isApplePrivateEmail(email) && (
          <Text spacingTop={2} tone="neutral" type="body2">
            {t('ACCOUNT_CREATION_CONFIRMATION.PRIVATE_EMAIL')}
          </Text>
        )}
      </Layout>
    </Container>
  );
}
