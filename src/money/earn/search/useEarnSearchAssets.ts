/*
 * Gathers the assets for the earn search in two lists: what is held and can be allocated, and what
 * can be bought to earn. The search type chooses the source of the second list and which queries
 * count as loading.
 */
import { useAutoEarnStrategies } from '@frontend/earn-sdk';
import { useMemo } from 'react';
import { useIsAprToApyEnabled } from '../../../markets/earnRates';
import type { AllocatableAsset } from '../home/allocatableAssets';
import { useAllocatableAssets } from '../home/useAllocatableAssets';
import { sortAssetsByRate, useBuyAndEarnListItems } from '../home/useBuyAndEarnListItems';
import { useToEarnAsset } from '../useEarnAsset';
import type { EarnSearchType } from './useEarnSearch';

export interface EarnSearchAsset {
  asset: string;
  asset_class: string;
  /** Of what could be allocated at once. */
  held?: AllocatableAsset;
}

/** What the customer could allocate, and what they would have to buy first. */
export function useEarnSearchAssets(type: EarnSearchType) {
  const toAsset = useToEarnAsset();
  const preferApy = useIsAprToApyEnabled();
  const allocatable = useAllocatableAssets();
  const { bondedOrHybridBuyAndEarnListItems, query } = useBuyAndEarnListItems();
  const { strategies: flexible, isLoading: isLoadingFlexible } = useAutoEarnStrategies();
  // Setting held is what makes a row offer allocation; eligible assets never get it.
  const available = useMemo(
    () => allocatable.assets.map((held) => ({ ...toAsset(held.asset), held })),
    [allocatable.assets, toAsset],
  );
  // Auto Earn strategies are sorted by rate here, while the staking and vault items are read from
  // a list named byApr; mapping keeps either order.
  const eligible = useMemo(() => {
    if (type === 'buy-and-earn') return sortAssetsByRate(flexible, preferApy).map(toAsset);
    return bondedOrHybridBuyAndEarnListItems.byApr.map(({ asset }) => toAsset(asset.asset));
  }, [type, flexible, preferApy, toAsset, bondedOrHybridBuyAndEarnListItems]);
  // Holdings aren't listed for buy-and-earn, so their loading doesn't hold up that list.
  return {
    available,
    eligible,
    isLoading:
      type === 'buy-and-earn' ? isLoadingFlexible : allocatable.isLoading || query.isLoading,
    isError: allocatable.isError,
    refetch: allocatable.refetch,
  };
}
