/*
 * Lays out the referee's plan as a screen that can be pulled to refresh. The plan type splits the
 * content: a revshare plan goes through RevShare, and any other shows a header, the time left, the
 * progress and the steps. The steps are built once at the top and handed to whichever branch
 * applies. When the countdown ends, the plans are read again, so the parts follow the plan's new
 * state. Below both branches come the offer to invite others, if there is a referrer plan, and the
 * disclaimer.
 */
import { Referrals } from '@frontend/design-system-mobile-illustrations';
import {
  Illustration,
  Layout,
  PullToRefresh,
  Text,
  TextLink,
} from '@frontend/design-system-ui-kit-mobile';
import { useHasPassed, useLatestCallback, usePullToRefresh } from '@frontend/hooks';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import {
  paysAmount,
  type RefereePlan,
  useGetDepositCondition,
  useRewardAmountFormatted,
} from '@frontend/rewards-core';
import type { ReactNode } from 'react';
import { RewardsScreen } from '../../components';
import { useRewardsNavigation } from '../../navigation';
import { ReferralsButtonsDisclaimer } from '../buttons';
import { useReferralPlansData, useReferralRewardText } from '../data';
import { RefereeRequirements } from '../requirements/RefereeRequirements';
import { RevShareReferralHistory } from '../revShare/RevShareReferralHistory';
import { RefereeRevShareContent } from '../revShare/referee';
import { RefereeCountdown } from './countdown';
import { RefereeReferralsPromotion } from './RefereeReferralsPromotion';
import { RefereeRewardProgress } from './RefereeRewardProgress';
import { useTranslation } from './texts';
import { useTrackRefereeScreenViewed } from './useTrackRefereeScreenViewed';

export interface RefereeViewCompProps {
  isTradingActive: boolean;
  isVerified: boolean;
  refereePlan: RefereePlan;
  /** True where the step was started, false where this app doesn’t have it. */
  onButtonPress: (requirement: string) => boolean | undefined;
  onTermsPress: (incentiveCode: string, isAffiliate: boolean) => void;
}

type PlanProps = Pick<RefereeViewCompProps, 'refereePlan'>;

/**
 * Picks the title by the first case that fits: expired, completed with a paid amount, a largest
 * reward without an amount, and last a largest reward with one. A completed plan whose current
 * reward pays no amount falls through to the last two.
 */
function useTitle(plan: RefereePlan): string {
  const { isCompleted, isExpired, currentReward, maxReward, hasMultipleRewards } = plan;
  const { t } = useTranslation();
  // Both texts are prepared before the first return, since hooks can't depend on the case chosen.
  const earned = useRewardAmountFormatted(currentReward, { isOwn: true });
  const amount = useReferralRewardText(maxReward, hasMultipleRewards);
  if (isExpired) return t('refereeScreen.expired.title');
  if (isCompleted && paysAmount(currentReward)) {
    return t('refereeScreen.completed.title', { amount: earned });
  }
  if (!paysAmount(maxReward)) return t('refereeScreen.header.title.plain');
  // A reward of type 'dynamicPayout' takes the key 'refereeScreen.header.title.dynamic'; the
  // amount is filled in the same way for either title.
  const isDrawn = maxReward.type === 'dynamicPayout';
  return t(`refereeScreen.header.title${isDrawn ? '.dynamic' : ''}`, { amount });
}

/**
 * Gives the middle part of the key for the body text. Expired is tested first, so a plan that
 * carries both flags reads 'refereeScreen.expired.body'.
 */
function getState({ isCompleted, isExpired }: RefereePlan) {
  if (isExpired) return 'expired';
  return isCompleted ? 'completed' : 'header';
}

function Header({ refereePlan }: PlanProps) {
  const { t } = useTranslation();
  return (
    <Layout align="center" gap={5}>
      <Illustration source={Referrals} width={140} />
      <Layout gap={2}>
        <Text accessibilityRole="header" textAlign="center" type="heading2">
          {useTitle(refereePlan)}
        </Text>
        <Text textAlign="center" tone="neutral">
          {t(`refereeScreen.${getState(refereePlan)}.body`)}
        </Text>
      </Layout>
    </Layout>
  );
}

/**
 * Passes the end of the countdown up to the screen, which reads the plans again.
 */
function TimeLeft({ refereePlan, onExpired }: PlanProps & { onExpired: () => void }) {
  const { t } = useTranslation();
  const { expiryDate, isPending } = refereePlan;
  // Only a pending plan with a date has something to count down to.
  if (!isPending || !expiryDate) return null;
  return (
    <Layout gap={3}>
      <Text textAlign="center" tone="neutral" type="body2">
        {t('refereeScreen.countdown.label')}
      </Text>
      <RefereeCountdown expiryDate={expiryDate} onExpired={onExpired} />
    </Layout>
  );
}

/**
 * Leads to the list of payment methods that the deposit condition accepts.
 */
function FundingMethodsLink({ refereePlan }: PlanProps) {
  const { t } = useTranslation();
  const { referrals } = useRewardsNavigation();
  const condition = useGetDepositCondition(refereePlan);
  // A plan without a deposit condition is treated like one that names no methods.
  const fundingMethods = condition?.fundingMethods ?? [];
  // The link would lead to an empty list, or to methods for a deposit that is already done.
  if (fundingMethods.length === 0 || condition?.isCompleted) return null;
  return (
    <TextLink
      onPress={() => referrals.navigateToEligibleFundingMethods?.({ fundingMethods })}
      text={t('refereeScreen.fundingMethods')}
    />
  );
}

function Steps({
  refereePlan,
  onButtonPress,
}: Pick<RefereeViewCompProps, 'refereePlan' | 'onButtonPress'>) {
  const { referrals } = useRewardsNavigation();
  const { conditions, isPending, type, hasMultipleConditionsWithReward } = refereePlan;
  // Compares with false strictly: undefined is a possible answer too and must not open the panel.
  // Where the navigation has no such panel, the optional call does nothing.
  function start(key: string) {
    if (onButtonPress(key) === false) referrals.navigateToStepNotAvailable?.();
  }
  return (
    <Layout gap={4}>
      <RefereeRequirements
        conditions={conditions}
        onPress={isPending ? start : undefined}
        plan={{ type, hasMultipleConditionsWithReward, isOver: !isPending }}
        type="individual"
      />
      <FundingMethodsLink refereePlan={refereePlan} />
    </Layout>
  );
}

/** Once its time is over, nothing more comes back, whatever was done for it. */
function RevShare({ refereePlan, steps }: PlanProps & { steps: ReactNode }) {
  // The date can pass while the plan at hand isn't marked as expired, so either of the two ends
  // it. The header then gets a copy with isExpired set, which makes it choose the expired title
  // and body in both cases.
  const { expiryDate, isExpired } = refereePlan;
  // Date.parse turns the date string into milliseconds; a plan without a date has no end to pass.
  const hasEnded = useHasPassed(expiryDate ? Date.parse(expiryDate) : undefined);
  if (!hasEnded && !isExpired) return <RefereeRevShareContent plan={refereePlan} steps={steps} />;
  return (
    <>
      <Header refereePlan={{ ...refereePlan, isExpired: true }} />
      <RevShareReferralHistory />
    </>
  );
}

/** What an invited customer gets, by when, and what is still to do for it. */
export function RefereeViewComp({
  isTradingActive,
  isVerified,
  refereePlan,
  onButtonPress,
  onTermsPress,
}: RefereeViewCompProps) {
  const { t } = useTranslation();
  const { goBack, referrals } = useRewardsNavigation();
  // Supplies the referrer plan for the offer below, and the refetch shared by the pull and the
  // countdown.
  const { referrerPlans, refetch } = useReferralPlansData();
  const pull = usePullToRefresh(refetch);
  // The countdown's effect depends on this callback. An inline function would be new on each
  // render and restart the interval each time.
  const reread = useLatestCallback(() => void refetch());
  useTrackRefereeScreenViewed(trackingPlan, refereePlan);
  // Stays undefined until the plans are there, and the offer to invite others is left out for as
  // long.
  const referrerPlan = referrerPlans?.defaultPlan;
  const { name, type, eligibleRegions } = refereePlan;
  // Trading is all that a share of its fees asks for.
  const hasSteps = type !== 'revshare' || !isVerified || !isTradingActive;
  // False for a revshare customer who is verified and trading, which React renders as nothing.
  // Other plan types keep their steps even when all are done.
  const steps = hasSteps && <Steps onButtonPress={onButtonPress} refereePlan={refereePlan} />;
  return (
    <RewardsScreen
      header={<RewardsScreen.NavBar onBack={goBack} title={t('refereeScreen.title')} />}
      scrollable
      spacingHorizontal={5}
      testID="Referee"
    >
      <RewardsScreen.ScrollView refreshControl={<PullToRefresh {...pull} />}>
        <Layout gap={7} spacingTop={4}>
          {type === 'revshare' ? (
            <RevShare refereePlan={refereePlan} steps={steps} />
          ) : (
            <>
              <Header refereePlan={refereePlan} />
              <TimeLeft onExpired={reread} refereePlan={refereePlan} />
              <RefereeRewardProgress {...refereePlan} />
              {steps}
            </>
          )}
          {referrerPlan && <RefereeReferralsPromotion referrerPlan={referrerPlan} />}
          <ReferralsButtonsDisclaimer
            isRefereeSide
            onAvailableRegionsPress={() =>
              referrals.navigateToAvailableRegions?.({
                eligibleRegions,
                trackingDisplayedIn: 'refereeScreen',
              })
            }
            onTermsPress={() => onTermsPress(name, type === 'affiliate')}
            plan={refereePlan}
          />
        </Layout>
      </RewardsScreen.ScrollView>
    </RewardsScreen>
  );
}
