import * as shared from '@frontend/zweb-internal-handlers';

export {
  createGetAssetsRatesQueryOptions,
  createGetUserAssetInfoQueryOptions,
  getAssetsRates,
  getAssetsRatesCacheKeys,
  getUserAssetInfo,
  getUserAssetInfoCacheKeys,
  useGetAssetsRates,
  useGetUserAssetInfo,
} from '@frontend/zweb-internal-handlers';

export const {
  getPortfolioSummary,
  getPortfolioSummaryCacheKeys,
  createGetPortfolioSummaryQueryOptions,
  useGetPortfolioSummary,
} = shared.bindQuery(shared.getPortfolioSummary.declaration, 'stable');
