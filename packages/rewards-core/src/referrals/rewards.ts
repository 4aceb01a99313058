import { getLogger } from '@frontend/logger';
import type { IncentiveReward, ReferralPlan } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import {
  getPlanRewardAmount,
  mapPlanReward,
  mapRevShareReward,
  NO_REWARD,
  type PlanReward,
  type PlanRewardAmount,
} from '../incentives/planReward';

const logger = getLogger('summarizePlansReward');

/** Unlike an incentive, a referral may also pay a share of fees, or tickets. */
export function mapReferralReward(reward: IncentiveReward | undefined): PlanReward {
  if (!reward || typeof reward !== 'object') return NO_REWARD;
  const { revshare, lottery_tickets } = reward;
  if (revshare) return mapRevShareReward({ revshare });
  if (!lottery_tickets) return mapPlanReward(reward);
  const { tickets_per_unit = 1 } = lottery_tickets as { tickets_per_unit?: number | string };
  return { type: 'lotteryTickets', ticketsPerUnit: Number(tickets_per_unit) };
}

/** Whether there is an amount to name: a share of fees has none. */
export const paysAmount = (reward: PlanReward | undefined): boolean =>
  getPlanRewardAmount(reward).amount > 0;

/** Nothing for two assets, which can't be added. */
function add(sum: PlanRewardAmount, more: PlanRewardAmount): PlanRewardAmount | undefined {
  if (more.amount === 0) return sum;
  if (sum.amount === 0) return more;
  if ((sum.asset || sum.payoutAsset) !== (more.asset || more.payoutAsset)) return undefined;
  return { ...sum, amount: Decimal.add(sum.amount, more.amount).toNumber() };
}

export const getReferrerRewardProgress = (plan: Pick<ReferralPlan, 'current_reward'>) => ({
  currentReward: mapReferralReward(plan.current_reward),
});

/** Another plan’s payments count towards both sums, what it may still pay towards neither. */
export function summarizePlansReward({
  currentReward,
  maxReward,
  otherEligiblePlans,
}: {
  currentReward: PlanReward;
  maxReward: PlanReward;
  otherEligiblePlans: readonly Pick<ReferralPlan, 'current_reward'>[];
}): Record<'current' | 'max', PlanRewardAmount> {
  const others = otherEligiblePlans.map((plan) =>
    getPlanRewardAmount(getReferrerRewardProgress(plan).currentReward),
  );
  const addAll = (start: PlanReward) =>
    others.reduce((sum, more) => {
      const next = add(sum, more);
      if (!next) {
        logger.error('Trying to sum rewards of different assets', {
          tags: { domain: 'rewards-core' },
          extra: { sum, more },
        });
      }
      return next ?? sum;
    }, getPlanRewardAmount(start));
  return { current: addAll(currentReward), max: addAll(maxReward) };
}
