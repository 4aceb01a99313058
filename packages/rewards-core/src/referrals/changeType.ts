import { Decimal } from 'decimal.js';
import { getPlanRewardAmount, type PlanReward, updateRewardAmount } from '../incentives/planReward';
import type { RefereePlan, ReferrerPlan } from './planModel';

export interface RefereeSeenState {
  isPlanExpiredSeen?: boolean;
  totalPaidAmountSeen?: number;
}

export interface ReferrerSeenState {
  totalPaidAmountSeen?: number;
  lastSeenReferralCount?: number;
  /** A date, as text or in milliseconds since the epoch. */
  lastPayoutDateSeen?: string | number;
}

export interface SeenPlan {
  referee?: RefereeSeenState;
  referrer?: ReferrerSeenState;
}

/** What the customer has been told already, by the name of the plan. */
export interface ReferralsUiPreferences {
  plans?: Readonly<Record<string, SeenPlan | undefined>>;
}

export interface ReferrerPlans {
  defaultPlan?: ReferrerPlan;
  specialEventPlan?: ReferrerPlan;
}

export type ReferralChangeType =
  | 'refereeExpired'
  | 'refereeEarned'
  | 'referrerMaxBonusReached'
  | 'referrerEarned'
  | 'referrerSpecialEventMaxBonusReached'
  | 'referrerSpecialEventEarned';

/** What was paid since the customer was last told. */
export const getUnseenReward = (
  reward: PlanReward,
  { totalPaidAmountSeen = 0 }: Pick<RefereeSeenState, 'totalPaidAmountSeen'> = {},
): PlanReward =>
  updateRewardAmount(
    reward,
    Decimal.sub(getPlanRewardAmount(reward).amount, totalPaidAmountSeen).toNumber(),
  );

const paidBy = ({ currentReward }: RefereePlan | ReferrerPlan) =>
  getPlanRewardAmount(currentReward).amount;

function getRefereeChange(plan: RefereePlan, seen: RefereeSeenState = {}) {
  if (plan.isExpired && !seen.isPlanExpiredSeen) return 'refereeExpired';
  const hasEarned = plan.isCompleted && (seen.totalPaidAmountSeen ?? 0) < paidBy(plan);
  return hasEarned ? 'refereeEarned' : undefined;
}

/** A revenue share has no largest amount: there, the friends are counted. */
function getReferrerChange(plan: ReferrerPlan, seen: ReferrerSeenState = {}) {
  const hasEarned = (seen.totalPaidAmountSeen ?? 0) < paidBy(plan);
  const hasGrown =
    plan.type === 'revshare'
      ? (seen.lastSeenReferralCount ?? 0) < (plan.progress?.current ?? 0)
      : hasEarned;
  if (plan.isMaxedOut && hasGrown) return 'MaxBonusReached';
  return hasEarned ? 'Earned' : undefined;
}

/** The one piece of news to announce. */
export function getReferralChangeType({
  referrerPlans: { defaultPlan, specialEventPlan } = {},
  refereePlan,
  preferences,
}: {
  referrerPlans?: ReferrerPlans;
  refereePlan?: RefereePlan;
  preferences?: ReferralsUiPreferences;
}): ReferralChangeType | undefined {
  const seen = preferences?.plans;
  if (!seen) return undefined;
  const refereeChange =
    refereePlan && getRefereeChange(refereePlan, seen[refereePlan.name]?.referee);
  if (refereeChange) return refereeChange;
  const change = defaultPlan && getReferrerChange(defaultPlan, seen[defaultPlan.name]?.referrer);
  if (change) return `referrer${change}`;
  const special =
    specialEventPlan && getReferrerChange(specialEventPlan, seen[specialEventPlan.name]?.referrer);
  return special && `referrerSpecialEvent${special}`;
}

/** The React Compiler keeps the value until one of the three has changed. */
export const useGetReferralChangeType = getReferralChangeType;
