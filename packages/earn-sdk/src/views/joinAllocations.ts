import type { EarnAllocation, EarnStrategy } from '@frontend/zweb-internal-handlers';
import {
  createAllocationItem,
  type EarnAllocationItem,
  hasActiveAllocation,
  hasMatchingLockType,
} from '../model/predicates';
import { type EarnLockType, type EarnStrategyWithAllocation, RewardTypes } from '../model/records';

export const findAllocation = (
  allocations: readonly EarnAllocation[] | undefined,
  strategyId: string,
) => allocations?.find(({ strategy_id }) => strategy_id === strategyId);

export const joinAllocations = (
  strategies: readonly EarnStrategy[] = [],
  allocations: readonly EarnAllocation[] = [],
): EarnStrategyWithAllocation[] =>
  strategies.map((strategy) => ({
    ...strategy,
    allocation: findAllocation(allocations, strategy.id),
  }));

export interface AssetAllocations {
  asset: string;
  allocations: EarnAllocationItem[];
}

export type ByYieldSource<Entry> = Partial<Record<RewardTypes, Entry[]>>;

export function groupByYieldSource(
  strategies: readonly EarnStrategyWithAllocation[],
  lockTypes?: readonly EarnLockType[],
): ByYieldSource<EarnStrategyWithAllocation> {
  const groups: ByYieldSource<EarnStrategyWithAllocation> = {};
  for (const strategy of strategies) {
    const { allocation, yield_source } = strategy;
    if (!allocation || !hasActiveAllocation(allocation)) continue;
    if (!hasMatchingLockType(strategy, lockTypes)) continue;
    groups[yield_source.type] = [...(groups[yield_source.type] ?? []), strategy];
  }
  return groups;
}

/** Each asset once, in order of its first strategy; without those that have no allocation. */
export function groupByAsset(strategies: readonly EarnStrategyWithAllocation[]) {
  const groups = new Map<string, AssetAllocations>();
  for (const strategy of strategies) {
    const { asset, allocation } = strategy;
    if (!allocation) continue;
    const group = groups.get(asset) ?? { asset, allocations: [] };
    group.allocations.push(createAllocationItem(strategy, allocation));
    groups.set(asset, group);
  }
  return groups;
}

/** The four known yield sources are there even when nothing comes from them. */
export function groupByYieldSourceAndAsset(
  byYieldSource: ByYieldSource<EarnStrategyWithAllocation>,
): Record<RewardTypes, AssetAllocations[]> {
  const groups = Object.fromEntries(
    [...Object.values(RewardTypes), ...Object.keys(byYieldSource)].map((type) => [type, []]),
  ) as unknown as Record<RewardTypes, AssetAllocations[]>;
  for (const [type, strategies = []] of Object.entries(byYieldSource)) {
    groups[type as RewardTypes] = [...groupByAsset(strategies).values()];
  }
  return groups;
}
