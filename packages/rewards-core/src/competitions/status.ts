/*
 * Derives one status for a competition from the customer's instance, or from the plan's end where
 * there is none. The checks in `getTradingCompetitionIncentiveStatus` go from strongest to
 * weakest, so their order decides when several apply.
 */
import type { IncentiveRewardStatus } from '@frontend/zweb-internal-handlers';
import { getIncentiveExpiryDate } from '../incentives/expiry';
import { hasPassed } from '../incentives/time';
import type { IncentivePlan } from '../incentives/useUserIncentiveListCore';

export type TradingCompetitionStatus =
  | 'notEnrolled'
  | 'enrolled'
  /** Has traded enough to win something. */
  | 'qualifiedForBonus'
  | 'pendingPayout'
  | 'completed'
  /** It has ended without a prize for the customer. */
  | 'expired'
  | 'ineligible';

const BY_REWARD: Partial<Record<IncentiveRewardStatus, TradingCompetitionStatus>> = {
  granted: 'pendingPayout',
  scheduled: 'pendingPayout',
  payment_registered: 'pendingPayout',
  initial_conditions_met: 'qualifiedForBonus',
};

const INELIGIBLE: readonly IncentiveRewardStatus[] = [
  'suspended',
  'disabled',
  'wash_trading_suspended',
  'invalid_too_many_rewards',
];

export const hasCompetitionEnded = (plan: IncentivePlan, now: number): boolean =>
  hasPassed(getIncentiveExpiryDate(plan, now), now);

/** Competitions pay once and at the end, so their rules are not those of other plans. */
export function getTradingCompetitionIncentiveStatus(
  plan: IncentivePlan,
  now: number,
): TradingCompetitionStatus {
  const { instance } = plan;
  if (!instance) return hasCompetitionEnded(plan, now) ? 'expired' : 'notEnrolled';
  const { reward_status, payout_date, completed, expired } = instance;
  // Comes before the payout date, so a disabled enrolment is ineligible even if it has one.
  if (INELIGIBLE.includes(reward_status)) return 'ineligible';
  if (payout_date) return 'completed';
  if (completed) return reward_status === 'granted' ? 'completed' : 'pendingPayout';
  // The end matters only for a reward status without an entry in `BY_REWARD`. With
  // `initial_conditions_met`, an ended competition that isn't marked completed stays
  // `qualifiedForBonus`.
  return (
    BY_REWARD[reward_status] ?? (expired || hasCompetitionEnded(plan, now) ? 'expired' : 'enrolled')
  );
}
