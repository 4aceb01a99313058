/*
 * Fills the place of a tab whose search found nothing, with a message and the matches from
 * elsewhere. Two sources lead to the same view: the catalogue, asked through queries, and a list
 * of assets already at hand, searched locally. Both hand `found` and `suggested` to
 * `FoundElsewhere`, which chooses the header and lists the found assets below it. A third
 * component skips the searching and takes its rows from the entries of the "All" list.
 */
import { type CategoryFilter, useAssetCatalogSearch } from '@frontend/asset-catalog-search';
import type { AssetTab } from '@frontend/explore-content';
import type { AssetEntry } from '@frontend/trade-foundation';
import type { AssetReference } from '@frontend/trading-utils';
import type { ReactElement } from 'react';
import { useAssetNames, useAssetsWithData } from '../../markets';
import { type AssetList, TabToFilters } from '../engine/assetsByType';
import { assetsOf, basicKeyExtractor, type SearchListEntry } from '../engine/entries';
import { findMatches } from '../engine/searchIndex';
import { useSearchAssets } from '../engine/useSearchAssets';
import {
  NoResultsInAnyTabHeader,
  OtherResults,
  SomeResultsInAnotherTabHeader,
  type Wording,
} from './emptyHeaders';
import { SearchList, SkeletonList } from './SearchList';
import type { RenderAsset } from './SearchResults';

const MAX_SUGGESTIONS = 3;

interface EmptyViewProps {
  searchTerm: string;
  activeTab: AssetTab;
  renderItem: RenderAsset;
  onRowClick: (asset: AssetEntry) => void;
  wording?: Wording;
}

const AssetsUnder = ({
  header,
  assets,
  renderItem,
}: Pick<EmptyViewProps, 'renderItem'> & { header: ReactElement; assets: AssetList }) => (
  <SearchList
    data={assets}
    header={header}
    keyExtractor={basicKeyExtractor}
    renderItem={({ item }) => renderItem(item)}
  />
);

interface Findings extends EmptyViewProps {
  /** Missing when the search failed. */
  found: AssetList | undefined;
  suggested: AssetList;
  isLoading?: boolean;
}

function FoundElsewhere({
  found,
  suggested,
  isLoading,
  renderItem,
  onRowClick,
  ...words
}: Findings) {
  // An asset without a name falls back to its own code, so that the button of a suggestion still
  // has a text.
  const suggestions = [...useAssetNames(suggested)].map(([asset, name = asset.asset]) => ({
    asset,
    name,
  }));
  // An empty list means that the search ran and matched nothing, so suggestions are offered. An
  // undefined one means that it failed: that must not be told as "nothing anywhere", and goes to
  // the other header, which then speaks of the active tab alone.
  const message =
    found?.length === 0 ? (
      <NoResultsInAnyTabHeader {...words} assetSuggestions={suggestions} onRowClick={onRowClick} />
    ) : (
      <SomeResultsInAnotherTabHeader {...words} assets={found} />
    );
  return (
    <AssetsUnder
      assets={found ?? []}
      header={isLoading ? <SkeletonList /> : message}
      renderItem={renderItem}
    />
  );
}

interface CatalogProps extends EmptyViewProps {
  /** Every category that the search may show. */
  allFilters: readonly CategoryFilter[];
  /** Those of the active tab. */
  categoryFilters: readonly CategoryFilter[];
  excludeAssets?: readonly AssetReference[];
}

/** For a tab that found nothing: asks the catalogue for all tabs, and at last for suggestions. */
export function SearchEmptyView({
  allFilters,
  categoryFilters,
  excludeAssets: exclude,
  ...view
}: CatalogProps) {
  const hits = useAssetCatalogSearch({ query: view.searchTerm, filters: allFilters, exclude });
  // Has no search term, only the active tab's categories, and waits until the first search has
  // come back empty. While that one is pending or has failed, `hits.data` is undefined and this
  // query stays off.
  const popular = useAssetCatalogSearch(
    { filters: categoryFilters, exclude },
    { enabled: hits.data?.length === 0 },
  );
  // The fallback to an empty list lets the hook run before there are hits. It also blurs a
  // failure, which is why `found` is passed below as `hits.data && found.assets`: undefined again
  // when there was no answer.
  const found = useAssetsWithData(hits.data ?? []);
  const suggested = useAssetsWithData(popular.data?.slice(0, MAX_SUGGESTIONS) ?? []);
  return (
    <FoundElsewhere
      {...view}
      found={hits.data && found.assets}
      isLoading={[hits, popular, found, suggested].some(({ isLoading }) => isLoading)}
      suggested={suggested.assets}
    />
  );
}

/** The same from the assets that are at hand. */
export function LocalSearchEmptyView({
  allAssets,
  ...view
}: EmptyViewProps & { allAssets: AssetList }) {
  const named = [...useAssetNames(allAssets)].map(([entry, name]) => ({ ...entry, name }));
  const found = findMatches(useSearchAssets(named), view.searchTerm);
  // Takes the first three of the tab in the order of `allAssets`, whatever the term. Under 'perps'
  // the filter lets nothing pass, so there are no suggestions.
  const suggested = allAssets.filter(TabToFilters[view.activeTab]).slice(0, MAX_SUGGESTIONS);
  return <FoundElsewhere {...view} found={found} suggested={suggested} />;
}

interface OtherResultsProps {
  showTabs: boolean;
  searchTerm: string;
  assetTab: AssetTab;
  allAssetList: readonly SearchListEntry[];
  renderAssetItem: RenderAsset;
}

/** Lists under an empty tab what "All" has already found. */
export function OtherResultsViewController({
  showTabs,
  searchTerm,
  assetTab,
  allAssetList,
  renderAssetItem,
}: OtherResultsProps) {
  // Under 'all' the rows would repeat the tab itself. When one of the three conditions fails, the
  // list keeps its header but gets no rows.
  const hasOthers = showTabs && searchTerm !== '' && assetTab !== 'all';
  const assets = hasOthers ? assetsOf(allAssetList) : [];
  return (
    <AssetsUnder
      assets={assets}
      header={<OtherResults assets={assets} searchTerm={searchTerm} tab={assetTab} />}
      renderItem={renderAssetItem}
    />
  );
}
