import { type listAllocations, selectResult } from '@frontend/zweb-internal-handlers';
import { isAutoEarnEnabledForAllocation } from '../model/predicates';
import type { EarnAllocation, EarnStrategy, RewardTypes } from '../model/records';
import type { AnswerOf } from '../queries/types';
import { ALLOCATIONS_STALE_MS, useListAllocations } from '../queries/useListAllocations';
import { useAutoEarnMetadata } from './autoEarnSettings';
import { findAllocation } from './joinAllocations';
import { type StrategiesArgs, useAutoEarnStrategies } from './useEarnStrategies';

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
  const metadata = useAutoEarnMetadata({ enabled });
  const assetDetails = strategies.find((strategy) => strategy.asset === asset);
  const rewardType = assetDetails?.yield_source.type;
  const active: Partial<Record<RewardTypes, boolean>> = {
    staking: metadata.isStakingAutoEarnActive,
    base_rewards: metadata.isBaseRewardsAutoEarnActive,
    opt_in_rewards: metadata.isOptInRewardsAutoEarnActive,
  };
  return {
    ...query,
    assetDetails,
    rewardType,
    isAutoEarnActive: rewardType !== undefined && active[rewardType] === true,
  };
}
