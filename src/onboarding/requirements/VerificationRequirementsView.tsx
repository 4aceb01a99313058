import { Identity } from '@frontend/design-system-mobile-illustrations';
import { Card } from '@frontend/design-system-ui-kit-mobile';
import { StackActions } from '@react-navigation/native';
import { useRootNavigation } from '../../navigation';
import { FullScreenBanner } from '../fullScreenBanners/FullScreenBanner';
import { OnboardingVerificationRequirementsTable } from './OnboardingVerificationRequirementsTable';
import { useTranslation } from './texts';

/** What the customer's country asks for, so that they can have it at hand. */
export function VerificationRequirementsView() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  return (
    <FullScreenBanner
      item={{
        image: Identity,
        title: t('ONBOARDING.REQUIREMENTS.VERIFY_ACCOUNT.TITLE'),
        subtitle: t('ONBOARDING.REQUIREMENTS.VERIFY_ACCOUNT.DURATION'),
      }}
      primaryButtonText={t('ONBOARDING.REQUIREMENTS.VERIFY_ACCOUNT.START')}
      onClose={navigation.goBack}
      // Right after a sign-up the flows may not be there yet; the link's screen waits for them.
      onPrimaryButtonPress={() => navigation.dispatch(StackActions.replace('VerificationDeeplink'))}
    >
      <Card>
        <OnboardingVerificationRequirementsTable />
      </Card>
    </FullScreenBanner>
  );
}
