/*
 * Puts two buttons of equal width side by side, one to sign in and one to create an account.
 * Signing in runs a flow that reports its own progress, while creating an account is a plain
 * navigation to the first onboarding screen given here.
 */
import { Button, Layout } from '@frontend/design-system-ui-kit-mobile';
import { useRootNavigation, useStartSignInFlow } from '../../base/navigation';
import { accountTexts } from '../../customer/account';

const { useTranslation } = accountTexts;

/** Below the account screen of a visitor. */
export function Footer() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  // The flow's loading state shows on the sign-in button alone; the other one stays as it is.
  const { startSignInFlow, isLoading } = useStartSignInFlow();
  return (
    <Layout gap={3} horizontal spacing={5}>
      <Layout flex>
        <Button
          emphasis="medium"
          fullWidth
          loading={isLoading}
          size="lg"
          text={t('ACCOUNT.FOOTER.SIGN_IN')}
          tone="neutral"
          onPress={() => startSignInFlow()}
        />
      </Layout>
      <Layout flex>
        <Button
          emphasis="high"
          fullWidth
          size="lg"
          text={t('ACCOUNT.FOOTER.CREATE_ACCOUNT')}
          tone="brand"
          onPress={() => navigation.navigate('AccountCreation', { screen: 'OnboardingEmail' })}
        />
      </Layout>
    </Layout>
  );
}
