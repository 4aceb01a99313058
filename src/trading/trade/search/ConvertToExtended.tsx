/*
 * Renders the search in which the customer picks the asset that a conversion pays out. The tabs
 * feed the search controls, the controls and the loaded data feed the sections, and the sections
 * end up either in the result list or in the view for a term without matches. Both share one row
 * renderer and one pick handler, so a tap passes the same entry checks wherever the row is shown.
 */
import type { AssetTab } from '@frontend/explore-content';
import type { AssetEntry } from '@frontend/trade-foundation';
import {
  getTabResults,
  moveRecentlyTradedToTopOfTheList,
  SearchAssetListItem,
  SearchHeader,
  SearchResults,
  SearchScreen,
  useRowAvailability,
  useSearchControls,
  useSearchSections,
  useSearchTabs,
} from '../../../markets/search';

import { useTradeEntryChecks } from '../router';
import { TradeSearchEmptyView } from './TradeSearchEmptyView';
import { useTranslation } from './texts';
import { useContinueWith, type VariantProps } from './usePick';

const NOT_CONVERTIBLE: readonly AssetTab[] = ['stock', 'etf', 'bundle'];

export function ConvertToExtended({ params, ...data }: VariantProps) {
  const { t } = useTranslation();
  const { tabs, tabsHeight } = useSearchTabs(NOT_CONVERTIBLE);
  const controls = useSearchControls(tabs);
  // One parameter is a list and the other a single reference, so flat() levels them: two excluded
  // assets and the other side of the conversion give three entries, and neither gives an empty
  // list.
  const exclude = [params.excludeAssets ?? [], params.conversionOtherAsset ?? []].flat();
  const { sections, keepListable, recentlyTradedOf } = useSearchSections(data, controls, {
    exclude,
    hasOwnCurrency: true,
  });
  // The reordering stays within a section, and only the result list gets it; the empty view below
  // receives the sections in their original order.
  const recentFirst = sections.map((section) => ({
    ...section,
    assets: moveRecentlyTradedToTopOfTheList(section.assets, recentlyTradedOf(section.tab))
      .assetsWithRecentlyTraded,
  }));

  const { runTradeEntryChecks } = useTradeEntryChecks();
  const continueWith = useContinueWith(params);
  // What is received is bought, whatever pays for it.
  const pick = (asset: AssetEntry) => {
    // The callback starts pick over with the same asset, so the checks run again instead of being
    // skipped.
    if (runTradeEntryChecks('buy', asset, undefined, () => pick(asset))) continueWith(asset);
  };
  const availabilityOf = useRowAvailability(data, { comingSoon: true });
  const renderAsset = (asset: AssetEntry) => (
    <SearchAssetListItem {...availabilityOf(asset)} asset={asset} onPress={pick} />
  );

  return (
    <SearchScreen
      header={<SearchHeader {...controls} title={t('SEARCH.CONVERT_TO.TITLE')} />}
      tabsHeight={tabsHeight}
    >
      <SearchResults
        controls={controls}
        noResults={
          <TradeSearchEmptyView
            allAssets={keepListable(data.assets)}
            controls={controls}
            excludeAssets={exclude}
            mode="convert"
            onRowClick={pick}
            renderItem={renderAsset}
            sections={sections}
          />
        }
        renderAsset={renderAsset}
        results={getTabResults(recentFirst, controls.activeTab)}
      />
    </SearchScreen>
  );
}
