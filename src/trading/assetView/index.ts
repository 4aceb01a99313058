export { AssetNameGetter } from './AssetNameGetter';
export { selectedIntervalKeySelector } from './assetViewSlice';
export { getChartValues } from './chart/chartValues';
export { ASSET_CHART_PRELOAD_INTERVALS } from './chart/intervals';
export {
  MarketPriceChartPanel,
  type MarketPriceChartPanelProps,
} from './chart/MarketPriceChartPanel';
export {
  type ChartRequest,
  useCryptoMarketPriceChartModel,
  useEquityMarketPriceChartModel,
  usePageHistory,
} from './chart/models';
export { useAssetViewChartController } from './chart/useAssetViewChartController';
export { AboutAsset } from './description/About';
export { FloatingButtonsFooter, FooterButtons } from './footer/FloatingButtonsFooter';
export { usePortfolioAssetHasCashBalance } from './footer/usePortfolioAssetHasCashBalance';
export { AssetHeader } from './header/AssetHeader';
export { HeaderButton } from './header/HeaderButton';
export { useUnifiedHoldexDeepLinkResolution } from './holdex/useUnifiedHoldexDeepLinkResolution';
export { getRangeWords } from './infoSheets/texts';
export { useDelistingText } from './notices/AssetDelistingPanel';
export { openSupportArticle } from './notices/openSupportArticle';
export { noticesTexts } from './notices/texts';
export { ActivityTab } from './pageTabs/ActivityTab';
export { OrderTab } from './pageTabs/OrderTab';
export { TabbedBody } from './pageTabs/TabbedBody';
export { TAB_CONFIG, TabFrame, type TabId, type TabProps } from './pageTabs/TabFrame';
export { useOrderCreation } from './pageTabs/useOrderCreation';
export { useTabContentHeight } from './pageTabs/useTabContentHeight';
export type { AssetParams, PageAsset } from './params';
export { Section } from './sections/Section';
export { ExplainedLabel, StatListItem } from './sections/StatListItem';
export { BaseAssetRangeBar } from './sections/stats/BaseAssetRangeBar';
export { usePageRange, useRangeFormatter } from './sections/stats/usePageRange';
export { sectionTexts } from './sections/texts';
export { assetViewTexts } from './texts';
export { useCatalogueRecord, useHideAssetInfo } from './useHideAssetInfo';
export { usePageQuote } from './useLivePrice';
