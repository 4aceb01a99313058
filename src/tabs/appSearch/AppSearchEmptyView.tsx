import type { AssetEntry } from '@frontend/trade-foundation';
import { SearchEmptyView } from '../../markets/search/components/SearchEmptyView';
import type { RenderAsset } from '../../markets/search/components/SearchResults';
import { useEnabledSearchFilters } from '../../markets/search/engine/useEnabledSearchFilters';
import { useHiddenAssets } from '../../markets/search/engine/useHiddenAssets';
import type { SearchControls } from '../../markets/search/engine/useSearchControls';

interface Props {
  controls: SearchControls;
  renderItem: RenderAsset;
  onRowClick: (asset: AssetEntry) => void;
}

/** Falls back on the catalogue, for the tabs that the search offers. */
export function AppSearchEmptyView({ controls: { searchTerm, activeTab, tabs }, ...rows }: Props) {
  const { getFilters } = useEnabledSearchFilters({ mode: 'explore' });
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
