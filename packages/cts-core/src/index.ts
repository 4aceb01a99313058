export {
  useAssetCatalogSearch,
  useAssetCatalogSearchGroup,
  useAssetPairRestrictedCheck,
  useUserRegion,
} from '@frontend/asset-catalog-search';
export type {
  BulkQuote,
  BundleQuote,
  PaymentData,
  PtlQuote,
  PtlQuoteRequest,
  QueuedEquityOrder,
  RecurringInterval,
  ScheduledTrigger,
} from '@frontend/zweb-internal-handlers';
export * as Context from './Context';
export * as data from './data';
export type { InstantMethods } from './data/getInstantMethods';
export type { AccountBalance, AccountBalances } from './data/getPortfolioDetail';
export { findPtlAsset, type PtlAssets } from './data/getPtlAssets';
export type { PtlQuoteBounds } from './data/getPtlQuoteLimits';
export type * from './data/paymentMethods';
export { remainingOf } from './data/paymentMethods';
export * from './data/useGetPlaidLimits';
export * from './data/usePaymentMethods';
export {
  type ExecutionOptions,
  getKeysChangedByTrade,
  type TradeOutcome,
  toTradeOutcome,
  unsettledBulkQuote,
  unsettledQuote,
} from './execution/useQuoteExecution';
export type { ExecutedQuote } from './execution/verdict';
export * as flows from './flows';
export type { BundleOrder } from './flows/bundle/getProspectiveBundleQuote';
export { useGetSweepableAssets } from './flows/dustSweeper/useDustSweeper';
export * as getQuote from './flows/getQuote';
export { useProspectiveQuote } from './flows/getQuote';
export { type FundingType, SUPPORTED_FUNDING_TYPES } from './flows/instant/executeQuote';
export { fromQuoteAsset, toQuoteAsset } from './flows/orderForm';
export * from './flows/queuedEquityOrders';
export * from './flows/scheduled/sanitizedActions';
export * from './flows/scheduled/scheduledOrderChanges';
export * from './flows/useGetBulkQuote';
export * from './flows/useSale';
export { defaultRetry, makeRetry } from './makeRetry';
export * from './marketStatus';
export * from './operations';
export * from './quoteStatus';
// These two stand in for the plain factories of the same names.
export {
  createStatusBulkPtlQuoteQueryOptions,
  createStatusPtlQuoteV2QueryOptions,
} from './quoteStatus';
export { ZWEB_CONFIG_OVERRIDE } from './request';
export * from './tradeErrors';
export * as util from './util';
export * from './validationErrors';
