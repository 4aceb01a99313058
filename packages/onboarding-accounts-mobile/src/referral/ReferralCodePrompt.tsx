/*
 * Links to the referral code panel, with words that depend on whether a code is stored and whether
 * its plan covers the customer's place.
 */
import { Layout, TextLink } from '@frontend/design-system-ui-kit-mobile';
import { useSelector } from 'react-redux';
import { useAccountCreationFeatureFlag } from '../flags';
import { useSignUpNavigation } from '../navigation';
import { rewardCodeSelector } from '../store/selectors';
import { useTranslation } from '../texts';

export function ReferralCodePrompt({ isEligible }: { isEligible: boolean | null }) {
  const { t } = useTranslation();
  const navigation = useSignUpNavigation();
  const codeApplied = Boolean(useSelector(rewardCodeSelector));
  // This is a hook as well, so the early return has to come after it and the others.
  if (!useAccountCreationFeatureFlag('isReferralFlowEnabled')) return null;
  // An undecided eligibility, null, gets the same words as a negative one.
  const withCode = isEligible ? 'APPLIED' : 'CHANGE';
  return (
    <Layout align="start">
      <TextLink
        onPress={() => navigation.navigate('OnboardingReferralCodePanel')}
        text={t(`ONBOARDING.REFERRAL_CODE_PROMPT.${codeApplied ? withCode : 'ADD'}`)}
      />
    </Layout>
  );
}
