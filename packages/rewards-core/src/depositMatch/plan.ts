/*
 * Reads the basic facts of a deposit match from its plan: whether it is one, its channel, the
 * minimum deposit and its dates. Missing plan info leads to defaults or undefined, not to an
 * error. The default minimum depends on the channel, so a change to how the channel is chosen also
 * moves the minimum.
 */
import type { IncentivePlan } from '@frontend/zweb-internal-handlers';
import { getIncentiveExpiryDate } from '../incentives/expiry';

/** "acat" for stocks that are moved in from another broker, "funding" for cash and crypto. */
export type DepositMatchChannelType = 'acat' | 'funding';

/**
 * The case is ignored here, whereas `LEGACY_PLANS` below needs the exact name.
 */
export const isDepositMatchIncentive = (plan: Pick<IncentivePlan, 'name'> | undefined): boolean =>
  plan?.name.toLowerCase().startsWith('deposit-match') ?? false;

const LEGACY_PLANS = ['deposit-match-10-25', 'deposit-match-test-plan'];

/** The first matches had other rules, and keep their own screen. */
export const isLegacyDepositMatchType = (
  { name }: Pick<IncentivePlan, 'name'>,
  { depositMatchEnabled }: { depositMatchEnabled: boolean },
): boolean => depositMatchEnabled && LEGACY_PLANS.includes(name);

/**
 * "acat" wins where both channels are listed; a plan without channels counts as funding.
 */
export const getDepositMatchChannelType = (plan: IncentivePlan): DepositMatchChannelType =>
  plan.deposit_match_plan_info?.eligible_channels?.includes('acat') ? 'acat' : 'funding';

const DEFAULT_MINIMUMS = { acat: 5000, funding: 1 };

/** In US dollars. */
export function getDepositMatchMinimumDepositAmount(plan: IncentivePlan): number {
  // A missing minimum becomes NaN here and, like 0 or a negative one, gives way to the channel's
  // default.
  const minimum = Number(plan.deposit_match_plan_info?.min_ned_for_payout_usd);
  const isGiven = Number.isFinite(minimum) && minimum > 0;
  return isGiven ? minimum : DEFAULT_MINIMUMS[getDepositMatchChannelType(plan)];
}

/** ISO 8601. */
export const getDepositMatchExpirationDate = (plan: IncentivePlan | undefined, now: number) =>
  plan && getIncentiveExpiryDate(plan, now);

export interface DepositMatchDates {
  promotionExpiresAt: Date | undefined;
  rewardHoldEndsAt: Date | undefined;
  gracePeriodEndsAt: Date | undefined;
}

/** 0 means that there is no such date. */
const fromUnixSeconds = (seconds: number | undefined) =>
  seconds ? new Date(seconds * 1000) : undefined;

export function getDepositMatchDates(
  { incentiveDetails: plan }: { incentiveDetails: IncentivePlan },
  now: number,
): DepositMatchDates {
  // Only a missing expiry gives undefined below; a text that can't be parsed gives an invalid
  // `Date`, whose time is NaN.
  const expiry = getDepositMatchExpirationDate(plan, now);
  return {
    promotionExpiresAt: expiry ? new Date(expiry) : undefined,
    rewardHoldEndsAt: fromUnixSeconds(plan.deposit_match_plan_info?.reward_hold_ends_at),
    gracePeriodEndsAt: fromUnixSeconds(plan.deposit_match?.grace_period_ends_at),
  };
}
