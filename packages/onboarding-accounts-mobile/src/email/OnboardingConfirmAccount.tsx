/*
 * Shows the account confirmation with the terms, and runs `confirm` on the primary button, with
 * the wrapper marked as loading meanwhile. The experiment changes the text and nothing else.
 */
import { AccountCreationConfirmation } from '@frontend/social-sign-in-mobile';
import { Navbar } from '../components/frame';
import { DefaultOnboardingTerms } from '../components/legal';
import { SignUpScreenWrapper } from '../components/slots';
import { useSocialSignUpPrimingExperiment } from '../experiments/serviceExperiments';
import { useConfirmAccount } from '../session/useConfirmAccount';
import { useTranslation } from '../texts';

/** After an identity provider has vouched for someone who has no account yet. */
export function OnboardingConfirmAccount() {
  const { t } = useTranslation();
  const { confirm, isConfirming } = useConfirmAccount();
  // Each variant other than CONTROL gets the priming text, so a new variant would get it too
  // unless this test changes.
  const isPriming = useSocialSignUpPrimingExperiment().variant !== 'CONTROL';
  return (
    <SignUpScreenWrapper
      isLoading={isConfirming}
      navBar={<Navbar />}
      onPrimaryPress={confirm}
      route="OnboardingConfirmAccount"
      text={t(`ONBOARDING.CONFIRM_ACCOUNT.${isPriming ? 'PRIMING' : 'TEXT'}`)}
    >
      <AccountCreationConfirmation />
      <DefaultOnboardingTerms country={undefined} />
    </SignUpScreenWrapper>
  );
}
