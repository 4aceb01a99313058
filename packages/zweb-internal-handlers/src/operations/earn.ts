import { query } from '../operation';
import { resultOf, selectResult } from '../selectors';
import type { TypeOf } from '../shape';
import * as shape from '../shape';

const convertedRewards = shape.table(shape.record({ total_converted: shape.decimal }));

const estimatedRewards = shape.record({
  potential_yearly_rewards: convertedRewards,
  /** By lock type. */
  current_yearly_rewards: convertedRewards,
});
export type EstimatedRewards = TypeOf<typeof estimatedRewards>;

export const {
  estimateRewards,
  estimateRewardsCacheKeys,
  createEstimateRewardsQueryOptions,
  useEstimateRewards,
} = query(
  'estimateRewards',
  {
    module: 'earnings',
    method: 'GET',
    route: '/earn/rewards/estimate',
    query: ['converted_asset', 'account_id', 'preferred_asset_name'],
    select: resultOf(estimatedRewards),
  },
  'preview',
);

export const {
  getAllocateStrategyStatusBulk,
  getAllocateStrategyStatusBulkCacheKeys,
  createGetAllocateStrategyStatusBulkQueryOptions,
  useGetAllocateStrategyStatusBulk,
} = query(
  'getAllocateStrategyStatusBulk',
  {
    module: 'earnings',
    method: 'GET',
    route: '/earn/strategies/allocation-status',
    query: ['strategy_ids', 'account_id', 'preferred_asset_name'],
    required: true,
    select: selectResult<unknown>,
  },
  'preview',
);

export const {
  listHybridWallets,
  listHybridWalletsCacheKeys,
  createListHybridWalletsQueryOptions,
  useListHybridWallets,
} = query('listHybridWallets', {
  module: 'earnings',
  method: 'GET',
  route: '/earn/hybrid/wallets',
  query: ['account_id', 'preferred_asset_name'],
  select: selectResult<unknown>,
});

export const {
  getHybridOperations,
  getHybridOperationsCacheKeys,
  createGetHybridOperationsQueryOptions,
  useGetHybridOperations,
} = query(
  'getHybridOperations',
  {
    module: 'earnings',
    method: 'GET',
    route: '/earn/hybrid/operations/{network}',
    query: ['account_id', 'preferred_asset_name'],
    select: selectResult<{ operations: Record<string, { operation: string; status: string }> }>,
  },
  'preview',
);

export const {
  listStrategies,
  listStrategiesCacheKeys,
  createListStrategiesQueryOptions,
  useListStrategies,
} = query(
  'listStrategies',
  {
    module: 'earnings',
    method: 'GET',
    route: '/earn/strategies',
    query: ['lock_type', 'account_id', 'preferred_asset_name'],
    select: selectResult<{ items: unknown[] }>,
  },
  'preview',
);
