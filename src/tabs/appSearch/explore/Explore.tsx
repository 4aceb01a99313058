/*
 * Searches the catalogue and on-chain tokens together, and opens the details of the asset that is
 * tapped. The controls hold the search term and the active tab, and both searches read them. The
 * 'perps' tab is the exception: it has a list of its own, which gets just the search term.
 */
import type { AssetEntry } from '@frontend/trade-foundation';
import { useDispatch } from 'react-redux';
import { useOptionalRoute } from '../../../base/navigation';
import { addRecentSearch } from '../../../base/preferences';
import { useUnifiedAssetDetailsNavigation } from '../../../markets/markets';
import {
  type AppVariantProps,
  BundleAssetListItem,
  CountingHeaderItem,
  SearchAssetListItem,
  SearchHeader,
  SearchList,
  SearchResults,
  SearchScreen,
  searchTexts,
  useRowAvailability,
  useSearchControls,
  useSearchTabs,
} from '../../../markets/search';
import { PerpsSearchList } from '../../../trading/futures';

import { AppSearchEmptyView } from '../AppSearchEmptyView';
import { OnChainMatches, useOnChainMatches } from './OnChainMatches';
import { useExploreSearchList } from './useExploreSearchList';

const { useTranslation } = searchTexts;

export function Explore(data: AppVariantProps) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { navigateToAsset } = useUnifiedAssetDetailsNavigation();
  const { tabs, tabsHeight } = useSearchTabs();
  // Undefined means that this route can't be opened here, and the perps tab is then not added to
  // the others.
  const hasPerps = useOptionalRoute('FuturesPositionSheet') !== undefined;
  const controls = useSearchControls(hasPerps ? [...tabs, 'perps'] : tabs, data.params.tab);
  // The hooks run on the perps tab too, where their results go unused, because React needs the
  // same hooks in the same order on each render.
  const results = useExploreSearchList(data, controls);
  const availabilityOf = useRowAvailability(data, { comingSoon: false });
  const tokens = useOnChainMatches(controls);
  // Left undefined when there are no tokens, since the choice of `noResults` below depends on
  // whether this is set.
  const onChain = tokens.length > 0 ? <OnChainMatches tokens={tokens} /> : undefined;

  // The tap is stored first, which is how it gets among the recent searches that
  // useExploreSearchList shows before anything is typed.
  function open({ asset, asset_class }: AssetEntry) {
    dispatch(addRecentSearch({ asset, asset_class }));
    navigateToAsset({ asset, asset_class });
  }

  const renderAsset = (asset: AssetEntry) =>
    asset.kind === 'bundle' ? (
      <BundleAssetListItem bundle={asset} onPress={open} />
    ) : (
      <SearchAssetListItem {...availabilityOf(asset)} asset={asset} onPress={open} />
    );

  // When the catalogue finds nothing but tokens match, an empty list still carries them as its
  // header. Only when both come up empty does AppSearchEmptyView take over.
  return (
    <SearchScreen
      header={<SearchHeader {...controls} autofocus title={t('SEARCH.EXPLORE.TITLE')} />}
      tabsHeight={tabsHeight}
    >
      {controls.activeTab === 'perps' ? (
        <PerpsSearchList searchTerm={controls.searchTerm} />
      ) : (
        <SearchResults
          controls={controls}
          header={onChain}
          noResults={
            onChain ? (
              <SearchList data={[]} header={onChain} renderItem={null} />
            ) : (
              <AppSearchEmptyView controls={controls} onRowClick={open} renderItem={renderAsset} />
            )
          }
          renderAsset={renderAsset}
          renderHeader={(entry) => (
            <CountingHeaderItem entry={entry} onShowMore={controls.onTabChange} />
          )}
          results={results}
        />
      )}
    </SearchScreen>
  );
}
