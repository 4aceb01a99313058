/*
 * Gives the coins and currencies under a chosen filter, ready for display. Each filter is a flow
 * set up once when the module loads and shared by the screens that use it; it draws on store
 * selectors and, for sorted lists, on market statistics. The hook keeps the choice, taps the
 * matching flow and normalizes what comes out.
 */
import { type Flow, flow$, fromObservableStore$, useTap } from '@frontend/app-core';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { perpsAssets$ } from '@frontend/monorepo-websocket-legacy';
import { type AssetEntry, normalizeAssetInfoData } from '@frontend/trade-foundation';
import type { AssetInfo } from '@frontend/zweb-internal-handlers';
import { useCallback, useMemo, useState } from 'react';
import { getCurrentRoute } from '../../../base/navigation';
import { availableAssets$, createStoreObservable } from '../../../base/observables';
import { assetEarnStrategyRange$ } from '../../earnRates';

import {
  availableRankedCryptoSelector,
  favoriteAssetsSelector,
  forexSelector,
  mostPopularAssetsSelector,
  rankedStablecoinsSelector,
} from '../assetSelectors';
import { useTriggerHapticFeedback } from '../haptics';
import { marketStatistics$ } from './marketStatistics';
import { type AssetFilterType, NO_ASSETS, sortAssets } from './sortAssets';

type List = Flow<readonly AssetInfo[]>;

const fromStore = (selector: Parameters<typeof createStoreObservable<AssetInfo[]>>[0]): List =>
  fromObservableStore$(createStoreObservable(selector));

const listed$ = fromObservableStore$(availableAssets$);
const perpetuals$ = fromObservableStore$(perpsAssets$);
const crypto$ = fromStore(availableRankedCryptoSelector);
const mostPopular$ = fromStore(mostPopularAssetsSelector);
/**
 * Stands in for a list while the hook is disabled, so that useTap is still called on each render.
 */
const nothing$: List = flow$(() => NO_ASSETS);

/**
 * Runs again when the list or the statistics change, and not with each move of a price.
 */
const sorted = (list$: List, filter: AssetFilterType): List =>
  flow$(() => sortAssets(list$.get(), marketStatistics$.get(), filter));

/**
 * Called inside a flow, so the get makes the "earning" list follow the rates.
 */
const earns = (asset: string) => assetEarnStrategyRange$(`${asset}_currency`).get() !== undefined;

/**
 * A filter missing here shows all ranked crypto. In 'new', reverse works on the fresh array from
 * intersect, so the store's own list keeps its order.
 */
const FILTER_LISTS = new Map<AssetFilterType, List>([
  ['mostPopular', mostPopular$],
  ['gainers', sorted(mostPopular$, 'gainers')],
  ['losers', sorted(mostPopular$, 'losers')],
  ['volume', sorted(crypto$, 'volume')],
  ['hot', sorted(mostPopular$, 'hot')],
  ['bought', sorted(mostPopular$, 'bought')],
  ['sold', sorted(mostPopular$, 'sold')],
  // The backend adds a new asset at the end of its list.
  ['new', flow$(() => intersect(listed$.get() ?? [], crypto$.get()).reverse())],
  ['perps', flow$(() => crypto$.get().filter(({ asset }) => perpetuals$.get().includes(asset)))],
  ['earning', flow$(() => crypto$.get().filter(({ asset }) => earns(asset)))],
  ['stablecoins', fromStore(rankedStablecoinsSelector)],
  ['forex', fromStore(forexSelector)],
  ['favorites', fromStore(favoriteAssetsSelector)],
]);

/**
 * Keeps the order of the first list: A, B, C against C, A gives A, C, which 'new' then turns into
 * C, A. The set spares a search through the second list for each asset.
 */
function intersect(assets: readonly AssetInfo[], others: readonly AssetInfo[]) {
  const codes = new Set(others.map(({ asset }) => asset));
  return assets.filter(({ asset }) => codes.has(asset));
}

/** The coins and currencies under a filter that the customer can change. */
export function useFilteredAssets(
  initialFilter: AssetFilterType = 'mostPopular',
  { enabled = true }: { enabled?: boolean } = {},
) {
  // The initial filter is remembered beside the choice, so that a change of the prop can be told
  // from a choice by the customer.
  const [choice, setChoice] = useState({ initialFilter, filterType: initialFilter });
  // Setting state during render makes React render again at once, before the old filter's list is
  // shown. The new state holds the new prop, so the condition is false the next time and the loop
  // ends.
  if (choice.initialFilter !== initialFilter)
    setChoice({ initialFilter, filterType: initialFilter });
  const { filterType } = choice;

  const triggerHaptic = useTriggerHapticFeedback();
  const setFilterType = useCallback(
    (filterBy: AssetFilterType) => {
      // The updater form reads the latest state, so the callback needn't depend on it and keeps
      // its identity.
      setChoice((last) => ({ ...last, filterType: filterBy }));
      trackingPlan.searchFilterApplied({ filterBy, displayedIn: getCurrentRoute() ?? '' });
      triggerHaptic('selection');
    },
    [triggerHaptic],
  );

  // The lookup happens on each render, but the map hands back the same flow for the same filter,
  // so the tap changes only with the choice.
  const list = useTap(enabled ? (FILTER_LISTS.get(filterType) ?? crypto$) : nothing$);
  const assets: readonly AssetEntry[] = useMemo(
    () => (list.length > 0 ? list.map(normalizeAssetInfoData) : NO_ASSETS),
    [list],
  );
  // The result stays the same object until one of its parts changes, so consumers can use it as a
  // dependency.
  return useMemo(
    () => ({ filterType, setFilterType, assets }),
    [filterType, setFilterType, assets],
  );
}
