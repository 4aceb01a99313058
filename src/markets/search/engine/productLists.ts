import { queryRequestParam } from '@frontend/app-core';
import { normalizePtlAssetData } from '@frontend/trade-foundation';
import { useGetPtlAssets } from '@frontend/zweb-internal-handlers';
import { useDispatch, useSelector } from 'react-redux';
import { loadPtlAssets } from '../../../base/appLoading';
import { ptlAssetsSelector, tokenizedAssetsSelector } from '../../../base/observables';
import {
  useAssetsWithData,
  useEquitiesSearch,
  useGetCmsBundles,
  useGetTradableReferenceBundles,
  useTokenizedAssetsConfig,
} from '../../markets';

import {
  type AssetList,
  EMPTY_BUNDLES_LIST,
  EMPTY_EQUITY_LIST,
  EMPTY_TOKENIZED_ASSETS_LIST,
} from './assetsByType';
import { BUNDLE_TERM, filterReferenceBundles } from './filterReferenceBundles';
import { mergeAssetsBySymbol } from './merge';
import { type StatusMaps, sortTokenizedEquitiesByMarketCap } from './order';
import type { TabList } from './sections';
import { useAssetsBySearchTerm } from './useSearchAssets';
import { useSortAssets } from './useSortAssets';

const PASS_THROUGH_TERMS = [BUNDLE_TERM];

interface Search {
  searchTerm: string;
  enabled?: boolean;
}

/** With `isFuzzy`, as in a trade, a bundle is not found by what it holds: its own name must match. */
export function useSearchBundlesList({
  searchTerm,
  enabled = true,
  isFuzzy = true,
}: Search & { isFuzzy?: boolean }) {
  const { data: cmsBundles } = useGetCmsBundles({ withDescription: false, enabled });
  const query = useGetTradableReferenceBundles({ sortBy: 'default', enabled });
  const filtered =
    enabled && query.data
      ? filterReferenceBundles({ cmsBundles, searchTerm })(query.data)
      : EMPTY_BUNDLES_LIST;
  const found = useAssetsBySearchTerm(filtered, isFuzzy ? searchTerm : '', PASS_THROUGH_TERMS);
  return {
    bundles: useSortAssets({ assets: found }),
    isLoading: enabled && query.isLoading,
    retry: enabled && query.isError && !query.data ? () => void query.refetch() : undefined,
  };
}

export function useTokenizedEquitiesSearchAssets({
  searchTerm,
  enabled = true,
  unavailableAssetsMap,
  comingSoonAssetsMap,
}: Search & StatusMaps): AssetList {
  const isOffered = useTokenizedAssetsConfig().enabled && enabled;
  const tradable = useSelector(tokenizedAssetsSelector);
  const listed = isOffered ? tradable.map(normalizePtlAssetData) : EMPTY_TOKENIZED_ASSETS_LIST;
  const resolved = useAssetsWithData(listed).assets;
  const found = useAssetsBySearchTerm(mergeAssetsBySymbol(resolved, listed), searchTerm);
  const assets = sortTokenizedEquitiesByMarketCap(found);
  return useSortAssets({ assets, unavailableAssetsMap, comingSoonAssetsMap });
}

/** The state of the list of what the customer may trade, from which the tokenized stocks come. */
export function useTradableListState(): Omit<TabList, 'assets'> {
  const isLoaded = useSelector(ptlAssetsSelector) !== undefined;
  const dispatch = useDispatch();
  // The store's effect asks for it; this only watches how that goes.
  const { errorUpdateCount } = useGetPtlAssets({
    params: { query: queryRequestParam },
    options: { enabled: false },
  });
  if (isLoaded) return {};
  return errorUpdateCount > 0 ? { retry: () => dispatch(loadPtlAssets()) } : { isLoading: true };
}

/**
 * There are too many stocks to hold here, so the backend searches them. The largest are at hand
 * all the same: they are found at once, and despite a typing error.
 */
export function useEquitiesSearchAssets({ searchTerm, enabled = true }: Search): TabList {
  const largest = useEquitiesSearch({ enabled });
  const searched = useEquitiesSearch({ searchTerm, enabled: enabled && searchTerm !== '' });
  const atHand = useAssetsBySearchTerm(largest.flattenedPages, searchTerm);
  if (!enabled) return { assets: EMPTY_EQUITY_LIST };

  const query = searchTerm === '' ? largest : searched;
  const isAnswered = searchTerm !== '' && !searched.isTyping;
  return {
    assets: isAnswered ? mergeAssetsBySymbol(atHand, searched.flattenedPages) : atHand,
    isLoading: query.isTyping || query.isPending,
    retry: query.isError ? () => void query.refetch() : undefined,
    fetchMore: query.hasMore ? query.fetchMore : undefined,
  };
}
