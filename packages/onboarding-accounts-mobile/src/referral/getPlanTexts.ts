/*
 * Picks the notice's title and body for a referral plan, by its type, its kind of reward and
 * whether there is an amount to name.
 */
import type { ReferralPlanType } from '@frontend/rewards-core';
import type { t as translate } from '../texts';

const NOTICE = 'ONBOARDING.REFERRAL_CODE_PANEL.NOTIFICATION';

export interface NoticedPlan {
  type: ReferralPlanType;
  rewardPerUser?: { type: string };
  hasMultipleRewards?: boolean;
  hasRandomizedRewardAmount?: boolean;
}

function chooseBody(plan: NoticedPlan, rewardAmount: string) {
  const isLottery = plan.rewardPerUser?.type === 'lotteryTickets';
  // Affiliate plans don't look at a randomized amount: with that flag alone they get the simple
  // body, where other plans get the milestones body.
  if (plan.type === 'affiliate') {
    if (isLottery) return 'AFFILIATE.BODY.LOTTERY';
    return plan.hasMultipleRewards ? 'AFFILIATE.BODY.MILESTONES' : 'AFFILIATE.BODY.SIMPLE';
  }
  if (isLottery) return 'BODY.LOTTERY';
  if (plan.hasMultipleRewards || plan.hasRandomizedRewardAmount) return 'BODY.MILESTONES';
  // An empty amount counts like '0', so the text never promises a payment of nothing.
  return rewardAmount && rewardAmount !== '0' ? 'BODY.SIMPLE' : 'BODY.SIMPLE.NO_AMOUNT';
}

export function getPlanTexts(
  t: typeof translate,
  plan: NoticedPlan,
  variables: { rewardAmount: string },
) {
  const body = chooseBody(plan, variables.rewardAmount);
  return {
    title: t(`${NOTICE}.TITLE`),
    body:
      body === 'BODY.SIMPLE.NO_AMOUNT' ? t(`${NOTICE}.${body}`) : t(`${NOTICE}.${body}`, variables),
  };
}
