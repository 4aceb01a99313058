/*
 * Lists the steps of creating an account, ticked from the account creation status in the store,
 * with a line on the duration below.
 */
import { Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { accountCreationStatusSelector } from '@frontend/onboarding-accounts-mobile';
import { useSelector } from 'react-redux';
import { OnboardingProgressSavedListItem } from './OnboardingProgressSavedListItem';
import { useTranslation } from './texts';

/**
 * With noChecks every row shows as open, whatever has been filled in.
 */
export function OnboardingAccountCreationRequirementsTable({ noChecks }: { noChecks?: boolean }) {
  const { t } = useTranslation();
  const { email, userName, password, country } = useSelector(accountCreationStatusSelector);
  // The order here is the order on screen. Verification is fixed at false, as it comes after the
  // account creation and is never ticked in this list.
  const rows = [
    ['EMAIL', email],
    ['USERNAME', userName],
    ['PASSWORD', password],
    ['COUNTRY', country],
    ['VERIFICATION', false],
  ] as const;
  return (
    <Layout gap={0} spacingHorizontal={0}>
      {rows.map(([name, isDone]) => (
        <OnboardingProgressSavedListItem
          key={name}
          isComplete={isDone && !noChecks}
          text={t(`ONBOARDING.REQUIREMENTS.CREATE_ACCOUNT.${name}`)}
        />
      ))}
      <Text spacingTop={5} tone="neutral" type="body1">
        {t('ONBOARDING.REQUIREMENTS.CREATE_ACCOUNT.DURATION')}
      </Text>
    </Layout>
  );
}
