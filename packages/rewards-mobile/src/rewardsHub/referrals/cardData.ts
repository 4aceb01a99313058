/*
 * Prepares the texts and press handlers of the referral cards, so that cards of different sizes
 * say the same about a plan. The plans come from one shared query, and the kind of reward picks
 * the translation. A plan that isn't there yet still gives texts, without an amount.
 */
import {
  type PlanReward,
  paysAmount,
  type ReferrerPlan,
  useRewardAmountFormatted,
} from '@frontend/rewards-core';
import { useRewardsNavigation } from '../../navigation';
import {
  useReferralPlansData,
  useReferralRewardText,
  useReferrerAccountBannerVariables,
} from '../../referrals/data';
import { useInviteFriends } from '../../referrals/sharing';
import type { RewardsHubCardSize } from '../cardSizes';
import { useTranslation } from './texts';

/**
 * Gives the ending of a translation key: a dynamic payout leads to `title.dynamic`, another amount
 * to `title.amount`, and a reward that pays none to plain `title`. Each ending needs its own text
 * in the translations.
 */
const kindOf = (reward: PlanReward | undefined) => {
  if (!paysAmount(reward)) return '';
  return reward?.type === 'dynamicPayout' ? '.dynamic' : '.amount';
};

export function useRefereePlanData() {
  const { t } = useTranslation();
  const { refereePlan } = useReferralPlansData();
  const { referrals } = useRewardsNavigation();
  const { conditions = [], maxReward, hasMultipleRewards, type } = refereePlan ?? {};
  const amount = useReferralRewardText(maxReward, hasMultipleRewards);
  // Counts what is left to do: of three conditions with one completed, the body speaks of 2. At 0
  // the body is empty.
  const count = conditions.filter(({ isCompleted }) => !isCompleted).length;
  // A share of fees is asked about first, since its title doesn't depend on the kind of
  // `maxReward`.
  const kind = type === 'revshare' ? '.revshare' : kindOf(maxReward);
  return {
    title: t(`rewardsHub.referrals.referee.title${kind}`, { amount }),
    body: count > 0 ? t('rewardsHub.referrals.referee.body', { count }) : '',
    handleNavigateToRefereeScreen: () => referrals.navigateToReferrals('referee'),
  };
}

/** What a card says of a plan to invite friends under. */
export function useReferrerPlanTexts(plan: ReferrerPlan | undefined) {
  const { t } = useTranslation();
  const { percentage } = useReferrerAccountBannerVariables(plan);
  const amount = useReferralRewardText(plan?.rewardPerUser, plan?.hasMultipleRewards);
  const earned = useRewardAmountFormatted(plan?.currentReward, { isOwn: true });
  const hasEarned = paysAmount(plan?.currentReward);
  // A percentage wins over an amount; if it is missing or 0, the title follows the reward per
  // user. The body depends on what was earned so far, not on what the plan offers.
  return {
    title: percentage
      ? t('rewardsHub.referrals.referrer.title.revshare', { percentage })
      : t(`rewardsHub.referrals.referrer.title${kindOf(plan?.rewardPerUser)}`, { amount }),
    body: t(`rewardsHub.referrals.referrer.body${hasEarned ? '.earned' : ''}`, { amount: earned }),
  };
}

/**
 * The size changes nothing but the source that a share is tracked under.
 */
export function useReferrerPlanFoundData(size: RewardsHubCardSize) {
  const { referrerPlans } = useReferralPlansData();
  const { referrals } = useRewardsNavigation();
  const referrerPlan = referrerPlans?.defaultPlan;
  const invite = useInviteFriends({
    trackingShareSource: size === 'lg' ? 'rewardsHubFeatured' : 'rewardsHub',
    referrerPlan,
  });
  return {
    ...useReferrerPlanTexts(referrerPlan),
    handleInvite: () => void invite(),
    handleNavigateToReferrerScreen: () => referrals.navigateToReferrals('referrer'),
  };
}
