export {
  createEstimateRewardsQueryOptions,
  createGetAllocateStrategyStatusBulkQueryOptions,
  createGetUserAssetInfoQueryOptions,
  estimateRewards,
  estimateRewardsCacheKeys,
  getAllocateStrategyStatusBulk,
  getAllocateStrategyStatusBulkCacheKeys,
  getUserAssetInfo,
  getUserAssetInfoCacheKeys,
  useEstimateRewards,
  useGetAllocateStrategyStatusBulk,
  useGetUserAssetInfo,
} from '@frontend/zweb-internal-handlers';
