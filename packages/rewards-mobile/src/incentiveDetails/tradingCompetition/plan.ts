/*
 * Reads a competition's prizes out of its plan: the tiers with what each place wins, and the total
 * of all pools. Both results start from the same list of pools and leave out those whose amount
 * can't be read. No amount is rounded here; that is left to the formatting.
 */
import type { IncentivePlan } from '@frontend/rewards-core';
import { Decimal } from 'decimal.js';

interface TrackedAsset {
  name: string;
  class?: string;
}

interface Amount<Asset> {
  amount: number;
  asset: Asset;
}

export type PrizeTierRank =
  | { type: 'single'; rank: number }
  | { type: 'range'; topRank: number; bottomRank: number }
  /** All below the ranked tiers. */
  | { type: 'remaining' };

export interface PrizeTier {
  rank: PrizeTierRank;
  poolSize: Amount<TrackedAsset>;
  /** Of one participant; nobody knows how many will share the remaining tier. */
  individualReward: Amount<TrackedAsset> | null;
}

export const isTradingCompetitionIncentive = (plan: IncentivePlan): boolean =>
  plan.trading_challenge_plan_info !== undefined;

/** The one that the competition is named after, and that volumes are counted in. */
export const getTradingCompetitionPrimaryAsset = (plan: IncentivePlan): TrackedAsset | undefined =>
  plan.trading_challenge_plan_info?.tracked_assets[0];

/**
 * A plan without competition info counts as one without pools, so the callers need no check of
 * their own.
 */
const poolsOf = (plan: IncentivePlan) => plan.trading_challenge_plan_info?.prize_pools ?? [];

/** Nothing for pools in several assets, which have no sum. */
export function getTradingCompetitionTotalPrizePool(
  plan: IncentivePlan,
): Amount<string> | undefined {
  // Returning an empty list from flatMap drops the pool, so one bad amount doesn't turn the sum
  // into NaN.
  const pools = poolsOf(plan).flatMap(({ pool_size: { direct } }) => {
    const amount = Number.parseFloat(direct.amount);
    return Number.isNaN(amount) ? [] : [{ amount, asset: direct.asset }];
  });
  const [first] = pools;
  // This also ensures that the sum below gets at least one amount, which Decimal.sum needs.
  if (!first || pools.some(({ asset }) => asset !== first.asset)) return undefined;
  // Plain addition would let binary fractions show: 0.1 + 0.2 gives 0.30000000000000004, and
  // Decimal gives 0.3.
  const amount = Decimal.sum(...pools.map((pool) => pool.amount)).toNumber();
  return { amount, asset: first.asset };
}

function toRank(topRank: number, bottomRank: number | undefined): PrizeTierRank {
  // Both a missing bottom rank and 0 mean that the tier has no lower end.
  if (!bottomRank) return { type: 'remaining' };
  return topRank === bottomRank
    ? { type: 'single', rank: topRank }
    : { type: 'range', topRank, bottomRank };
}

function countPlaces(rank: PrizeTierRank): number | undefined {
  if (rank.type === 'remaining') return undefined;
  // Both ends count: ranks 2 to 4 make 4 - 2 + 1 = 3 places.
  return rank.type === 'single' ? 1 : rank.bottomRank - rank.topRank + 1;
}

export function getTradingCompetitionPrizeTiers(plan: IncentivePlan): readonly PrizeTier[] {
  const primaryAsset = getTradingCompetitionPrimaryAsset(plan);
  if (!primaryAsset?.name) return [];
  return poolsOf(plan).flatMap(({ top_rank, bottom_rank, pool_size: { direct } }) => {
    const amount = Number(direct.amount);
    if (!Number.isFinite(amount)) return [];
    // A pool that names no asset is paid in the primary one. Another asset is known by name only
    // and so has no class.
    const isPrimary = !direct.asset || direct.asset === primaryAsset.name;
    const asset = isPrimary ? primaryAsset : { name: direct.asset };
    const rank = toRank(top_rank, bottom_rank);
    const places = countPlaces(rank);
    const individualReward = places === undefined ? null : { amount: amount / places, asset };
    return [{ rank, poolSize: { amount, asset }, individualReward }];
  });
}
