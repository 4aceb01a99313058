export {
  createGetPairTickersQueryOptions,
  getMarketDataToken,
  getTermsOfService,
  getTermsOfServiceCacheKeys,
  useGetPtlFeeDiscounts,
  useGetUserAssetBlacklist,
  useGetUserBundle,
  useGetUserBundles,
  useListHybridWallets,
  useListOAuthConnections,
} from './operations';
