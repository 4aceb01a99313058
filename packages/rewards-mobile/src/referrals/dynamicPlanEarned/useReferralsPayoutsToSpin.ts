/*
 * Works out which payouts are to be revealed, each as the amount won beside the most it could have
 * been. A referee gets at most one, from their own plan, while a referrer gets one for each reward
 * still to spin.
 */
import {
  getRewardAmount,
  type RefereePlan,
  type ReferralsUiPreferences,
  type ReferrerPlan,
  useReferrerRewardsToSpin,
} from '@frontend/rewards-core';
import type { ReferralUserType } from '../data';

export interface DynamicPlanEarnedParams {
  type: ReferralUserType;
  referrerPlan?: ReferrerPlan;
  refereePlan?: RefereePlan;
}

type RewardAmount = ReturnType<typeof getRewardAmount>;

export interface PayoutToSpin {
  /** What was won, and what could have been. */
  current: RewardAmount;
  max: RewardAmount;
}

/** What was drawn and not shown yet, the oldest first. */
export function useReferralsPayoutsToSpin(
  { type, referrerPlan, refereePlan }: DynamicPlanEarnedParams,
  preferences: ReferralsUiPreferences | undefined,
): PayoutToSpin[] {
  // Undefined until the preferences are there and hold something under this plan's name.
  const seen = referrerPlan && preferences?.plans?.[referrerPlan.name];
  // Runs for a referee too, because a hook must not sit behind the branches below.
  const rewards = useReferrerRewardsToSpin(referrerPlan, seen);
  if (type === 'referee') {
    if (!refereePlan) return [];
    const { currentReward, maxReward } = refereePlan;
    return [{ current: getRewardAmount(currentReward), max: getRewardAmount(maxReward) }];
  }
  if (!referrerPlan) return [];
  // Three rewards give three payouts that share this one maximum.
  const max = getRewardAmount(referrerPlan.rewardPerUser);
  return rewards.map((reward) => ({ current: getRewardAmount(reward), max }));
}
