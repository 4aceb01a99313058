import type { IncentivePlan } from '@frontend/zweb-internal-handlers';
import { hasPassed } from '../incentives/time';
import {
  type DepositMatchChannelType,
  type DepositMatchDates,
  getDepositMatchChannelType,
  getDepositMatchDates,
  getDepositMatchExpirationDate,
  getDepositMatchMinimumDepositAmount,
  isDepositMatchIncentive,
} from './plan';

const isSuspendedStatus = (status: string | undefined): boolean =>
  status === 'suspended' || status === 'disabled';

/** The customer's net deposits in US dollars. */
export const getRunningNetDeposits = ({ deposit_match }: IncentivePlan): number =>
  Number(deposit_match?.running_net_deposits?.amount ?? 0);

interface StatesInput {
  incentiveDetails: IncentivePlan;
  dates?: DepositMatchDates;
}

export interface DepositMatchStates {
  acatsTransferStocksPending: boolean;
  isExpired: boolean;
  isSuspended: boolean;
  isEnrolled: boolean;
  /** The minimum for a payout is reached. */
  isDepositCompleted: boolean;
  /** No further deposit is matched. */
  isBoostCompleted: boolean;
  isRewardCompleted: boolean;
  isGracePeriod: boolean;
}

export function getDepositMatchStates(
  { incentiveDetails: plan, dates: given }: StatesInput,
  now: number,
): DepositMatchStates {
  const dates = given ?? getDepositMatchDates({ incentiveDetails: plan }, now);
  const { instance, deposit_match: match } = plan;
  const rewardStatus = instance?.reward_status;
  const deposits = getRunningNetDeposits(plan);
  // Without a cap, this is no number and no deposit reaches it.
  const cap = Number(plan.deposit_match_plan_info?.individual_deposit_cap_usd);
  const isExpired = hasPassed(dates.promotionExpiresAt, now);
  return {
    acatsTransferStocksPending:
      getDepositMatchChannelType(plan) === 'acat' &&
      (match?.acat_transfer_info?.pending_transfer_count ?? 0) > 0,
    isExpired,
    isSuspended: isSuspendedStatus(rewardStatus),
    isEnrolled: match !== undefined,
    isDepositCompleted:
      rewardStatus === 'initial_conditions_met' &&
      deposits >= getDepositMatchMinimumDepositAmount(plan),
    isBoostCompleted: isExpired || deposits >= cap,
    isRewardCompleted: rewardStatus === 'granted',
    isGracePeriod: Number(dates.gracePeriodEndsAt) > now,
  };
}

export type DepositMatchStatus =
  | 'ineligible'
  /** Paid, and taken back. */
  | 'clawedBack'
  /** Paid, and no longer held. */
  | 'rewardCompleted'
  /** Paid, and still held. */
  | 'rewardActive'
  | 'pendingPayout'
  /** The most that is matched for one customer is reached. */
  | 'waitingForPromotionEnd'
  | 'qualifiedForBonus'
  | 'enrolled'
  | 'notEnrolled';

export function getDepositMatchStatus(
  { incentiveDetails: plan, ...given }: StatesInput & { states?: DepositMatchStates },
  now: number,
): DepositMatchStatus {
  const { dates = getDepositMatchDates({ incentiveDetails: plan }, now) } = given;
  const { states = getDepositMatchStates({ incentiveDetails: plan, dates }, now) } = given;
  if (states.isSuspended) return 'ineligible';
  if (states.isRewardCompleted) {
    if (plan.deposit_match?.reward_status === 'clawed_back') return 'clawedBack';
    return hasPassed(dates.rewardHoldEndsAt, now) ? 'rewardCompleted' : 'rewardActive';
  }
  // This holds for customers without an enrolment, too.
  if (states.isExpired) return 'pendingPayout';
  if (states.isBoostCompleted) return 'waitingForPromotionEnd';
  if (states.isDepositCompleted) return 'qualifiedForBonus';
  return states.isEnrolled ? 'enrolled' : 'notEnrolled';
}

const OPEN: readonly DepositMatchStatus[] = ['notEnrolled', 'enrolled', 'qualifiedForBonus'];

/** It still counts what this customer brings in that way, once they have joined it. */
export const isOpenDepositMatch = (
  plan: IncentivePlan,
  channel: DepositMatchChannelType,
  now: number,
): boolean =>
  isDepositMatchIncentive(plan) &&
  getDepositMatchChannelType(plan) === channel &&
  OPEN.includes(getDepositMatchStatus({ incentiveDetails: plan }, now));

/** Once a promotion has ended, nothing is on its way to those who never deposited enough. */
export function getShownDepositMatchStatus(
  input: StatesInput & { states?: DepositMatchStates },
  now: number,
): DepositMatchStatus {
  const { incentiveDetails: plan } = input;
  const status = getDepositMatchStatus(input, now);
  const isDue = getRunningNetDeposits(plan) >= getDepositMatchMinimumDepositAmount(plan);
  if (status !== 'pendingPayout' || isDue) return status;
  return plan.deposit_match ? 'enrolled' : 'notEnrolled';
}

/** Of the plans that `isLegacyDepositMatchType` knows. */
export type DepositMatchIncentiveStatus =
  | 'notEnrolled'
  | 'expired'
  | 'ineligible'
  | 'pendingPayout'
  | 'completed'
  | 'qualifiedForBonus'
  | 'enrolled';

export function getDepositMatchIncentiveStatus(
  plan: IncentivePlan,
  now: number,
): DepositMatchIncentiveStatus {
  const { instance, deposit_match: match } = plan;
  const expiry = getDepositMatchExpirationDate(plan, now);
  const isOver = hasPassed(expiry, now);
  // An end that can't be read counts as over.
  if (!instance) return !expiry || now <= Date.parse(expiry) ? 'notEnrolled' : 'expired';
  if (isSuspendedStatus(instance.reward_status)) return 'ineligible';
  const isGranted = instance.reward_status === 'granted';
  const hasPayout = Boolean(match?.reward_payout?.amount);
  const isClosed = isOver || match?.plan_completed === true;
  if (isGranted && isClosed && !hasPayout) return 'pendingPayout';
  if ((isGranted && match?.plan_completed) || hasPayout) return 'completed';
  if (instance.completed && getRunningNetDeposits(plan) > 0) return 'qualifiedForBonus';
  return instance.expired || isClosed ? 'expired' : 'enrolled';
}

/** The reward was granted and taken back. A suspended enrolment counts as ineligible instead. */
export const isDepositMatchClawedBack = ({ instance, deposit_match }: IncentivePlan): boolean =>
  instance?.reward_status === 'granted' && deposit_match?.reward_status === 'clawed_back';
