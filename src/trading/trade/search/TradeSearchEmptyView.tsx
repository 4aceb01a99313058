/*
 * Decides what to show when the active tab has no match for the term. With the catalogue switched
 * on, it is searched with the filters of this mode; otherwise matches from the other sections are
 * shown, and suggestions come last, when no section has any. The three outcomes share the caller's
 * row renderer.
 */
import type { AssetEntry } from '@frontend/trade-foundation';
import type { AssetReference } from '@frontend/trading-utils';
import {
  type AssetList,
  LocalSearchEmptyView,
  mapAssetToListItem,
  OtherResultsViewController,
  type RenderAsset,
  type SearchControls,
  SearchEmptyView,
  type SearchMode,
  type Section,
  useEnabledSearchFilters,
  useHiddenAssets,
} from '../../../markets/search';

import { useIsSearchApiInTradeEnabled } from '../context';

interface Props {
  mode: SearchMode;
  controls: SearchControls;
  sections: readonly Section[];
  /** From which suggestions are made where the catalogue is not asked. */
  allAssets: AssetList;
  /**
   * Only the catalogue branch reads this. For the other two, the caller has to pass sections and
   * allAssets that are already filtered.
   */
  excludeAssets?: readonly AssetReference[];
  renderItem: RenderAsset;
  onRowClick: (asset: AssetEntry) => void;
}

/** For a tab in which the term finds nothing. */
export function TradeSearchEmptyView({
  mode,
  controls: { searchTerm, activeTab, tabs },
  sections,
  allAssets,
  excludeAssets = [],
  ...rows
}: Props) {
  const asksCatalog = useIsSearchApiInTradeEnabled();
  // The hook runs on each render whichever branch follows, so the switch is passed as an option.
  const { getFilters } = useEnabledSearchFilters({ mode, enabled: asksCatalog });
  const { hiddenAssets } = useHiddenAssets();
  const view = { ...rows, searchTerm, activeTab, wording: 'trade' } as const;

  // The bundle filter is dropped from the wide search when the caller offers no bundle tab, so
  // that the catalogue can't bring back a category the flow left out.
  if (asksCatalog) {
    return (
      <SearchEmptyView
        {...view}
        allFilters={getFilters(tabs[0] ?? 'all').filter(
          ({ category }) => category !== 'bundle' || tabs.includes('bundle'),
        )}
        categoryFilters={getFilters(activeTab)}
        excludeAssets={[...excludeAssets, ...hiddenAssets]}
      />
    );
  }
  const elsewhere = sections.flatMap(({ assets }) => assets);
  if (elsewhere.length === 0) return <LocalSearchEmptyView {...view} allAssets={allAssets} />;
  return (
    <OtherResultsViewController
      allAssetList={elsewhere.map(mapAssetToListItem)}
      assetTab={activeTab}
      renderAssetItem={rows.renderItem}
      searchTerm={searchTerm}
      showTabs={tabs.length > 1}
    />
  );
}
