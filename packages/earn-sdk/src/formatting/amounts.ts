/*
 * Calculates projected allocations and orders strategies for display. The getters turn the amounts
 * into numbers, with 0 for a missing one, and the comparers build on them, so a strategy without
 * an allocation sorts as if it held nothing. The comparers suit Array.sort directly.
 */
import { Decimal } from 'decimal.js';
import type { EarnStrategyWithAllocation } from '../model/records';

/** Adds a part of what is not allocated yet: 50 % of the rest to 40 % gives 70. */
export const getProjectedAllocationPercent = (current: number, added: number): number =>
  Decimal.min(100, Decimal.div(added, 100).mul(Decimal.sub(100, current)).plus(current)).toNumber();

/**
 * Added as decimals, so that 0.1 and 0.2 give 0.3 and not 0.30000000000000004.
 */
export const getProjectedTotalAllocated = (current: number, added: number): number =>
  Decimal.add(current, added).toNumber();

type Allocated = Pick<EarnStrategyWithAllocation, 'allocation'>;
type Rated = Pick<EarnStrategyWithAllocation, 'apr_estimate'>;

export const getAllocationAmounts = ({ allocation }: Allocated) => ({
  converted: Number(allocation?.amount_allocated.total.converted ?? 0),
  native: Number(allocation?.amount_allocated.total.native ?? 0),
});

export const getLifetimeRewards = ({ allocation }: Allocated) => ({
  converted: Number(allocation?.total_rewarded_usd?.converted ?? 0),
  native: Number(allocation?.total_rewarded?.native ?? 0),
});

/**
 * Only the upper end counts: a rate of 2 to 6 sorts before one of 4 to 5.
 */
const aprOf = ({ apr_estimate }: Rated) => Number(apr_estimate?.high ?? 0);

// All sort from highest to lowest.
export const compareAPR = (one: Rated, other: Rated) => aprOf(other) - aprOf(one);

/**
 * Equal balances give 0, which is falsy, so the rate decides: of two strategies with 100 each, the
 * one at 5 comes before the one at 3.
 */
export const compareEarningBalance = (one: Allocated & Rated, other: Allocated & Rated) =>
  getAllocationAmounts(other).converted - getAllocationAmounts(one).converted ||
  compareAPR(one, other);

export const compareLifetimeRewards = (one: Allocated & Rated, other: Allocated & Rated) =>
  getLifetimeRewards(other).converted - getLifetimeRewards(one).converted || compareAPR(one, other);

interface WithBalance {
  quoteAvailableBalance: number;
}

export const compareAvailableBalance = (one: WithBalance, other: WithBalance) =>
  other.quoteAvailableBalance - one.quoteAvailableBalance;
