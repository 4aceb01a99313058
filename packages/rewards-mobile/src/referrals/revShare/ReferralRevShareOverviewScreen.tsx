/*
 * Shows the overview of the referrer's default plan on a scrolling screen with an invite button in
 * the footer. The screen itself reads the plan and leaves both content and footer empty until
 * there is one; the components below it can count on a plan being there. That plan then feeds the
 * hero, the code, the two folding sections and the disclaimer. When it is maxed out, another hero
 * takes over and the invite button goes away.
 */
import { useIsNarrow } from '@frontend/design-system-core';
import { Referrals } from '@frontend/design-system-mobile-illustrations';
import {
  Container,
  Illustration,
  Layout,
  Text,
  TextLink,
} from '@frontend/design-system-ui-kit-mobile';
import { getOpenFees, getPlanRewardAmount, type ReferrerPlan } from '@frontend/rewards-core';
import { RewardsScreen } from '../../components';
import { useRewardsNavigation } from '../../navigation';
import { InviteButton, ReferralsButtonsDisclaimer, ReferrerCode } from '../buttons';
import {
  useReferralsTermsPress,
  useReferrerAccountBannerVariables,
  useReferrerData,
  useUserGeo,
} from '../data';
import { useReferralsFeedbackHandler } from '../feedback';
import { getReferrerPlanTexts } from '../referrer/getReferrerPlanTexts';
import { useCopyReferralLink, useInviteFriends } from '../sharing';
import { useTranslation } from '../texts';
import { GroupedItem, HowItWorks, PlanBenefits } from './CollapsibleSection';
import { RevShareReferrerMaxedHero } from './RevShareReferrerMaxedHero';

function Hero({ plan }: { plan: ReferrerPlan }) {
  const { t } = useTranslation();
  // On a narrow screen the illustration is left out, which leaves the full width to the text.
  const isNarrow = useIsNarrow();
  const variables = useReferrerAccountBannerVariables(plan);
  // The variables have to be there first, since the choice of texts depends on whether percentage
  // and duration are present.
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

/**
 * A component of its own because its hooks take a plan that exists; the screen has none before its
 * data arrives, and may not call hooks conditionally.
 */
function Overview({ plan }: { plan: ReferrerPlan }) {
  const { t } = useTranslation();
  const { referrals } = useRewardsNavigation();
  const { copy } = useCopyReferralLink({
    referrerPlan: plan,
    trackingCopySource: 'revShareOverview',
    copyType: 'code',
  });
  const { onTermsPress } = useReferralsTermsPress({ plan, userType: 'referrer' });
  const { rewardPerUser } = plan;
  const { payoutAsset } = getPlanRewardAmount(rewardPerUser);
  // Any other reward type passes an empty set of fees. useUserGeo is a hook, but as the second
  // argument it is evaluated on every render, outside the condition.
  const fees = getOpenFees(
    rewardPerUser?.type === 'revShare' ? rewardPerUser.referrerFees : {},
    useUserGeo(),
  );
  // A missing fee counts as 0, and a percentage given as text is compared as a number, where "10"
  // would otherwise sort below "9". The higher rates benefit needs a strictly greater share: 50
  // against 40 shows it, 40 against 40 does not.
  const shareOf = (fee: keyof typeof fees) => Number(fees[fee]?.percentage ?? 0);
  return (
    <Layout gap={4} spacingTop={3}>
      {plan.isMaxedOut ? <RevShareReferrerMaxedHero /> : <Hero plan={plan} />}
      <Container paddingSize="none">
        <ReferrerCode code={plan.code} onCopyPress={copy} />
      </Container>
      <Container paddingSize="none">
        <Layout spacingTop={2}>
          <GroupedItem isFirst isLast={false}>
            <PlanBenefits
              durationSeconds={plan.durationSeconds ?? 0}
              maxReferrals={plan.progress?.maximum}
              payoutAsset={payoutAsset}
              showHigherRatesBenefit={shareOf('tokenizedEquityPtlTrading') > shareOf('ptlTrading')}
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
  // Undefined until the data is there; the hooks below get it as it is, because they must run on
  // every render.
  const plan = useReferrerData().data?.defaultPlan;
  const invite = useInviteFriends({ trackingShareSource: 'revShareOverview', referrerPlan: plan });
  useReferralsFeedbackHandler({ referralPlan: plan, enabled: !plan?.hasProgress });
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
