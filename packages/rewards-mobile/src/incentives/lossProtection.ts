/*
 * Turns a loss protection plan into a status, a yes or no for starting it, and formatted terms.
 * Both the hook and the start check go through getLossProtectionStatus, which takes the time as an
 * argument and so can be tested without React.
 */
import { useAssetFormatter } from '@frontend/formatting-core';
import { useNow } from '@frontend/hooks';
import { hasPassed, type IncentivePlan, type IncentivePlanStatus } from '@frontend/rewards-core';

export function getLossProtectionStatus(
  { instance, plan_expiry_date }: IncentivePlan,
  now: number,
): IncentivePlanStatus {
  if (!instance) return hasPassed(plan_expiry_date, now) ? 'expired' : 'notEnrolled';
  const { state, timestamps } = instance.loss_protection?.first_trade ?? {};
  const { reward_status } = instance;
  // Must precede the reward check: this state can come with a "suspended" reward, which would
  // otherwise read as ineligible.
  if (state === 'suspended_no_trade') return 'expired';
  if (['suspended', 'disabled'].includes(reward_status) || state === 'suspended_deficit') {
    return 'ineligible';
  }
  // Comes before the end date, so a finished protection doesn't expire.
  if (state === 'complete') return reward_status === 'granted' ? 'completed' : 'pendingPayout';
  return hasPassed(timestamps?.end, now) ? 'expired' : 'enrolled';
}

export const useLossProtectionIncentiveStatus = (plan: IncentivePlan): IncentivePlanStatus =>
  getLossProtectionStatus(plan, useNow());

/**
 * A running protection is "enrolled" too, hence the extra test for waiting.
 */
export const canStartLossProtectionIncentive = (plan: IncentivePlan, now: number): boolean =>
  plan.instance?.loss_protection?.first_trade.state === 'waiting' &&
  getLossProtectionStatus(plan, now) === 'enrolled';

export function useIncentiveLossProtectionDetailsData(plan: IncentivePlan) {
  const terms = plan.loss_protection;
  const format = useAssetFormatter(terms?.asset, { decimals: 'exact' });
  return {
    spendAmountFormatted: format(terms?.spend_amount),
    maxReimbursmentAmountFormatted: format(terms?.max_reimbursement_amount),
    incentiveStatus: useLossProtectionIncentiveStatus(plan),
    expiresAt: plan.instance?.loss_protection?.first_trade.timestamps?.end ?? plan.plan_expiry_date,
  };
}
