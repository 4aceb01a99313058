import type { DepositMatchPlan, IncentivePlan } from '@frontend/zweb-internal-handlers';
import { addMonths } from 'date-fns/addMonths';

/** What deposit matches count in. */
export const BASE_PLAN_ASSET = 'USD';

export interface DepositMatchDepositCondition {
  amount: number;
  asset: string;
}

const findDepositTerms = (plan: IncentivePlan | undefined) => {
  for (const condition of plan?.conditions ?? []) {
    if (typeof condition === 'object' && condition.asset_deposit) return condition.asset_deposit;
  }
  return undefined;
};

export function getDepositMatchIncentiveDepositCondition(
  plan: IncentivePlan | undefined,
): DepositMatchDepositCondition | undefined {
  const terms = findDepositTerms(plan);
  return terms && { amount: Number(terms.asset_amount.amount), asset: terms.asset_amount.asset };
}

const NO_METHODS: readonly string[] = [];

/** The names of the funding methods whose deposits count; none where all do. */
export const getQualifyingFundingMethods = (plan: IncentivePlan | undefined): readonly string[] =>
  findDepositTerms(plan)?.accepted_method_names ?? NO_METHODS;

/** A year later; 29 February gives 28 February. */
export const getDepositMatchIncentiveVestDate = (date: Date | string | undefined) =>
  date ? addMonths(new Date(date), 12) : undefined;

const DEFAULT_PERCENTAGE = 0.01;

/** The part of the deposits that is paid, as a fraction. */
export const getDepositMatchPercentage = (plan: IncentivePlan | undefined): number =>
  Number(plan?.deposit_match_plan_info?.payout_percentage) || DEFAULT_PERCENTAGE;

export interface DepositMatchDeficit {
  planName: string;
  deficitAmountUSD: number;
}

/** The running matches that a withdrawal would harm, and by how much it is too large. */
export function calculateDepositMatchDeficits(
  entries: readonly DepositMatchPlan[] | undefined,
  withdrawalAmountUSD: number | undefined,
): DepositMatchDeficit[] {
  if (!entries || !withdrawalAmountUSD || !(withdrawalAmountUSD > 0)) return [];
  return entries.flatMap(({ plan_name, reward_status, withdrawal_headroom }) => {
    const headroom = withdrawal_headroom?.amount;
    if (reward_status !== 'active' || !headroom) return [];
    // Nothing for a headroom that is no number.
    return withdrawalAmountUSD > Number(headroom)
      ? [{ planName: plan_name, deficitAmountUSD: withdrawalAmountUSD - Number(headroom) }]
      : [];
  });
}
