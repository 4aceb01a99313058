import type { IncentivePlan, IncentiveRewardStatus } from '@frontend/zweb-internal-handlers';
import { getIncentiveExpiryDate } from './expiry';
import { hasPassed } from './time';

export type IncentivePlanStatus =
  'notEnrolled' | 'expired' | 'ineligible' | 'completed' | 'pendingPayout' | 'enrolled';

export type IncentiveStepStatus = 'notStarted' | 'active' | 'completed';

const INELIGIBLE: readonly IncentiveRewardStatus[] = [
  'suspended',
  'disabled',
  'wash_trading_suspended',
];

export function getPlanStatus(
  plan: Pick<IncentivePlan, 'expiry' | 'instance' | 'plan_expiry_date'>,
  { hasMultipleRewards }: { hasMultipleRewards: boolean },
  now: number,
): IncentivePlanStatus {
  const { instance } = plan;
  const isOver = hasPassed(getIncentiveExpiryDate(plan, now), now);
  if (!instance) return isOver ? 'expired' : 'notEnrolled';
  if (INELIGIBLE.includes(instance.reward_status)) return 'ineligible';
  if (instance.completed) {
    const isPaid = hasMultipleRewards || instance.reward_status === 'granted';
    return isPaid ? 'completed' : 'pendingPayout';
  }
  return instance.expired || isOver ? 'expired' : 'enrolled';
}

/** Steps count from 1. */
export function getIncentiveStepStatus(step: number, lastCompleted = 0): IncentiveStepStatus {
  if (step <= lastCompleted) return 'completed';
  return step === lastCompleted + 1 ? 'active' : 'notStarted';
}

export const isIncentiveLocked = (
  planStatus: IncentivePlanStatus,
  rewardStatus: IncentiveRewardStatus | undefined,
): boolean =>
  planStatus === 'expired' || rewardStatus === 'suspended' || rewardStatus === 'disabled';
