export { getMaxAssetDecimals } from './assetDecimals';
export { assetNameForAsset, enhanceAssetForDisplay, getAssetName } from './assetNames';
export {
  allFiatAssetsSelector,
  availableRankedCryptoSelector,
  forexSelector,
} from './assetSelectors';
export { type AssetUses, getAssetUses, useAssetUses } from './assetUses';
export {
  setHasSeenBundlesIntro,
  setHasSeenEquitiesBundlesIntro,
  useBundleConfig,
  useBundlePerformanceCalculation,
  useIsBundlesEnabled,
} from './bundles';
export { useCmsConfig, useGetCmsBundle, useGetCmsBundles } from './cms';
export { shouldShowNotificationsPermissionPromptSelector } from './customerStanding';
export {
  type AssetDelistingParams,
  type Delisting,
  findDelisting,
  toAssetDelistingParams,
  useAssetDelistingDetails,
  useAssetDelistings,
} from './delistings';
export {
  isAwaitingOffer,
  useIsEquitiesEnabled,
  useIsOffered,
  useTokenizedAssetsConfig,
} from './equities/equitiesConfig';
export { useEquitiesQuery } from './equities/equitiesQueries';
export { useEquitiesSearch, usePrefetchEquities } from './equities/equitiesSearch';
export {
  EQUITY_QUOTE_ASSET,
  getEquityFallbackValues,
  getEquitySymbol,
  parseSymbol,
} from './equities/equitySymbols';
export {
  getUnifiedSymbolAliasesFromResolvers,
  UnifiedEquitiesHoldexVisibility,
  useUnifiedEquitiesHoldexVisibility,
  useUnifiedSearchTickerInfo,
} from './equities/holdex';
export {
  isCanadianAccountSelector,
  isEEAUserSelector,
  isUSAccountSelector,
} from './equities/region';
export { useEquityTicker } from './equities/useEquityTicker';
export { NO_ASSETS } from './filters/sortAssets';
export { useFilteredAssetsAndEquities } from './filters/useFilteredAssetsAndEquities';
export { type Perpetual, useSortedPerps } from './filters/useSortedPerps';
export { useHapticFeedback, useTriggerHapticFeedback } from './haptics';
export {
  DEFAULT_PORTFOLIO_DETAIL_REFETCH_INTERVAL,
  type HeldAsset,
  type HeldAssets,
  isOwned,
  selectHeldAssets,
  usePortfolioAssetDetail,
  usePortfolioDetail,
} from './holdings/portfolioDetail';
export {
  portfolioAssets$,
  portfolioCurrencyNonEquityList$,
  portfolioDetailAssetMap$,
  portfolioDetailByAsset$,
  portfolioDetailCurrency$,
  useHeldAsset,
} from './holdings/portfolioObservables';
export { useGetCoinColor } from './icons/coinColors';
export { ensureHexColor } from './icons/contrast';
export { getAssetClass } from './icons/getAssetClass';
export { HoldexBadge, HoldexLogo } from './icons/Holdex';
export { ListAssetIcon, TradeListAssetIcon } from './icons/listIcons';
export { StackedAssetsGroup } from './icons/StackedAssetsGroup';
export {
  getTradeAssetIcon,
  TradeAssetIcon,
  TradeFoundationAssetIcon,
} from './icons/TradeAssetIcon';
export { isSameCode, useLinkedAsset } from './linkedAsset';
export { allPricesReadAt$ } from './prices/allPricesRead';
export {
  findConversionPath,
  getPathChange,
  getPathPrice,
  getShareSymbol,
  type IsMarket,
  type PathStep,
  type Prices,
} from './prices/conversionPath';
export { displayCurrency$, useDisplayCurrency } from './prices/displayCurrency';
export { PriceTrendArrow } from './prices/PriceTrendArrow';
export type { AssetPriceInfo } from './prices/priceInfo';
export { pricesStore$ } from './prices/pricesStore';
export { changeTrend, changeTrendEnum, PriceChangeTrend } from './prices/trend';
export { isUSDG, USDG, useUSDGRepresentationDetails } from './prices/usdg';
export { useAssetPriceInfo, useAssetPriceInfoObservable } from './prices/useAssetPriceInfo';
export { useAutoConvertFormatter, useFormattedPrice } from './prices/useFormattedPrice';
export { useLiveFigure } from './prices/useLiveFigure';
export { useShareSubscriptions, useTickerSubscriptions } from './prices/useTickerSubscriptions';
export { useTrendName } from './prices/useTrendName';
export { useUSDGAutoConvert } from './prices/useUSDGAutoConvert';
export {
  isPtlAssetComingSoon,
  isPtlAssetDisabled,
  isPtlAssetHidden,
  useGetAssetStatus,
} from './ptlStatus';
export { AssetRow, type AssetRowProps } from './rows/AssetRow';
export { AssetRowPrice } from './rows/AssetRowPrice';
export { BalanceListItem } from './rows/BalanceListItem';
export { ListItemAssetTicker } from './rows/ListItemAssetTicker';
export {
  PriceListItem,
  PriceListItemSkeleton,
  PriceListItemSkeletonList,
} from './rows/PriceListItem';
export { RowChange, RowFigures } from './rows/RowFigures';
export { AssetSparkline, Sparkline, useHasRoomForSparkline } from './rows/Sparkline';
export { useIsAtRest } from './rows/useIsAtRest';
export { sortAssetsByMarketCap } from './sortAssetsByMarketCap';
export { TarselPermanentFooterBanner } from './TarselPermanentFooterBanner';
export { subscribeTradesFeed, unsubscribeTradesFeed, updateTrades } from './tradesFeed';
export { useAssetName, useAssetNames } from './useAssetName';
export { useAssetsWithData, useAssetWithData } from './useAssetsWithData';
export {
  type Allocations,
  type BundlePerformance,
  type BundleTypes,
  bundleHasEquityAssets,
  getBundleType,
  useBundleAllocationObservable,
  useBundlePerformanceByType,
} from './useBundlePerformance';
export { useIsDexEnabled } from './useDexEnabledState';
export { useFundingWays } from './useFundingWays';
export { type AssetInfoMap, useGetAssetInfoMap } from './useGetAssetInfoMap';
export { useGetTradableReferenceBundles } from './useGetTradableReferenceBundles';
export { useIsForexEnabled } from './useIsForexEnabled';
export { useUnifiedAssetDetailsNavigation } from './useUnifiedAssetDetailsNavigation';
export { useUserLifecyclePreferences } from './useUserLifecyclePreferences';
