export { getTotalCoinMDerivativesCashValue } from '@frontend/trading-utils';
export type {
  AssetRate,
  PortfolioDetail,
  PortfolioDetailAsset,
  PortfolioSummary,
} from '@frontend/zweb-internal-handlers';
export * from './historicalBalances/chartCategories';
export * from './historicalBalances/chartData';
export * from './historicalBalances/chartDataHooks';
export * from './historicalBalances/chartIntervals';
export * from './historicalBalances/historicalBalancesModule';
export { HISTORICAL_BALANCES_DATA_RESOLUTION } from './historicalBalances/historyRequest';
export { chartIntervalTexts } from './historicalBalances/texts';
export * from './historicalBalances/timescales';
export * from './historicalBalances/useHistoricalBalancesDataPoints';
export * from './historicalBalances/useTimescaleStart';
export * from './initiator';
export * from './operations';
export * as earlyOperations from './operations/early';
export * from './queries/portfolioQueryOptions';
export * from './queries/useAllAssetsEverOwned';
export * from './queries/useAssetAllocations';
export * from './queries/useAssetLockedFunds';
export * from './queries/usePortfolio';
export * from './queries/usePortfolioDetailMap';
export * from './queries/useUsdQuoteRate';
export * from './reports';
export * from './settings/PortfolioSdkSettingsProvider';
export * from './settings/usePeriodicQueryInvalidation';
export * from './transactions';
export * from './transactionsV2/fetchTransactions';
export * from './transactionsV2/filters';
export * from './transactionsV2/TransactionsV2FiltersProvider';
export * from './transactionsV2/useExtendedTransactionV2';
export * from './transactionsV2/useInfiniteScrollTransactionsV2';
export * from './transactionsV2/usePaginatedTransactionsV2';
export * from './utils/assetCategories';
export * from './utils/convertPortfolioDetail';
export * from './utils/holdings';
export * from './utils/marginHealth';
