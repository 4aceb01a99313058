import { useIsNarrow } from '@frontend/design-system-core';
import { Referrals } from '@frontend/design-system-mobile-illustrations';
import {
  Container,
  Illustration,
  Layout,
  Text,
  TextLink,
} from '@frontend/design-system-ui-kit-mobile';
import { getPlanRewardAmount, type ReferrerPlan } from '@frontend/rewards-core';
import { RewardsScreen } from '../../components';
import { useRewardsNavigation } from '../../navigation';
import { InviteButton, ReferralsButtonsDisclaimer, ReferrerCode } from '../buttons';
import {
  useReferralsTermsPress,
  useReferrerAccountBannerVariables,
  useReferrerData,
} from '../data';
import { useReferralsFeedbackHandler } from '../feedback';
import { getReferrerPlanTexts } from '../referrer/getReferrerPlanTexts';
import { useCopyReferralLink, useInviteFriends } from '../sharing';
import { useTranslation } from '../texts';
import { GroupedItem, HowItWorks, PlanBenefits } from './CollapsibleSection';
import { RevShareReferrerMaxedHero } from './RevShareReferrerMaxedHero';

function Hero({ plan }: { plan: ReferrerPlan }) {
  const { t } = useTranslation();
  const isNarrow = useIsNarrow();
  const variables = useReferrerAccountBannerVariables(plan);
  const { title, body } = getReferrerPlanTexts({ t, referrerPlan: plan, variables });
  return (
    <Container paddingSize="lg" variant="gradient">
      <Layout align="center" gap={5} horizontal>
        <Layout flex gap={2}>
          <Text accessibilityRole="header" type="heading3">
            {title}
          </Text>
          <Text tone="neutral" type="body2">
            {body}
          </Text>
        </Layout>
        {!isNarrow && <Illustration source={Referrals} width={88} />}
      </Layout>
    </Container>
  );
}

function Overview({ plan }: { plan: ReferrerPlan }) {
  const { t } = useTranslation();
  const { referrals } = useRewardsNavigation();
  const { copy } = useCopyReferralLink({
    referrerPlan: plan,
    trackingCopySource: 'revShareOverview',
    copyType: 'code',
  });
  const { onTermsPress } = useReferralsTermsPress({ plan, userType: 'referrer' });
  const { payoutAsset } = getPlanRewardAmount(plan.rewardPerUser);
  const fees = plan.rewardPerUser?.type === 'revShare' ? plan.rewardPerUser.referrerFees : {};
  return (
    <Layout gap={4} spacingTop={3}>
      {plan.isMaxedOut ? <RevShareReferrerMaxedHero /> : <Hero plan={plan} />}
      <Container paddingSize="none">
        <ReferrerCode code={plan.code} onCopyPress={() => void copy()} />
      </Container>
      <Container paddingSize="none">
        <Layout spacingTop={2}>
          <GroupedItem isFirst isLast={false}>
            <PlanBenefits
              durationSeconds={plan.durationSeconds ?? 0}
              maxReferrals={plan.progress?.maximum}
              payoutAsset={payoutAsset}
              showHigherRatesBenefit={fees.tokenizedEquityPtlTrading !== undefined}
            />
          </GroupedItem>
          <GroupedItem isFirst={false} isLast>
            <HowItWorks payoutAsset={payoutAsset} />
          </GroupedItem>
        </Layout>
      </Container>
      <ReferralsButtonsDisclaimer
        onAvailableRegionsPress={() =>
          referrals.navigateToAvailableRegions?.({
            eligibleRegions: plan.eligibleRegions,
            trackingDisplayedIn: 'revShareOverview',
          })
        }
        onTermsPress={() => void onTermsPress()}
        plan={plan}
      />
      <Layout align="center">
        <TextLink
          onPress={() => referrals.navigateToRevShareFeedback?.()}
          text={t('referrals.revShareFeedback.link')}
        />
      </Layout>
    </Layout>
  );
}

/** The first tab of the dashboard of whoever shares in their friends’ fees. */
export function ReferralRevShareOverviewScreen() {
  const plan = useReferrerData().data?.defaultPlan;
  const invite = useInviteFriends({ trackingShareSource: 'revShareOverview', referrerPlan: plan });
  useReferralsFeedbackHandler({ referralPlan: plan });
  return (
    <RewardsScreen
      footer={
        plan &&
        !plan.isMaxedOut && (
          <Layout spacingVertical={5}>
            <InviteButton onPress={() => void invite()} />
          </Layout>
        )
      }
      hasSafeArea={false}
      scrollable
      spacingHorizontal={5}
    >
      <RewardsScreen.ScrollView>{plan && <Overview plan={plan} />}</RewardsScreen.ScrollView>
    </RewardsScreen>
  );
}
