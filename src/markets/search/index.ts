export { NoResultsInAnyTabHeader } from './components/emptyHeaders';
export { HeaderAction } from './components/HeaderAction';
export {
  LocalSearchEmptyView,
  OtherResultsViewController,
  SearchEmptyView,
} from './components/SearchEmptyView';
export {
  SearchFields,
  SearchHeader,
  SearchNavBar,
  SearchScreen,
  SearchTabs,
} from './components/SearchHeader';
export { SearchList } from './components/SearchList';
export { type RenderAsset, SearchResults } from './components/SearchResults';
export { CountingHeaderItem, SearchListTitleItem } from './components/sectionHeaders';
export type { AssetList } from './engine/assetsByType';
export { mapAssetToListItem, type SearchListEntry } from './engine/entries';
export {
  isMarked,
  moveRecentlyTradedToTopOfTheList,
  type StatusMaps,
  sortAssetsByFavorites,
} from './engine/order';
export { useRecentSearches } from './engine/recents';
export { getAlternativeSearchTerm, SEARCH_INDEX_OPTIONS } from './engine/searchIndex';
export { getTabResults, type Section, type TabResults, toResults } from './engine/sections';
export { useAssetListState } from './engine/useAssetListState';
export { type SearchMode, useEnabledSearchFilters } from './engine/useEnabledSearchFilters';
export { useGetHeaderIndexes, useHeaders } from './engine/useHeaders';
export { useHiddenAssets } from './engine/useHiddenAssets';
export { useAssetsBySearchTerm } from './engine/useSearchAssets';
export { type SearchControls, useSearchControls, useSearchTabs } from './engine/useSearchControls';
export { useSearchSections } from './engine/useSearchSections';
export { useSearchableAssetList, useSortByCryptoMarketCap } from './engine/useSortAssets';
export { filterAssetsByTab, preFilterAssetsByTab } from './filterAssets';
export { AssetList as FundingAssetList } from './fundingList/AssetList';
export type { AppSearchParams, SimpleExternalAssetListParams } from './params';
export { useCoinResults } from './pickers/useCoinResults';
export { BundlePerformanceRightLabel } from './rows/bundlePerformance';
export { BundleAssetListItem } from './rows/bundleRows';
export { SearchAssetListItem, useRowAvailability } from './rows/SearchAssetListItem';
export { SearchIconButton } from './SearchIconButton';
export { type AppVariantProps, SearchViewFrame, useSearchViewData } from './SearchViewFrame';
export { SimpleAssetListView, SimpleExternalAssetListView } from './SimpleAssetListView';
export type { SearchViewData } from './searchViewSelector';
export { searchTexts } from './texts';
export { useFavourite, useRemoveFavourite } from './watchlist/useFavourite';
export { useWatchedAssets } from './watchlist/useWatchedAssets';
export { useWatchlistBuilderUserInteraction } from './watchlist/useWatchlistBuilderUserInteraction';
export { WatchlistRow } from './watchlist/WatchlistRow';
