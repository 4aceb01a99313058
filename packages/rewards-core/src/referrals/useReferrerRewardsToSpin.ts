/*
 * Picks the drawn rewards that were created after the last one the referrer saw.
 */
import type { PlanReward } from '../incentives/planReward';
import type { SeenPlan } from './changeType';
import type { ReferrerPlan } from './planModel';

type DrawnReward = Extract<PlanReward, { type: 'dynamicPayout' }>;

/**
 * A missing date becomes time 0. With nothing seen yet, each dated reward after 1970 is therefore
 * new, while one without a date is left out.
 */
const toTime = (date: string | number | undefined) => new Date(date ?? 0).getTime();

/** What was drawn for the referrer and not shown yet, the oldest first. */
export function useReferrerRewardsToSpin(
  plan: Pick<ReferrerPlan, 'paidRewards'> | undefined,
  seen: SeenPlan | undefined,
): DrawnReward[] {
  const lastSeen = toTime(seen?.referrer?.lastPayoutDateSeen);
  const drawn = (plan?.paidRewards ?? []).filter((reward) => reward.type === 'dynamicPayout');
  // Sorts the filtered copy, so `paidRewards` keeps its order.
  return drawn
    .filter(({ createdAt }) => toTime(createdAt) > lastSeen)
    .sort((one, other) => toTime(one.createdAt) - toTime(other.createdAt));
}
