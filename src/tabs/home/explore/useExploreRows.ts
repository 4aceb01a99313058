/*
 * Gathers the rows of a tab under a filter from one of five sources and gives them all the same
 * shape. The filter and tab first yield a source name; every source hook then runs on each render,
 * but is enabled, or given a real tab, only if its name was chosen. The chosen source finally
 * supplies the rows, the loading and failure flags and the refetch.
 */
import { useDexTopTokens } from '@frontend/dex-trading';
import type { AssetTab } from '@frontend/explore-content';
import { useMarketListsFailure } from '@frontend/formatting-core';
import type { BundleEntry } from '@frontend/trade-foundation';
import { useSelector } from 'react-redux';
import { assetsLoadedSelector } from '../../../base/appLoading';
import { useDexQuoteAsset } from '../../../markets/balances';
import { useAreFuturesListsMissing, useIsFuturesStarting } from '../../../markets/futures';
import {
  NO_ASSETS,
  useBundlePerformanceCalculation,
  useFilteredAssetsAndEquities,
  useGetTradableReferenceBundles,
  useSortedPerps,
} from '../../../markets/markets';
import { useWatchedAssets } from '../../../markets/search';
import { reloadFuturesLists } from '../../../trading/futures';

import type { ExploreRow } from './exploreItems';

interface Source {
  rows: readonly ExploreRow[];
  isLoading: boolean;
  isError?: boolean;
  refetch?: () => Promise<unknown>;
}

/** No tab asks for nothing. */
type RowsTab = AssetTab | 'none';

/**
 * The order matters: 'none' wins over any filter, and favorites and dex are decided by the filter
 * before the tab is looked at.
 */
function getSourceName(filter: string, tab: RowsTab) {
  if (tab === 'none') return 'markets';
  if (filter === 'favorites' || filter === 'dex') return filter;
  return tab === 'bundle' || tab === 'perps' ? tab : 'markets';
}

const toSource = (
  rows: readonly ExploreRow[],
  { isLoading, isError, refetch }: Omit<Source, 'rows'>,
): Source => ({ rows, isLoading, isError, refetch });

/**
 * Expects the bundles sorted best first. With performances of 5, 2, -1 and -4, gainers gives 5, 2
 * and losers gives -4, -1, the worst first; a bundle at exactly 0 is in neither. reverse works on
 * the new array from filter, so the source's own list keeps its order.
 */
function chooseBundles(
  bestFirst: readonly BundleEntry[],
  filter: string,
  performanceOf: (bundle: BundleEntry) => number,
) {
  if (filter === 'gainers') return bestFirst.filter((bundle) => performanceOf(bundle) > 0);
  return filter === 'losers'
    ? bestFirst.filter((bundle) => performanceOf(bundle) < 0).reverse()
    : bestFirst;
}

/** All that a tab lists under a filter. Only the one source that holds them is asked. */
export function useExploreRows(filter: string, tab: RowsTab, subclass?: string) {
  const name = getSourceName(filter, tab);
  const areAssetsLoaded = useSelector(assetsLoadedSelector);
  const marketLists = useMarketListsFailure();
  const favorites = useWatchedAssets({ enabled: name === 'favorites' });
  const markets = useFilteredAssetsAndEquities(filter, name === 'markets' ? tab : 'none', subclass);
  const bundles = useGetTradableReferenceBundles({
    enabled: name === 'bundle',
    sortBy: 'performance',
  });
  const tokens = useDexTopTokens({
    quoteAsset: useDexQuoteAsset(),
    enabled: name === 'dex',
  });
  // Any filter but the three named here sorts by the 24-hour change, highest first.
  const contracts = useSortedPerps({
    enabled: name === 'perps',
    sortBy: filter === 'trendingPerps' ? 'volume' : 'last24HrChange',
    sortDirection: filter === 'bearishPerps' ? 'asc' : 'desc',
    isOneSided: filter === 'bullishPerps' || filter === 'bearishPerps',
  });

  const performanceOf = useBundlePerformanceCalculation();
  const bestFirst = bundles.data ?? NO_ASSETS;
  // The whole object is built on every render, whichever entry is read, so the two futures hooks
  // inside it keep their place in the order of hooks. For markets, isLoading stands after the
  // spread so that it replaces the source's own value.
  const { rows, isLoading, isError, refetch } = {
    favorites: toSource(favorites.assets, favorites),
    markets: toSource(markets.assets, {
      ...markets,
      isLoading: markets.isFetching || !areAssetsLoaded,
    }),
    bundle: toSource(chooseBundles(bestFirst, filter, performanceOf), bundles),
    dex: toSource(tokens.data?.tokens ?? NO_ASSETS, tokens),
    perps: toSource(contracts, {
      isLoading: useIsFuturesStarting(),
      isError: useAreFuturesListsMissing(),
      refetch: reloadFuturesLists,
    }),
  }[name];

  // Rows that are there stay while they are asked for again, and when that fails.
  const isEmpty = rows.length === 0;
  // With 20 rows present, a running or failed refetch leaves both of the source's flags false; a
  // failure of the market lists still counts, rows or not.
  return {
    rows,
    isLoading: isEmpty && isLoading,
    isFailing: marketLists.isFailing || (isEmpty && isError === true),
    loadMore: markets.loadMore,
    async refetch(): Promise<void> {
      // The retry of the market lists is not awaited; the promise settles with the refetch of the
      // chosen source.
      marketLists.retry();
      await refetch?.();
    },
  };
}
