import { type EarnStrategyWithAllocation, isRestakingStrategy } from '@frontend/earn-sdk';
import { Decimal } from 'decimal.js';
import { getHighestRate } from '../../../markets/earnRates';
import type { AllocatableAsset } from './allocatableAssets';

export interface EarnOpportunity extends AllocatableAsset {
  /** In per cent. */
  highestRate: number;
  /** In the display currency. */
  yearlyReward: number;
}

const MAX_OPPORTUNITIES = 5;

/** Less than a cent a year is no opportunity. */
const MIN_YEARLY_REWARD = 0.01;

/** What one strategy would bring on as much of the idle balance as it takes. */
function toOpportunity(
  item: AllocatableAsset,
  strategy: EarnStrategyWithAllocation,
  preferApy: boolean,
): EarnOpportunity | undefined {
  // To stake again, an amount has to be staked already.
  if (isRestakingStrategy(strategy)) return undefined;
  const held = strategy.allocation?.amount_allocated.total.native ?? 0;
  const room = strategy.user_cap ? Decimal.sub(strategy.user_cap, held) : Infinity;
  const amount = Decimal.min(item.availableBalance, room);
  if (amount.lte(0) || amount.lt(strategy.user_min ?? 0)) return undefined;
  const highestRate = getHighestRate([strategy], preferApy);
  const worth = amount.div(item.availableBalance).mul(item.quoteAvailableBalance);
  return {
    ...item,
    availableBalance: amount.toNumber(),
    quoteAvailableBalance: worth.toNumber(),
    highestRate,
    yearlyReward: worth.mul(highestRate).div(100).toNumber(),
  };
}

const byReward = (one: EarnOpportunity, other: EarnOpportunity) =>
  other.yearlyReward - one.yearlyReward;

/** Where the customer's idle holdings would earn the most. */
export const constructEarnOpportunities = (
  assets: readonly AllocatableAsset[],
  preferApy: boolean,
): EarnOpportunity[] =>
  assets
    .flatMap((item) =>
      item.strategies
        .flatMap((strategy) => toOpportunity(item, strategy, preferApy) ?? [])
        .toSorted(byReward)
        .slice(0, 1),
    )
    .filter(({ yearlyReward }) => yearlyReward >= MIN_YEARLY_REWARD)
    .toSorted(byReward)
    .slice(0, MAX_OPPORTUNITIES);
