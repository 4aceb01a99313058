import {
  type AutoEarnSources,
  type listAllocations,
  selectResult,
} from '@frontend/zweb-internal-handlers';
import { useCallback } from 'react';
import { isAutoEarnEnabledForAllocation, isAutoEarnStrategy } from '../model/predicates';
import { type EarnAllocation, type EarnStrategy, RewardTypes } from '../model/records';
import type { AnswerOf } from '../queries/types';
import { ALLOCATIONS_STALE_MS, useListAllocations } from '../queries/useListAllocations';
import { useListStrategies } from '../queries/useListStrategies';
import { useAutoEarnEligibility } from './autoEarnSettings';
import { findAllocation } from './joinAllocations';
import { type StrategiesArgs, useAutoEarnStrategies } from './useEarnStrategies';

/**
 * - `earning`: what is held of the asset earns by itself.
 * - `possible`: it would, once the customer turns Auto Earn on for it.
 * - `none`: nothing that is offered to the customer pays on it.
 */
export type AssetAutoEarn = 'earning' | 'possible' | 'none';

/** A vault's yield has no switch. */
const SWITCHED: readonly RewardTypes[] = [
  RewardTypes.Staking,
  RewardTypes.OptInRewards,
  RewardTypes.BaseRewards,
];

/**
 * Whether an asset earns by itself for this customer; nothing while that isn't known. Auto Earn has
 * one switch for each source, so that some assets can earn while others don't.
 */
export function getAssetAutoEarn(
  strategies: readonly EarnStrategy[] | undefined,
  sources: AutoEarnSources | undefined,
  asset: string | undefined,
): AssetAutoEarn | undefined {
  if (!strategies || !sources) return undefined;
  const strategy = strategies.find((each) => isAutoEarnStrategy(each) && each.asset === asset);
  const source = strategy?.yield_source.type;
  const isOn = source && SWITCHED.includes(source) ? sources[source] : undefined;
  if (isOn === undefined) return 'none';
  return isOn ? 'earning' : 'possible';
}

/** Answers `getAssetAutoEarn` for any asset: every text that says that something earns asks it. */
export function useAssetAutoEarn({ enabled = true } = {}) {
  const strategies = useListStrategies({}, { enabled }).data?.items;
  const sources = useAutoEarnEligibility({ enabled }).query.data;
  return useCallback(
    (asset: string | undefined) => getAssetAutoEarn(strategies, sources, asset),
    [strategies, sources],
  );
}

/** By asset, the strategy by which its balance can earn by itself. */
export function useAutoEarnAssets({ enabled = true } = {}) {
  const { strategies, isLoading } = useAutoEarnStrategies({ enabled });
  return { assets: new Map(strategies.map((strategy) => [strategy.asset, strategy])), isLoading };
}

export function selectAutoEarnAllocations(answer: AnswerOf<typeof listAllocations>) {
  const { total_rewarded_usd_by_lock_type, auto_allocate, items, converted_asset } =
    selectResult(answer);
  return {
    total_rewarded_usd_by_lock_type,
    auto_allocate,
    items: items.filter(isAutoEarnEnabledForAllocation),
    converted_asset,
  };
}

export const useAutoEarnAllocations = ({
  enabled,
  notifyOnChangeProps = 'all',
  staleTime = ALLOCATIONS_STALE_MS,
}: Omit<StrategiesArgs, 'applyNewPreferredAssetName'> & { staleTime?: number } = {}) =>
  useListAllocations(undefined, {
    enabled,
    notifyOnChangeProps,
    staleTime,
    select: selectAutoEarnAllocations,
  });

export interface AutoEarnStrategyWithAllocation {
  strategy: EarnStrategy;
  allocation: EarnAllocation;
}

export function useAutoEarnStrategiesWithAllocation() {
  const allocations = useListAllocations();
  const strategies = useAutoEarnStrategies();
  const items = strategies.strategies.flatMap((strategy): AutoEarnStrategyWithAllocation[] => {
    const allocation = findAllocation(allocations.data?.items, strategy.id);
    return allocation ? [{ strategy, allocation }] : [];
  });
  return {
    data: { items },
    isLoading: allocations.isLoading || strategies.isLoading,
    error: allocations.error ?? strategies.error,
    mutate: async () => {
      await Promise.all([allocations.refetch(), strategies.refetch()]);
    },
  };
}

export function useAutoEarnSingleAssetDetails(asset: string | undefined, enabled = true) {
  const { strategies, ...query } = useAutoEarnStrategies({ enabled });
  const autoEarn = useAssetAutoEarn({ enabled })(asset);
  const assetDetails = strategies.find((strategy) => strategy.asset === asset);
  return {
    ...query,
    assetDetails,
    rewardType: assetDetails?.yield_source.type,
    autoEarn,
    isAutoEarnActive: autoEarn === 'earning',
  };
}
