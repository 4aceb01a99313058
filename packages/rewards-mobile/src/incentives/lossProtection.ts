import { useAssetFormatter } from '@frontend/formatting-core';
import { useNow } from '@frontend/hooks';
import { type IncentivePlan, type IncentivePlanStatus, isPast } from '@frontend/rewards-core';

export function getLossProtectionStatus(
  { instance, plan_expiry_date }: IncentivePlan,
  now = Date.now(),
): IncentivePlanStatus {
  if (!instance) return isPast(plan_expiry_date, now) ? 'expired' : 'notEnrolled';
  const { state, timestamps } = instance.loss_protection?.first_trade ?? {};
  const { reward_status } = instance;
  if (state === 'suspended_no_trade') return 'expired';
  if (['suspended', 'disabled'].includes(reward_status) || state === 'suspended_deficit') {
    return 'ineligible';
  }
  if (state === 'complete') return reward_status === 'granted' ? 'completed' : 'pendingPayout';
  return isPast(timestamps?.end, now) ? 'expired' : 'enrolled';
}

export const useLossProtectionIncentiveStatus = (plan: IncentivePlan): IncentivePlanStatus =>
  getLossProtectionStatus(plan, useNow());

export const canStartLossProtectionIncentive = (plan: IncentivePlan, now = Date.now()): boolean =>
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
