/*
 * Sorts strategies by what the user can do with them, and reads from those groups one rate per
 * asset. `groupStrategies` must run first, on strategies that already carry their allocation,
 * because `getRatesByAsset` relies on the groups alone to tell earning from open.
 */
import {
  type EarnStrategyGroupKind,
  type EarnStrategyWithAllocation,
  isEarning,
  isRestakingStrategy,
  EARN_STRATEGY_GROUP_KIND as Kind,
} from '@frontend/earn-sdk';
import { getBestPromotion, getStrategyMaxApyRange, type RateDisplayRange } from './strategyRange';

type StrategyGroups = Record<EarnStrategyGroupKind, EarnStrategyWithAllocation[]>;

/**
 * Builds new arrays on each call, as `groupStrategies` pushes into them.
 */
export const createEmptyGroups = (): StrategyGroups => ({
  [Kind.NOW_EARNING]: [],
  [Kind.PREVIOUSLY_EARNING]: [],
  [Kind.AVAILABLE_TO_EARN]: [],
  [Kind.BUY_TO_EARN]: [],
  [Kind.HAS_PROMOTIONS]: [],
});

function kindOf(strategy: EarnStrategyWithAllocation, isHeld: (asset: string) => boolean) {
  // Comes first, so that a strategy which takes no more money still counts while it earns.
  if (strategy.allocation && isEarning(strategy.allocation)) return Kind.NOW_EARNING;
  // A closed strategy is kept only if it has paid out something; otherwise it belongs to no group.
  if (!strategy.can_allocate)
    return Number(strategy.allocation?.total_rewarded?.native ?? 0) > 0
      ? Kind.PREVIOUSLY_EARNING
      : undefined;
  // Only what is staked already can be staked again, and then that tells the rate.
  if (isRestakingStrategy(strategy)) return undefined;
  // A promotion outranks holding the asset, so a promoted strategy is not found among the
  // available ones.
  if (getBestPromotion(strategy.promotions)) return Kind.HAS_PROMOTIONS;
  return isHeld(strategy.asset) ? Kind.AVAILABLE_TO_EARN : Kind.BUY_TO_EARN;
}

export function groupStrategies(
  strategies: readonly EarnStrategyWithAllocation[],
  isHeld: (asset: string) => boolean = () => false,
): StrategyGroups {
  const groups = createEmptyGroups();
  for (const strategy of strategies) {
    const kind = kindOf(strategy, isHeld);
    // Strategies without a kind are dropped, so the groups may hold fewer than came in.
    if (kind) groups[kind].push(strategy);
  }
  return groups;
}

const OPEN_KINDS = [Kind.HAS_PROMOTIONS, Kind.AVAILABLE_TO_EARN, Kind.BUY_TO_EARN] as const;

/** With the strategy that pays it. */
export type AssetRate = RateDisplayRange & { strategy: EarnStrategyWithAllocation };

/** What each asset earns, or else the best that it could. */
export function getRatesByAsset(
  groups: StrategyGroups,
  preferApy: boolean,
): ReadonlyMap<string, AssetRate> {
  const rates = new Map<string, AssetRate>();
  // What is earning goes first and the open kinds are pooled after it. An asset that earns 5 keeps
  // 5 though 9 is open.
  for (const strategies of [groups[Kind.NOW_EARNING], OPEN_KINDS.flatMap((kind) => groups[kind])]) {
    const best = new Map<string, AssetRate>();
    for (const strategy of strategies) {
      const range = getStrategyMaxApyRange(strategy, preferApy);
      // Starting from 0 keeps out strategies without a rate, so an asset earning at an unknown
      // rate falls through to the open ones. Of equal rates the first stays.
      if (range.high > (best.get(strategy.asset)?.high ?? 0)) {
        best.set(strategy.asset, { ...range, strategy });
      }
    }
    for (const [asset, range] of best) if (!rates.has(asset)) rates.set(asset, range);
  }
  return rates;
}
