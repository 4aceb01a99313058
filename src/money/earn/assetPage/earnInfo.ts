/*
 * Works out what can be said about earning on one asset: which strategies count, which allocations
 * belong to them, and whether more can be put in or taken out. The hook useAssetDataEarnInfo
 * gathers the queries' data and leaves the decisions to getEarnInfo, which needs no React and
 * takes undefined for data that has not arrived.
 */
import {
  type EarnStrategyWithAllocation,
  getMaximumDeallocationAmount,
  isAutoEarnStrategy,
  isBondedStrategy,
  isHybridStrategy,
  isOptInRewardsStrategy,
  useGetSingleAssetAllocations,
  useGetSingleAssetStrategies,
} from '@frontend/earn-sdk';
import type { EarnAllocation, EarnStrategy } from '@frontend/zweb-internal-handlers';
import { useMemo } from 'react';
import { usePortfolioAssetDetail } from '../../../markets/markets';

interface EarnFacts {
  strategies?: readonly EarnStrategy[];
  allocations?: readonly EarnAllocation[];
  /**
   * A decimal in text form, turned into a number only to see whether it is above zero.
   */
  available?: string;
  includeUnavailableStrategies?: boolean;
  /** Also fixed terms and whatever else is allocated by hand, beside staking and vaults. */
  includeOtherKinds?: boolean;
}

/** The allocations of which something can be taken back. */
export const getReleasable = (
  allocations: readonly EarnAllocation[],
  strategies: readonly EarnStrategy[],
) =>
  allocations.filter(
    (allocation) =>
      getMaximumDeallocationAmount(allocation) > 0 &&
      strategies.some(({ id, can_deallocate }) => id === allocation.strategy_id && can_deallocate),
  );

/** Of the strategies that lock what they are given; the others earn by themselves. */
export function getEarnInfo(facts: EarnFacts) {
  // Two filters in turn: first the kind of strategy, then whether it takes new money, unless the
  // caller wants closed ones as well.
  const strategies = (facts.strategies ?? [])
    .filter((strategy) =>
      facts.includeOtherKinds
        ? !isAutoEarnStrategy(strategy)
        : isBondedStrategy(strategy) || isHybridStrategy(strategy),
    )
    .filter(({ can_allocate }) => facts.includeUnavailableStrategies || can_allocate);
  const strategyOf = ({ strategy_id }: EarnAllocation) =>
    strategies.find(({ id }) => id === strategy_id);
  // Looks only among the strategies that passed the filters, so an allocation in a closed strategy
  // is dropped by default, and canDeallocate does not count it either.
  const allocations = (facts.allocations ?? []).filter(strategyOf);
  // An available '0.5' with one strategy gives canAllocate true; with no strategy, or with
  // available still undefined and so read as 0, it is false.
  return {
    strategies,
    allocations,
    canAllocate: strategies.length > 0 && Number(facts.available ?? 0) > 0,
    canDeallocate: getReleasable(allocations, strategies).length > 0,
  };
}

export function useAssetDataEarnInfo({
  asset,
  includeUnavailableStrategies = false,
  includeOtherKinds = false,
}: Pick<EarnFacts, 'includeUnavailableStrategies' | 'includeOtherKinds'> & { asset: string }) {
  const strategies = useGetSingleAssetStrategies({ asset }).data;
  const allocations = useGetSingleAssetAllocations({ asset }).data;
  const available = usePortfolioAssetDetail({ asset, assetClass: 'currency' }).data?.avail_trade;
  // The dependencies are the single values, because the argument object is new on each call. While
  // they stay the same, callers get the same result object.
  return useMemo(
    () =>
      getEarnInfo({
        strategies,
        allocations,
        available,
        includeUnavailableStrategies,
        includeOtherKinds,
      }),
    [strategies, allocations, available, includeUnavailableStrategies, includeOtherKinds],
  );
}

/**
 * Runs no hook of its own. An empty list, or strategies without an allocation, gives false.
 */
export const useStrategiesHaveUtilized = ({
  strategiesWithAllocations,
}: {
  strategiesWithAllocations: readonly EarnStrategyWithAllocation[];
}) => ({
  isUtilized: strategiesWithAllocations.some(
    (strategy) => isOptInRewardsStrategy(strategy) && strategy.allocation?.is_utilized,
  ),
});
