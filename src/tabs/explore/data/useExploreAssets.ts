import type { AssetTab } from '@frontend/explore-content';
import type { AssetEntry } from '@frontend/trade-foundation';
import type { AssetReference } from '@frontend/trading-utils';
import { NO_ASSETS, useAssetsWithData, useIsOffered } from '../../../markets/markets';
import { filterAssetsByTab } from '../../../markets/search';
import { useExploreRows } from '../../home';

import { useCategoryAssets } from './useCategoryAssets';

export interface ExploreAssetList {
  assetTab: AssetTab;
  /** An editor's own list, in place of the others. */
  assets?: readonly AssetReference[];
  variant?: string;
  subclass?: string;
  /** Only the first counts: a theme or a sector. */
  tags?: readonly string[];
}

export const toAsset = ({ asset, asset_class, subclass }: AssetEntry) => ({
  asset,
  asset_class,
  subclass,
});

/** The list that a section names. It has no data until it is there. */
export function useExploreAssets({
  assetTab,
  assets,
  variant = 'mostPopular',
  subclass,
  tags,
}: ExploreAssetList) {
  const mayBeShown = useIsOffered();
  const category = assets ? undefined : tags?.[0];
  const isListed = !assets && !category;
  const chosen = useAssetsWithData(assets ?? NO_ASSETS);
  const inCategory = useCategoryAssets(assetTab, category);
  // Of the assets with perpetual futures, this lists the assets and not the contracts.
  const [filter, tab] = assetTab === 'perps' ? ['perps', 'crypto' as const] : [variant, assetTab];
  const list = useExploreRows(filter, isListed ? tab : 'none', subclass);

  if (assets) {
    const { isLoading, isError, refetch } = chosen;
    const data = isLoading
      ? undefined
      : filterAssetsByTab(chosen.assets, assetTab).filter(mayBeShown);
    return { data, isFailing: isError && !data?.length, refetch };
  }
  if (category) {
    const { assets: members, isError, refetch, loadMore } = inCategory;
    const data = members?.filter(mayBeShown);
    return { data, isFailing: isError && !data, refetch, loadMore };
  }
  const rows = list.rows.filter((row): row is AssetEntry => 'asset_class' in row);
  const data = list.isLoading ? undefined : filterAssetsByTab(rows, assetTab);
  return { data, isFailing: list.isFailing, refetch: list.refetch, loadMore: list.loadMore };
}
