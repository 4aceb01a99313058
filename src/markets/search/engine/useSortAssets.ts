/*
 * Orders assets for the search, by market cap and then by the default order.
 * useSearchableAssetList chains the steps: it filters by the term, ranks what was found, and
 * applies the default order with the status maps last. Ranking is skipped for an empty term.
 */
import { useStableResults } from '@frontend/hooks';
import type { AssetEntry } from '@frontend/trade-foundation';
import type { AssetReference } from '@frontend/trading-utils';
import { useGetMarketCap } from '@frontend/zweb-internal-handlers';
import { useMemo } from 'react';
import { sortAssetsByMarketCap } from '../../markets';
import { type DefaultOrder, type StatusMaps, sortByDefaultOrder } from './order';
import { useAssetsBySearchTerm } from './useSearchAssets';

/**
 * The stale time is in milliseconds, so ranks are reused for five minutes before they count as
 * stale.
 */
const RANKS_QUERY = {
  params: { query: { sort_by: 'market_cap', sort_order: 'descending', tradable: true } },
  options: { staleTime: 300_000 },
};

/** The ranks are asked for even while skipped, so that they are there for the first keystroke. */
export function useSortByCryptoMarketCap<Asset extends AssetReference>({
  assets,
  skip = false,
}: {
  assets: readonly Asset[];
  skip?: boolean;
}): readonly Asset[] {
  // Undefined until the ranks arrive; the memo below then sorts again.
  const ranks = useGetMarketCap(RANKS_QUERY).data?.data;
  return useMemo(
    () => (skip ? assets : sortAssetsByMarketCap(assets, ranks)),
    [assets, ranks, skip],
  );
}

export function useSortAssets<Asset extends AssetReference>({
  assets,
  unavailableAssetsMap,
  comingSoonAssetsMap,
  favourUSDG,
}: DefaultOrder & { assets: readonly Asset[] }): readonly Asset[] {
  const sorted = useMemo(
    () => sortByDefaultOrder(assets, { unavailableAssetsMap, comingSoonAssetsMap, favourUSDG }),
    [assets, unavailableAssetsMap, comingSoonAssetsMap, favourUSDG],
  );
  // Sorting may make a new array with the same contents, and a stable result spares the hooks and
  // memos that depend on it.
  return useStableResults(sorted);
}

export function useSearchableAssetList<Asset extends AssetEntry>({
  assets,
  searchTerm,
  unavailableAssetsMap,
  comingSoonAssetsMap,
}: StatusMaps & { assets: readonly Asset[]; searchTerm: string }): readonly Asset[] {
  const found = useAssetsBySearchTerm(assets, searchTerm);
  // Takes the assets already found, so only matches are ranked.
  const ranked = useSortByCryptoMarketCap({ assets: found, skip: searchTerm === '' });
  return useSortAssets({ assets: ranked, unavailableAssetsMap, comingSoonAssetsMap });
}
