/*
 * Finds the hybrid vaults that are closed to new money while the customer's holding can still
 * leave them. The hook loads the strategies and allocations of one asset and passes both lists to
 * getUnavailableAllocations, which joins them by strategy id and keeps no state of its own.
 */
import type { EarnAllocation, EarnStrategy } from '@frontend/zweb-internal-handlers';
import { hasActiveAllocation, isHybridStrategy } from '../model/predicates';
import { useGetSingleAssetAllocations } from '../queries/singleAsset/allocations';
import { useGetSingleAssetStrategies } from '../queries/singleAsset/strategies';
import { findAllocation } from '../views/joinAllocations';

/** Vaults that take nothing new, and still hold something that can be taken out. */
export function getUnavailableAllocations(
  strategies: readonly EarnStrategy[] | undefined,
  allocations: readonly EarnAllocation[] | undefined,
) {
  // A vault can be judged only with both lists at hand, so until then the result is empty.
  if (!strategies || !allocations) {
    return { strategiesWithUnavailableAllocations: [], unavailableAllocations: [] };
  }
  // can_deallocate has to be exactly true, so a vault that doesn't state it stays out, whereas a
  // missing can_allocate counts as closed.
  const closed = strategies.filter((strategy) => {
    const allocation = findAllocation(allocations, strategy.id);
    return (
      isHybridStrategy(strategy) &&
      !strategy.can_allocate &&
      strategy.can_deallocate === true &&
      allocation !== undefined &&
      hasActiveAllocation(allocation)
    );
  });
  return {
    strategiesWithUnavailableAllocations: closed,
    unavailableAllocations: allocations.filter(({ strategy_id }) =>
      closed.some(({ id }) => id === strategy_id),
    ),
  };
}

export function useUnavailableHybridAllocations({
  asset,
  enabled = true,
}: {
  asset: string;
  enabled?: boolean;
}) {
  const strategies = useGetSingleAssetStrategies({ asset, options: { enabled } });
  const allocations = useGetSingleAssetAllocations({ asset, options: { enabled } });
  const { strategiesWithUnavailableAllocations, unavailableAllocations } =
    getUnavailableAllocations(strategies.data, allocations.data);
  return {
    // Also answers false while the lists are loading, so a false means something only once
    // isLoading is false.
    isUnavailableHybridStrategy: (strategyId: string) =>
      strategiesWithUnavailableAllocations.some(({ id }) => id === strategyId),
    unavailableAllocations,
    isLoading: strategies.isLoading || allocations.isLoading,
  };
}
