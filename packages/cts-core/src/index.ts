export {
  useAssetCatalogSearch,
  useAssetCatalogSearchGroup,
  useAssetPairRestrictedCheck,
  useUserRegion,
} from '@frontend/asset-catalog-search';
export * as Context from './Context';
export * as data from './data';
export type { AccountBalance, AccountBalances } from './data/getPortfolioDetail';
export type { PtlAssets } from './data/getPtlAssets';
export type { PtlQuoteBounds } from './data/getPtlQuoteLimits';
export * from './data/useGetPlaidLimits';
export * as flows from './flows';
export * from './flows/useGetBulkQuote';
export { defaultRetry, makeRetry } from './makeRetry';
export * from './operations';
export * from './quoteStatus';
// These two stand in for the plain factories of the same names.
export {
  createStatusBulkPtlQuoteQueryOptions,
  createStatusPtlQuoteV2QueryOptions,
} from './quoteStatus';
export { ZWEB_CONFIG_OVERRIDE } from './request';
export * as util from './util';
export * from './validationErrors';
