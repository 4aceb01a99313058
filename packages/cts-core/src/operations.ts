import * as shared from '@frontend/zweb-internal-handlers';

export const {
  getPtlAssets,
  getPtlAssetsCacheKeys,
  createGetPtlAssetsQueryOptions,
  useGetPtlAssets,
} = shared.bindQuery(shared.getPtlAssets.declaration, 'fixed');

export const {
  instantMethods,
  instantMethodsCacheKeys,
  createInstantMethodsQueryOptions,
  useInstantMethods,
} = shared.bindQuery(shared.instantMethods.declaration, 'fixed');

export const {
  getReferenceBundles,
  getReferenceBundlesCacheKeys,
  createGetReferenceBundlesQueryOptions,
  useGetReferenceBundles,
} = shared.bindQuery(shared.getReferenceBundles.declaration, 'fixed');

export const {
  getUserAssetInfo,
  getUserAssetInfoCacheKeys,
  createGetUserAssetInfoQueryOptions,
  useGetUserAssetInfo,
} = shared.bindQuery(shared.getUserAssetInfo.declaration, 'fixed');

export const { getAccountBalance, getAccountBalanceCacheKeys } = shared.bindOperation(
  shared.getAccountBalance.declaration,
  'fixed',
);

export const { readProfile, readProfileCacheKeys, createReadProfileQueryOptions, useReadProfile } =
  shared.bindQuery(shared.readProfile.declaration, 'fixed');

export const {
  getPortfolioDetail,
  getPortfolioDetailCacheKeys,
  createGetPortfolioDetailQueryOptions,
  useGetPortfolioDetail,
} = shared.bindQuery(shared.getPortfolioDetail.declaration, 'fixed');

export const {
  getScheduledActions,
  getScheduledActionsCacheKeys,
  createGetScheduledActionsQueryOptions,
  useGetScheduledActions,
} = shared.bindQuery(shared.getScheduledActions.declaration, 'fixed');

export const {
  getScheduledAction,
  getScheduledActionCacheKeys,
  createGetScheduledActionQueryOptions,
  useGetScheduledAction,
} = shared.bindQuery(shared.getScheduledAction.declaration, 'fixed');

export const {
  getScheduledActionLimits,
  getScheduledActionLimitsCacheKeys,
  createGetScheduledActionLimitsQueryOptions,
  useGetScheduledActionLimits,
} = shared.bindQuery(shared.getScheduledActionLimits.declaration, 'fixed');

export const {
  getScheduledActionHistory,
  getScheduledActionHistoryCacheKeys,
  createGetScheduledActionHistoryQueryOptions,
  useGetScheduledActionHistory,
} = shared.bindQuery(shared.getScheduledActionHistory.declaration, 'fixed');

export const { newBulkPtlQuote, newBulkPtlQuoteCacheKeys } = shared.bindOperation(
  shared.newBulkPtlQuote.declaration,
  'fixed',
);

export const { getPtlQuoteLimits, useGetPtlQuoteLimits } = shared.bindQuery(
  shared.getPtlQuoteLimits.declaration,
  'fixed',
);

export const { getPtlQuoteLimitsV2, getPtlQuoteLimitsV2CacheKeys } = shared.bindOperation(
  shared.getPtlQuoteLimitsV2.declaration,
  'fixed',
);

export const {
  getBulkPtlQuoteLimits,
  getBulkPtlQuoteLimitsCacheKeys,
  createGetBulkPtlQuoteLimitsQueryOptions,
  useGetBulkPtlQuoteLimits,
} = shared.bindQuery(shared.getBulkPtlQuoteLimits.declaration, 'fixed');

export const { statusPtlQuoteV2, statusPtlQuoteV2CacheKeys, createStatusPtlQuoteV2QueryOptions } =
  shared.bindQuery(shared.statusPtlQuoteV2.declaration, 'fixed');

export const {
  statusBulkPtlQuote,
  statusBulkPtlQuoteCacheKeys,
  createStatusBulkPtlQuoteQueryOptions,
} = shared.bindQuery(shared.statusBulkPtlQuote.declaration, 'fixed');

export const {
  getEquityMarketHours,
  getEquityMarketHoursCacheKeys,
  createGetEquityMarketHoursQueryOptions,
  useGetEquityMarketHours,
} = shared.bindQuery(shared.getEquityMarketHours.declaration, 'fixed');

export const { useGetProspectivePtlQuote } = shared.bindQuery(
  shared.getProspectivePtlQuote.declaration,
  'fixed',
);

export const { newPtlQuote, newPtlQuoteCacheKeys } = shared.bindOperation(
  shared.newPtlQuote.declaration,
  'fixed',
);

export const { executePtlQuote } = shared.bindOperation(
  shared.executePtlQuote.declaration,
  'fixed',
);

export const { cancelPtlQuote } = shared.bindOperation(shared.cancelPtlQuote.declaration, 'fixed');

export const { executeBulkPtlQuote } = shared.bindOperation(
  shared.executeBulkPtlQuote.declaration,
  'fixed',
);

export const { getSweepableAssetsCacheKeys, useGetSweepableAssets } = shared.bindQuery(
  shared.getSweepableAssets.declaration,
  'fixed',
);

export const { newDustSweepQuote, newDustSweepQuoteCacheKeys } = shared.bindOperation(
  shared.newDustSweepQuote.declaration,
  'fixed',
);

export const { useGetBundleQuoteLimits } = shared.bindQuery(
  shared.getBundleQuoteLimits.declaration,
  'fixed',
);

export const { useGetProspectiveBundleQuote } = shared.bindQuery(
  shared.getProspectiveBundleQuote.declaration,
  'fixed',
);

export const { newBundleQuote, newBundleQuoteCacheKeys } = shared.bindOperation(
  shared.newBundleQuote.declaration,
  'fixed',
);

export const { createScheduledAction } = shared.bindOperation(
  shared.createScheduledAction.declaration,
  'fixed',
);

export const { updateScheduledAction } = shared.bindOperation(
  shared.updateScheduledAction.declaration,
  'fixed',
);

export const { getScheduledActionRequest } = shared.bindOperation(
  shared.getScheduledActionRequest.declaration,
  'fixed',
);

export const { cancelScheduledAction } = shared.bindOperation(
  shared.cancelScheduledAction.declaration,
  'fixed',
);

export const { getOpenOrders, getOpenOrdersCacheKeys, useGetOpenOrders } = shared.bindQuery(
  shared.getOpenOrders.declaration,
  'fixed',
);

export const { cancelOrder } = shared.bindOperation(shared.cancelOrder.declaration, 'fixed');

export const {
  getAllAssets,
  getAllAssetsCacheKeys,
  createGetAllAssetsQueryOptions,
  useGetAllAssets,
} = shared.bindQuery(shared.getAllAssets.declaration, 'fixed');

export const { newPtlQuoteV2, newPtlQuoteV2CacheKeys } = shared.bindOperation(
  shared.newPtlQuoteV2.declaration,
  'fixed',
);
