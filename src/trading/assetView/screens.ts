import { Asset24HRangePanelView, Asset52WRangePanelView } from './infoSheets/rangePanels';
import { assetInfoSheets } from './infoSheets/table';
import { AssetDelistingPanel } from './notices/AssetDelistingPanel';
import { CustomTargetPriceShowcaseSheet } from './pageTabs/showcase';

export const screens = {
  Asset24HRangePanel: Asset24HRangePanelView,
  Asset52WRangePanel: Asset52WRangePanelView,
  AssetDelistingPanel,
  CustomTargetPriceShowcaseSheet,
  ...assetInfoSheets,
};
