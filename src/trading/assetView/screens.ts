/*
 * Maps route names to the asset page's screens, sheets and panels.
 */
import { AssetDeepLink } from './AssetDeepLink';
import { FullScreenAssetView } from './FullScreenAssetView';
import { Asset24HRangePanelView, Asset52WRangePanelView } from './infoSheets/rangePanels';
import { assetInfoSheets } from './infoSheets/table';
import { AssetDelistingPanel } from './notices/AssetDelistingPanel';
import { CustomTargetPriceShowcaseSheet } from './pageTabs/showcase';

/**
 * `RangeRow` builds the names `Asset24HRangePanel` and `Asset52WRangePanel` from its span, so they
 * must keep this form. The info sheets are spread last and would replace an entry of the same
 * name.
 */
export const screens = {
  Asset: FullScreenAssetView,
  AssetDeepLink,
  Asset24HRangePanel: Asset24HRangePanelView,
  Asset52WRangePanel: Asset52WRangePanelView,
  AssetDelistingPanel,
  CustomTargetPriceShowcaseSheet,
  ...assetInfoSheets,
};
