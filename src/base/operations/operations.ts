/*
 * Offers the data operations of the app from one place. Most are passed on unchanged from the
 * shared handlers; the groups below are bound here from the declarations of their shared
 * namesakes. The import of the whole package serves these bindings, since an export that names its
 * source creates no local names.
 */
import * as shared from '@frontend/zweb-internal-handlers';

export {
  createGetAssetsRatesHistoryQueryOptions,
  createGetExternalPairsQueryOptions,
  createGetInternalWebSocketsTokenQueryOptions,
  createGetNationalBestBidOfferQueryOptions,
  createGetPairTickersQueryOptions,
  createGetProspectivePtlQuoteQueryOptions,
  createGetScheduledActionQueryOptions,
  createGetScheduledActionsQueryOptions,
  createGetTravelRuleEligibilityQueryOptions,
  createGetUserBundleQueryOptions,
  createGetUserBundlesQueryOptions,
  createListHybridWalletsQueryOptions,
  createListOAuthConnectionsQueryOptions,
  getAssetsRatesHistory,
  getAssetsRatesHistoryCacheKeys,
  getExternalPairs,
  getExternalPairsCacheKeys,
  getInternalWebSocketsToken,
  getInternalWebSocketsTokenCacheKeys,
  getMarketDataToken,
  getMarketDataTokenCacheKeys,
  getNationalBestBidOffer,
  getNationalBestBidOfferCacheKeys,
  getPairTickers,
  getPairTickersCacheKeys,
  getProspectivePtlQuote,
  getProspectivePtlQuoteCacheKeys,
  getScheduledAction,
  getScheduledActionCacheKeys,
  getScheduledActions,
  getScheduledActionsCacheKeys,
  getTermsOfService,
  getTermsOfServiceCacheKeys,
  getTravelRuleEligibility,
  getTravelRuleEligibilityCacheKeys,
  getUserBundle,
  getUserBundleCacheKeys,
  getUserBundles,
  getUserBundlesCacheKeys,
  listApprovedDevices,
  listApprovedDevicesCacheKeys,
  listHybridWallets,
  listHybridWalletsCacheKeys,
  listOAuthConnections,
  listOAuthConnectionsCacheKeys,
  useGetAssetsRatesHistory,
  useGetExternalPairs,
  useGetInternalWebSocketsToken,
  useGetNationalBestBidOffer,
  useGetPairTickers,
  useGetProspectivePtlQuote,
  useGetScheduledAction,
  useGetScheduledActions,
  useGetTravelRuleEligibility,
  useGetUserBundle,
  useGetUserBundles,
  useListHybridWallets,
  useListOAuthConnections,
} from '@frontend/zweb-internal-handlers';

/**
 * Each of these groups takes the same four things from its binding: the reader, its cache keys,
 * the factory of query options and the hook. The names are property names of the result, so they
 * have to carry the name of the declared operation exactly. The reader that is exported here is
 * the bound one, not the shared one whose declaration it is made from.
 */
export const {
  getUserAssetBlacklist,
  getUserAssetBlacklistCacheKeys,
  createGetUserAssetBlacklistQueryOptions,
  useGetUserAssetBlacklist,
} = shared.bindQuery(shared.getUserAssetBlacklist.declaration, 'stable');

export const {
  getPtlFeeDiscounts,
  getPtlFeeDiscountsCacheKeys,
  createGetPtlFeeDiscountsQueryOptions,
  useGetPtlFeeDiscounts,
} = shared.bindQuery(shared.getPtlFeeDiscounts.declaration, 'stable');

/**
 * Exported from this module only; the index beside it does not pass this group on.
 */
export const {
  getOpenOrders,
  getOpenOrdersCacheKeys,
  createGetOpenOrdersQueryOptions,
  useGetOpenOrders,
} = shared.bindQuery(shared.getOpenOrders.declaration, 'stable');

export const {
  getAllExternalMarkets,
  getAllExternalMarketsCacheKeys,
  createGetAllExternalMarketsQueryOptions,
  useGetAllExternalMarkets,
} = shared.bindQuery(shared.getAllExternalMarkets.declaration, 'stable');

export const {
  getEnrolledReferralPlan,
  getEnrolledReferralPlanCacheKeys,
  createGetEnrolledReferralPlanQueryOptions,
  useGetEnrolledReferralPlan,
} = shared.bindQuery(shared.getEnrolledReferralPlan.declaration, 'stable');

/**
 * An operation named "list" keeps that word in all four names, where the others have "get".
 */
export const {
  listAscendoAccounts,
  listAscendoAccountsCacheKeys,
  createListAscendoAccountsQueryOptions,
  useListAscendoAccounts,
} = shared.bindQuery(shared.listAscendoAccounts.declaration, 'stable');
