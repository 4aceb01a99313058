import type { DepositMatchStatus, IncentivePlanStatus } from '@frontend/rewards-core';

const PLAN_STATUSES: Record<DepositMatchStatus, IncentivePlanStatus> = {
  ineligible: 'ineligible',
  clawedBack: 'expired',
  rewardCompleted: 'completed',
  rewardActive: 'completed',
  pendingPayout: 'pendingPayout',
  waitingForPromotionEnd: 'enrolled',
  qualifiedForBonus: 'enrolled',
  enrolled: 'enrolled',
  notEnrolled: 'notEnrolled',
};

/** What a match has in common with every other plan, as buttons and titles go by it. */
export function toPlanStatus(status: DepositMatchStatus, isExpired: boolean): IncentivePlanStatus {
  const planStatus = PLAN_STATUSES[status];
  const isOpen = planStatus === 'enrolled' || planStatus === 'notEnrolled';
  return isOpen && isExpired ? 'expired' : planStatus;
}

const LAST_STEPS: Partial<Record<DepositMatchStatus, number>> = {
  enrolled: 1,
  qualifiedForBonus: 1,
  waitingForPromotionEnd: 2,
  pendingPayout: 2,
  rewardActive: 3,
  rewardCompleted: 4,
};

/** Join, deposit, be paid, and leave the deposits in place for a while. */
export const getLastCompletedStep = (status: DepositMatchStatus): number => LAST_STEPS[status] ?? 0;
