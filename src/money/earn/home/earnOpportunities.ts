import { type EarnStrategyWithAllocation, isRestakingStrategy } from '@frontend/earn-sdk';
import { getYearlyRate } from '../../../markets/earnRates';
import { getAllocatableAmount } from '../openStrategies';
import type { AllocatableAsset } from './allocatableAssets';

export interface EarnOpportunity extends AllocatableAsset {
  /** In per cent, over a year. */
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
  now: number,
): EarnOpportunity | undefined {
  // To stake again, an amount has to be staked already.
  if (isRestakingStrategy(strategy)) return undefined;
  const amount = getAllocatableAmount(strategy, item.strategies, item.availableBalance);
  if (amount.lte(0) || amount.lt(strategy.user_min ?? 0)) return undefined;
  const highestRate = getYearlyRate(strategy, preferApy, now);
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
  now: number,
): EarnOpportunity[] =>
  assets
    .flatMap((item) =>
      item.strategies
        .flatMap((strategy) => toOpportunity(item, strategy, preferApy, now) ?? [])
        .toSorted(byReward)
        .slice(0, 1),
    )
    .filter(({ yearlyReward }) => yearlyReward >= MIN_YEARLY_REWARD)
    .toSorted(byReward)
    .slice(0, MAX_OPPORTUNITIES);
