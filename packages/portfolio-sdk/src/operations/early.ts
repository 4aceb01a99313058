import * as shared from '@frontend/zweb-internal-handlers';

export const {
  getPortfolioSummary,
  getPortfolioSummaryCacheKeys,
  createGetPortfolioSummaryQueryOptions,
  useGetPortfolioSummary,
} = shared.bindQuery(shared.getPortfolioSummary.declaration, 'early');

export const {
  getPortfolioDetail,
  getPortfolioDetailCacheKeys,
  createGetPortfolioDetailQueryOptions,
  useGetPortfolioDetail,
} = shared.bindQuery(shared.getPortfolioDetail.declaration, 'early');

export const {
  getOwnedAssets,
  getOwnedAssetsCacheKeys,
  createGetOwnedAssetsQueryOptions,
  useGetOwnedAssets,
} = shared.bindQuery(shared.getOwnedAssets.declaration, 'early');

export const {
  getAccountBalance,
  getAccountBalanceCacheKeys,
  createGetAccountBalanceQueryOptions,
  useGetAccountBalance,
} = shared.bindQuery(shared.getAccountBalance.declaration, 'early');

export const {
  getHistoricalAccountBalances,
  getHistoricalAccountBalancesCacheKeys,
  createGetHistoricalAccountBalancesQueryOptions,
  useGetHistoricalAccountBalances,
} = shared.bindQuery(shared.getHistoricalAccountBalances.declaration, 'early');

export const {
  getPortfolioTransactionsV2,
  getPortfolioTransactionsV2CacheKeys,
  createGetPortfolioTransactionsV2QueryOptions,
  useGetPortfolioTransactionsV2,
} = shared.bindQuery(shared.getPortfolioTransactionsV2.declaration, 'early');

export const {
  getPortfolioTransactionIdV2,
  getPortfolioTransactionIdV2CacheKeys,
  createGetPortfolioTransactionIdV2QueryOptions,
  useGetPortfolioTransactionIdV2,
} = shared.bindQuery(shared.getPortfolioTransactionIdV2.declaration, 'early');

export const { listReports, listReportsCacheKeys, createListReportsQueryOptions, useListReports } =
  shared.bindQuery(shared.listReports.declaration, 'early');

export const {
  getAssetInfo,
  getAssetInfoCacheKeys,
  createGetAssetInfoQueryOptions,
  useGetAssetInfo,
} = shared.bindQuery(shared.getAssetInfo.declaration, 'early');

export const {
  getAssetsRates,
  getAssetsRatesCacheKeys,
  createGetAssetsRatesQueryOptions,
  useGetAssetsRates,
} = shared.bindQuery(shared.getAssetsRates.declaration, 'early');

export const {
  getAllEquities,
  getAllEquitiesCacheKeys,
  createGetAllEquitiesQueryOptions,
  useGetAllEquities,
} = shared.bindQuery(shared.getAllEquities.declaration, 'early');

export const { readProfile, readProfileCacheKeys, createReadProfileQueryOptions, useReadProfile } =
  shared.bindQuery(shared.readProfile.declaration, 'early');
