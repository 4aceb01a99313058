/*
 * Gathers the account, asset, rate, history and report operations under one module, so that the
 * rest of the package imports them from here. Most names pass through unchanged, while the
 * portfolio summary and detail are bound here from their shared declarations.
 */
import * as shared from '@frontend/zweb-internal-handlers';

export {
  createGetAccountBalanceQueryOptions,
  createGetAllEquitiesQueryOptions,
  createGetAssetInfoQueryOptions,
  createGetAssetsRatesQueryOptions,
  createGetHistoricalAccountBalancesQueryOptions,
  createGetOwnedAssetsQueryOptions,
  createGetPortfolioTransactionIdV2QueryOptions,
  createGetPortfolioTransactionsV2QueryOptions,
  getAccountBalance,
  getAccountBalanceCacheKeys,
  getAllEquities,
  getAllEquitiesCacheKeys,
  getAssetInfo,
  getAssetInfoCacheKeys,
  getAssetsRates,
  getAssetsRatesCacheKeys,
  getHistoricalAccountBalances,
  getHistoricalAccountBalancesCacheKeys,
  getOwnedAssets,
  getOwnedAssetsCacheKeys,
  getPortfolioTransactionIdV2,
  getPortfolioTransactionIdV2CacheKeys,
  getPortfolioTransactionsV2,
  getPortfolioTransactionsV2CacheKeys,
  listReports,
  listReportsCacheKeys,
  useGetAccountBalance,
  useGetAllEquities,
  useGetAssetInfo,
  useGetAssetsRates,
  useGetHistoricalAccountBalances,
  useGetOwnedAssets,
  useGetPortfolioTransactionIdV2,
  useGetPortfolioTransactionsV2,
  useListReports,
} from '@frontend/zweb-internal-handlers';

/**
 * These four come from the binding made here, not from the shared package's ready export of the
 * same operation. The destructured names have to match the keys that bindQuery returns.
 */
export const {
  getPortfolioSummary,
  getPortfolioSummaryCacheKeys,
  createGetPortfolioSummaryQueryOptions,
  useGetPortfolioSummary,
} = shared.bindQuery(shared.getPortfolioSummary.declaration, 'stable');

/**
 * The settings provider takes its invalidation filters from these cache keys and the portfolio
 * queries take their options from the same binding, so a change here reaches both.
 */
export const {
  getPortfolioDetail,
  getPortfolioDetailCacheKeys,
  createGetPortfolioDetailQueryOptions,
  useGetPortfolioDetail,
} = shared.bindQuery(shared.getPortfolioDetail.declaration, 'stable');
