/*
 * Draws the search in which a customer picks what to buy. The params decide the tabs, the tabs
 * shape the controls, and the controls drive the list hook, whose findings fill the results, the
 * recent trades and the empty view. A press in any of these ends in the same `pick`, which tells
 * an embedding screen and then starts the buy, unless that screen leads on by itself.
 */
import type { AssetEntry } from '@frontend/trade-foundation';
import { bundleHasEquityAssets, useIsEquitiesEnabled } from '../../../markets/markets';
import {
  BundleAssetListItem,
  SearchAssetListItem,
  SearchHeader,
  SearchResults,
  SearchScreen,
  useRowAvailability,
  useSearchControls,
  useSearchTabs,
} from '../../../markets/search';

import { waitsForPrice } from './params';
import { RecentlyTraded } from './RecentlyTraded';
import { TradeSearchEmptyView } from './TradeSearchEmptyView';
import { useTranslation } from './texts';
import { useBuyEquitiesSearchList } from './useBuyEquitiesSearchList';
import { useBuyPick, type VariantProps } from './usePick';

interface BuyProps extends VariantProps {
  /** For a screen that embeds this one. */
  onAssetSelect?: (asset: AssetEntry) => void;
  /** That screen leads on by itself. */
  preventNavigationOnAssetSelect?: boolean;
}

export function Buy({ onAssetSelect, preventNavigationOnAssetSelect, ...variant }: BuyProps) {
  const { t } = useTranslation();
  const { params } = variant;
  const { hideTabs = [] } = params;
  // Params that wait for a price hide the bundles too, on top of the tabs the caller hides.
  const { tabs, tabsHeight } = useSearchTabs(
    waitsForPrice(params) ? [...hideTabs, 'bundle'] : hideTabs,
  );
  const controls = useSearchControls(tabs, params.tab);
  // What the hook returns besides these two is handed on whole to the empty view.
  const { results, recentlyTraded, ...found } = useBuyEquitiesSearchList(variant, controls);
  const availabilityOf = useRowAvailability(variant, { comingSoon: true });
  const equities = useIsEquitiesEnabled();
  const buy = useBuyPick(params);

  function pick(asset: AssetEntry) {
    onAssetSelect?.(asset);
    if (!preventNavigationOnAssetSelect) buy(asset);
  }

  // Shared with the empty view, so that its rows look and behave like the results. A bundle that
  // holds shares is disabled only for a customer who can neither trade shares nor apply to;
  // whoever can still apply may press it.
  const renderAsset = (asset: AssetEntry) =>
    asset.kind === 'bundle' ? (
      <BundleAssetListItem
        bundle={asset}
        disabled={bundleHasEquityAssets(asset.data) && !equities.canTrade && !equities.canOnboard}
        onPress={pick}
      />
    ) : (
      <SearchAssetListItem {...availabilityOf(asset)} asset={asset} onPress={pick} />
    );

  return (
    <SearchScreen
      header={<SearchHeader {...controls} title={t('SEARCH.BUY.TITLE')} />}
      tabsHeight={tabsHeight}
    >
      <SearchResults
        controls={controls}
        header={<RecentlyTraded assets={recentlyTraded} onPress={pick} />}
        noResults={
          <TradeSearchEmptyView
            {...found}
            controls={controls}
            excludeAssets={params.excludeAssets}
            mode="buy"
            onRowClick={pick}
            renderItem={renderAsset}
          />
        }
        renderAsset={renderAsset}
        results={results}
      />
    </SearchScreen>
  );
}
