import {
  findCurrentTier,
  getDepositMatchPercentage,
  getDepositMatchTierTable,
  getMaxRewardPercentage,
  getRunningNetDeposits,
  type IncentivePlan,
} from '@frontend/rewards-core';
import { Decimal } from 'decimal.js';

interface RewardDetailsInput {
  incentiveDetails: IncentivePlan;
  convertFromBaseAsset: (amount: number) => number;
  /** Of an amount that is converted already. */
  format: (amount: number) => string;
}

/** The same in every tier. */
const MEMBERSHIP_BOOST = Decimal.sub(
  getMaxRewardPercentage(true),
  getMaxRewardPercentage(false),
).toNumber();

/** What the screen shows of the offer's arithmetic. Rates are fractions: 0.01 is 1 %. */
export function getDepositMatchRewardDetails({
  incentiveDetails: plan,
  convertFromBaseAsset,
  format,
}: RewardDetailsInput) {
  const { deposit_match: match, deposit_match_plan_info: info } = plan;
  const deposits = getRunningNetDeposits(plan) || 0;
  const depositLimitMaximumBase = Number(info?.individual_deposit_cap_usd) || undefined;
  const percentage = getDepositMatchPercentage(plan);
  const communityRunningNetDepositsAmount = Number(
    match?.community_running_net_deposits?.amount ?? 0,
  );
  const tier = match
    ? findCurrentTier(getDepositMatchTierTable(false), communityRunningNetDepositsAmount)
    : undefined;
  const flatRatePercentage = tier?.rewardPercentage ?? percentage;
  const payout = Number(match?.reward_payout?.amount);
  const isUserRewarded = payout > 0;
  const matched = Decimal.min(deposits, depositLimitMaximumBase ?? Infinity);
  return {
    userRunningDepositAmountNumber: convertFromBaseAsset(deposits),
    userRunningDepositAmount: format(convertFromBaseAsset(deposits)),
    matchedAmount: format(convertFromBaseAsset(matched.toNumber())),
    isUserRewarded,
    /** What was paid, or else what would be for the deposits until now. */
    rewardPayoutAmount: format(
      convertFromBaseAsset(isUserRewarded ? payout : matched.mul(percentage).toNumber()),
    ),
    percentage,
    /** The part that everybody gets. */
    flatRatePercentage,
    vorlanPlusBoostPercentage: MEMBERSHIP_BOOST,
    /** The customer takes part at the members' rate. */
    isSubscriptionActive: percentage > flatRatePercentage,
    /** The most that is matched for one customer, in US dollars. */
    depositLimitMaximumBase,
    communityRunningNetDepositsAmount,
  };
}

export type DepositMatchRewardDetails = ReturnType<typeof getDepositMatchRewardDetails>;
