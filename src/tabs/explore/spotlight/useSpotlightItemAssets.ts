/*
 * Finds the assets that one spotlight item lists, and tells whether they are still to come. There
 * are two hooks with the same result, so the caller can swap one for the other: the first asks the
 * shared explore lists, the second combines the market lists and drops what can't be traded. In
 * both, isLoading is about having nothing to show yet, so assets that are already there stay
 * visible during a refresh.
 */
import { findPtlAsset } from '@frontend/cts-core';
import type { AssetTab } from '@frontend/explore-content';
import { useLatestCallback } from '@frontend/hooks';
import type { AssetEntry } from '@frontend/trade-foundation';
import { useSelector } from 'react-redux';
import { ptlAssetsMapSelector } from '../../../base/observables';
import {
  useAssetsWithData,
  useFilteredAssetsAndEquities,
  useIsOffered,
} from '../../../markets/markets';
import { preFilterAssetsByTab } from '../../../markets/search';
import { readAssets, type SpotlightCmsItem } from '../../content';

import { SHORT_REFRESH_INTERVAL, useRefetchExploreTabData } from '../data/refetchRegistry';
import { toAsset, useExploreAssets } from '../data/useExploreAssets';

interface SpotlightAssets {
  assets: readonly AssetEntry[];
  isLoading: boolean;
}

/** What a spotlight lists, from the lists that the explore sections share. */
export function useSpotlightItemAssets(
  item: SpotlightCmsItem,
  assetTab: AssetTab,
): SpotlightAssets {
  const { variant, subclass, category } = item;
  // A custom item sends its own assets, narrowed to the tab, while others are described by
  // variant, subclass and at most one tag.
  const { data, isFailing } = useExploreAssets(
    variant === 'custom'
      ? { assets: preFilterAssetsByTab(readAssets(item.assets), assetTab), assetTab }
      : { assetTab, variant, subclass, tags: category ? [category] : undefined },
  );
  const { assets, isLoading } = useAssetsWithData(data?.map(toAsset) ?? []);
  // A list that failed is asked for again by itself, and isn't an empty one.
  return { assets, isLoading: !data || (assets.length === 0 && (isLoading || isFailing)) };
}

/** The same from the lists of the markets, without what can't be traded right now. */
export function useLegacySpotlightItemAssets(
  item: SpotlightCmsItem,
  assetTab: AssetTab,
): SpotlightAssets {
  const { variant, subclass } = item;
  const own = useAssetsWithData(preFilterAssetsByTab(readAssets(item.assets), assetTab));
  // The list hook runs even for an item with its own assets, so it needs a filter in that case
  // too.
  const filter = !variant || variant === 'custom' ? 'mostPopular' : variant;
  const list = useFilteredAssetsAndEquities(filter, assetTab, subclass);
  const tradable = useSelector(ptlAssetsMapSelector);
  const mayBeShown = useIsOffered();
  useRefetchExploreTabData(
    assetTab,
    useLatestCallback(() => Promise.all([own.refetch(), list.refetch()])),
    own.isFetching || list.isFetching,
    SHORT_REFRESH_INTERVAL,
    `useFilteredAssetsAndEquities:${filter}:${assetTab}:${subclass ?? 'none'}`,
  );

  // An assets field that is present but empty still counts as the item's own, so the market list
  // doesn't step in for it.
  const isOwn = item.assets !== undefined;
  // An asset without an entry in the map counts as tradable; only a known status other than
  // 'tradable' removes it.
  const assets = (isOwn ? own.assets : list.assets).filter(
    (entry) =>
      (findPtlAsset(tradable, entry.asset, entry.asset_class)?.status ?? 'tradable') ===
        'tradable' && mayBeShown(entry),
  );
  const isMissing = isOwn ? own.isLoading || own.isError : list.isFetching || list.isError;
  return { assets, isLoading: assets.length === 0 && isMissing };
}
