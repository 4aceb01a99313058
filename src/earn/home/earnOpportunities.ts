import { Decimal } from 'decimal.js';
import type { AllocatableAsset } from './allocatableAssets';

export interface EarnOpportunity extends AllocatableAsset {
  /** In the display currency, at the best rate. */
  yearlyReward: number;
}

const MAX_OPPORTUNITIES = 5;

/** Less than a cent a year is no opportunity. */
const MIN_YEARLY_REWARD = 0.01;

/** Where the customer's idle holdings would earn the most. */
export const constructEarnOpportunities = (assets: readonly AllocatableAsset[]) =>
  assets
    .map(
      (item): EarnOpportunity => ({
        ...item,
        yearlyReward: Decimal.mul(item.quoteAvailableBalance, item.highestRate).div(100).toNumber(),
      }),
    )
    .filter(({ yearlyReward }) => yearlyReward >= MIN_YEARLY_REWARD)
    .sort((one, other) => other.yearlyReward - one.yearlyReward)
    .slice(0, MAX_OPPORTUNITIES);
