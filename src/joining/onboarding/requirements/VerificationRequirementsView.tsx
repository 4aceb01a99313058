import { Identity } from '@frontend/design-system-mobile-illustrations';
import { Card, Text } from '@frontend/design-system-ui-kit-mobile';
import { StackActions } from '@react-navigation/native';
import { useRootNavigation } from '../../../base/navigation';
import { FullScreenBanner } from '../fullScreenBanners/FullScreenBanner';
import { OnboardingVerificationRequirementsTable } from './OnboardingVerificationRequirementsTable';
import { useTranslation } from './texts';

export function VerificationRequirementsCard() {
  const { t } = useTranslation();
  return (
    <Card>
      <Text accessibilityRole="header" spacingBottom={2} type="label1">
        {t('ONBOARDING.REQUIREMENTS.VERIFY_ACCOUNT.HEADING')}
      </Text>
      <OnboardingVerificationRequirementsTable />
    </Card>
  );
}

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
      <VerificationRequirementsCard />
    </FullScreenBanner>
  );
}
