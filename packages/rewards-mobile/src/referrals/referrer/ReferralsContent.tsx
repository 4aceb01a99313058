/*
 * Lays out the body of the referrer's screen for plans with fixed rewards and for plans that draw
 * them. Both variants combine the same parts: the offer, the customer's progress, the friends
 * under way and the small print. Progress brings its own copy and invite buttons, so before there
 * is any progress the surrounding screen has to supply them. The plan comes in as a prop; texts,
 * formatting and navigation come from hooks.
 */
import { Referrals } from '@frontend/design-system-mobile-illustrations';
import { Container, Illustration, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { useDateTimeFormatter } from '@frontend/formatting-core';
import { useHasPassed } from '@frontend/hooks';
import {
  type PlanReward,
  type ReferrerPlan,
  useRewardAmountFormatted,
} from '@frontend/rewards-core';
import { useRewardsNavigation } from '../../navigation';
import { CopyCodeManually, ReferralsButtons, ReferralsButtonsDisclaimer } from '../buttons';
import { ReferralsCounter } from '../dashboard/ReferralsCounter';
import { useReferralsTermsPress, useReferrerAccountBannerVariables } from '../data';
import { FriendsList } from '../friends/FriendsList';
import { HowItWorksSteps } from '../panels/howItWorks';
import { useTranslation } from '../texts';
import { getReferrerPlanTexts } from './getReferrerPlanTexts';
import { getReferralsProgressBarValues, ReferralsProgressBar } from './progress';

/**
 * Both handlers reach the screen through Progress alone, so they go unused while the plan has
 * none.
 */
export interface ReferralsContentProps {
  referrerPlan: ReferrerPlan;
  onCopyPress: () => void;
  onInvitePress: () => void;
}

/**
 * Shows what the plan promises, and until when if it is a special promotion.
 */
function Offer({ referrerPlan }: { referrerPlan: ReferrerPlan }) {
  const { t } = useTranslation();
  const variables = useReferrerAccountBannerVariables(referrerPlan);
  const formatDate = useDateTimeFormatter('medium', 'date');
  const { title, body } = getReferrerPlanTexts({ t, referrerPlan, variables });
  const { specialPromotionExpirationDate: end } = referrerPlan;
  // Hooks can't be called conditionally, so a plan without an end date passes undefined. The line
  // with the date asks for end as well, and stays away in that case whatever the hook returns.
  const isOver = useHasPassed(end ? Date.parse(end) : undefined);
  return (
    <Layout align="center" gap={5}>
      <Illustration source={Referrals} width={168} />
      <Layout gap={2}>
        <Text accessibilityRole="header" textAlign="center" type="heading2">
          {title}
        </Text>
        <Text textAlign="center" tone="neutral">
          {body}
        </Text>
        {end && !isOver && (
          <Text textAlign="center" tone="warning" type="label2">
            {t('referrer.promotion', { date: formatDate(new Date(end)) })}
          </Text>
        )}
      </Layout>
    </Layout>
  );
}

/** Shares of fees and tickets have no amount, and neither has what the backend doesn't tell. */
const isTold = (reward: PlanReward) => 'amount' in reward;

/**
 * Shows what was earned and, where the plan's maximum has an amount, that maximum with a bar
 * towards it.
 */
function Earned({ referrerPlan }: { referrerPlan: ReferrerPlan }) {
  const { t } = useTranslation();
  // These figures can differ from the plan's own rewards: with random rewards, max is what was won
  // plus what is left. Hence maxReward only decides whether a maximum is shown, while its value is
  // taken from here.
  const { current, max } = getReferralsProgressBarValues({ referrerPlan });
  const earned = useRewardAmountFormatted(current.asset, current.amount, { isOwn: true });
  // Formatted even when it isn't shown, because the hook has to run on every render.
  const most = useRewardAmountFormatted(max.asset, max.amount);
  return (
    <>
      <Text tone="neutral" type="body2">
        {t('referrer.earned')}
      </Text>
      <Layout align="baseline" gap={2} horizontal spacingBottom={4}>
        <Text type="editorial2">{earned}</Text>
        {isTold(referrerPlan.maxReward) && (
          <Text tone="neutral" type="body1">
            {t('referrer.earned.max', { amount: most })}
          </Text>
        )}
      </Layout>
      {isTold(referrerPlan.maxReward) && (
        <ReferralsProgressBar max={max.amount} size="md" spacingBottom={4} value={current.amount} />
      )}
    </>
  );
}

/**
 * Stands for a plan that is under way: earnings and counter in a box, a note once the limit is
 * reached, then the buttons, which remain even after the limit.
 */
function Progress({ referrerPlan, onCopyPress, onInvitePress }: ReferralsContentProps) {
  const { t } = useTranslation();
  const { currentReward, summarizedPlansReward } = referrerPlan;
  // Other plans may have paid, whatever is told of this one.
  const hasEarned = isTold(currentReward) || summarizedPlansReward.current.amount > 0;
  // The box needs something to hold: earnings, or a maximum other than 0 for the counter. With a
  // maximum of 10 and nothing earned yet, the counter stands there alone.
  return (
    <Layout gap={5}>
      {(hasEarned || Boolean(referrerPlan.progress?.maximum)) && (
        <Container paddingSize="lg">
          {hasEarned && <Earned referrerPlan={referrerPlan} />}
          <ReferralsCounter alignSelf="start" referrerPlan={referrerPlan} />
        </Container>
      )}
      {referrerPlan.isMaxedOut && (
        <Layout gap={1}>
          <Text type="label1">{t('referrerLimitReached.title')}</Text>
          <Text tone="neutral" type="body2">
            {t(`referrerLimitReached.body${referrerPlan.type === 'revshare' ? '.revshare' : ''}`)}
          </Text>
        </Layout>
      )}
      <ReferralsButtons gap={3} onCopyPress={onCopyPress} onInvitePress={onInvitePress} />
    </Layout>
  );
}

function SmallPrint({ referrerPlan }: { referrerPlan: ReferrerPlan }) {
  // The route to the regions is optional, so where an app doesn't provide it, the press does
  // nothing.
  const { referrals } = useRewardsNavigation();
  const { onTermsPress } = useReferralsTermsPress({ plan: referrerPlan, userType: 'referrer' });
  return (
    <Layout gap={2}>
      <CopyCodeManually referrerPlan={referrerPlan} />
      <ReferralsButtonsDisclaimer
        onAvailableRegionsPress={() =>
          referrals.navigateToAvailableRegions?.({
            eligibleRegions: referrerPlan.eligibleRegions,
            trackingDisplayedIn: 'referrals',
          })
        }
        onTermsPress={() => void onTermsPress()}
        plan={referrerPlan}
      />
    </Layout>
  );
}

/** The plan, how far it has come, and the friends who are under way. */
export function ReferralsRegularContent(props: ReferralsContentProps) {
  const { t } = useTranslation();
  const { referrerPlan } = props;
  // Progress takes the place of the offer here, so one of the two is shown and not both. The steps
  // are spelled out on the screen itself, since the header for these plans has no button for them.
  return (
    <Layout gap={7} spacingTop={4}>
      {referrerPlan.hasProgress ? <Progress {...props} /> : <Offer referrerPlan={referrerPlan} />}
      <FriendsList hidesEmpty plan={referrerPlan} />
      <Layout gap={4}>
        <Text accessibilityRole="header" type="label1">
          {t('referrals.howItWorks')}
        </Text>
        <HowItWorksSteps referrerPlan={referrerPlan} />
      </Layout>
      <SmallPrint referrerPlan={referrerPlan} />
    </Layout>
  );
}

/** Of a plan that draws its rewards: there, the way to them is explained in a sheet. */
export function ReferralsDynamicContent(props: ReferralsContentProps) {
  const { referrerPlan } = props;
  // The offer stays on top even when there is progress, which then follows below it. The
  // explanation is opened from the header instead of being listed here.
  return (
    <Layout gap={7} spacingTop={4}>
      <Offer referrerPlan={referrerPlan} />
      {referrerPlan.hasProgress && <Progress {...props} />}
      <FriendsList hidesEmpty plan={referrerPlan} />
      <SmallPrint referrerPlan={referrerPlan} />
    </Layout>
  );
}
