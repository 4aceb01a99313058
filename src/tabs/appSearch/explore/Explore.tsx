import type { AssetEntry } from '@frontend/trade-foundation';
import { useDispatch } from 'react-redux';
import { useOptionalRoute } from '../../../base/navigation';
import { addRecentSearch } from '../../../base/preferences/preferencesSlice';
import { SearchHeader, SearchScreen } from '../../../markets/search/components/SearchHeader';
import { SearchList } from '../../../markets/search/components/SearchList';
import { SearchResults } from '../../../markets/search/components/SearchResults';
import { CountingHeaderItem } from '../../../markets/search/components/sectionHeaders';
import { useSearchControls, useSearchTabs } from '../../../markets/search/engine/useSearchControls';
import { BundleAssetListItem } from '../../../markets/search/rows/bundleRows';
import {
  SearchAssetListItem,
  useRowAvailability,
} from '../../../markets/search/rows/SearchAssetListItem';
import type { AppVariantProps } from '../../../markets/search/SearchViewFrame';
import { useTranslation } from '../../../markets/search/texts';
import { PerpsSearchList } from '../../../trading/futures/contracts/PerpsSearchList';
import { useUnifiedAssetDetailsNavigation } from '../../portfolio';
import { AppSearchEmptyView } from '../AppSearchEmptyView';
import { OnChainMatches, useOnChainMatches } from './OnChainMatches';
import { useExploreSearchList } from './useExploreSearchList';

export function Explore(data: AppVariantProps) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { navigateToAsset } = useUnifiedAssetDetailsNavigation();
  const { tabs, tabsHeight } = useSearchTabs();
  const hasPerps = useOptionalRoute('FuturesPositionSheet') !== undefined;
  const controls = useSearchControls(hasPerps ? [...tabs, 'perps'] : tabs, data.params.tab);
  const results = useExploreSearchList(data, controls);
  const availabilityOf = useRowAvailability(data, { comingSoon: false });
  const tokens = useOnChainMatches(controls);
  const onChain = tokens.length > 0 ? <OnChainMatches tokens={tokens} /> : undefined;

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
