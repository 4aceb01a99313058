/*
 * Fills the search screen with catalogue entries when a search has no results of its own to show.
 */
import type { AssetEntry } from '@frontend/trade-foundation';
import {
  type RenderAsset,
  type SearchControls,
  SearchEmptyView,
  useEnabledSearchFilters,
  useHiddenAssets,
} from '../../markets/search';

interface Props {
  controls: SearchControls;
  renderItem: RenderAsset;
  onRowClick: (asset: AssetEntry) => void;
}

/** Falls back on the catalogue, for the tabs that the search offers. */
export function AppSearchEmptyView({ controls: { searchTerm, activeTab, tabs }, ...rows }: Props) {
  const { getFilters } = useEnabledSearchFilters({ mode: 'explore' });
  // 'all' is no asset type, and Explore gives 'perps' a list of its own. Tabs of 'all', 'crypto'
  // and 'perps' thus leave only the filters of 'crypto'.
  const typeTabs = tabs.filter((tab) => tab !== 'all' && tab !== 'perps');
  return (
    <SearchEmptyView
      {...rows}
      activeTab={activeTab}
      allFilters={typeTabs.flatMap(getFilters)}
      categoryFilters={getFilters(activeTab)}
      excludeAssets={useHiddenAssets().hiddenAssets}
      searchTerm={searchTerm}
    />
  );
}
