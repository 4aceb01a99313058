/*
 * Joins a backend plan's conditions, reward, status and expiry in one object for the app. The
 * conditions are mapped first, because the maximum reward and `hasMultipleRewards` are worked out
 * from them, and that flag then feeds the status. Status and expiry are given the same `now`, so
 * they are judged at one moment.
 */
import type { IncentivePlan, IncentiveRewardStatus } from '@frontend/zweb-internal-handlers';
import {
  calculateMaxMilestonesRewards,
  type IncentiveCondition,
  mapConditions,
} from './conditions';
import { getIncentiveExpiryDate } from './expiry';
import { mapPlanReward, type PlanReward, payOneAsset } from './planReward';
import { getPlanStatus, type IncentivePlanStatus } from './status';

export interface MappedIncentivePlan {
  conditions: readonly IncentiveCondition[];
  maxReward: PlanReward;
  /** The plan pays per milestone. */
  hasMultipleRewards: boolean;
  planStatus: IncentivePlanStatus;
  rewardStatus?: IncentiveRewardStatus;
  /** ISO 8601. */
  expiryDate?: string;
}

/** What the steps pay together, or else the plan's own reward. */
function getMaxReward(plan: IncentivePlan, conditions: readonly IncentiveCondition[]): PlanReward {
  const steps = conditions.flatMap((condition) => condition.milestones ?? condition);
  const sum = calculateMaxMilestonesRewards(conditions);
  // Levels that pay 10 USD and 10 BTC would add up to a false 20 USD, so the plan's own reward is
  // taken instead.
  return sum.type !== 'nothing' && payOneAsset(steps) ? sum : mapPlanReward(plan.reward);
}

export function mapIncentive(plan: IncentivePlan, now: number): MappedIncentivePlan {
  const conditions = mapConditions(plan);
  // Only rewards on levels count here; a plain condition that pays doesn't set the flag.
  const hasMultipleRewards = conditions.some(({ milestones = [] }) =>
    milestones.some(({ reward }) => reward.type !== 'nothing'),
  );
  return {
    conditions,
    maxReward: getMaxReward(plan, conditions),
    hasMultipleRewards,
    planStatus: getPlanStatus(plan, { hasMultipleRewards }, now),
    rewardStatus: plan.instance?.reward_status,
    expiryDate: getIncentiveExpiryDate(plan, now),
  };
}
