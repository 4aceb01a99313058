import { operation, query } from '../operation';
import { payload } from '../row';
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

export type RewardType = 'staking' | 'opt_in_rewards' | 'base_rewards' | 'defi';

const earnStrategy = shape.record({
  id: shape.text,
  asset: shape.text,
  /** In percent. */
  apr_estimate: shape.record({ low: shape.decimal, high: shape.decimal }),
  lock_type: shape.record({ type: shape.text, vault_type: shape.optional(shape.text) }),
  yield_source: shape.record({ type: shape.oneOf<RewardType>() }),
  can_allocate: shape.optional(shape.boolean),
  can_deallocate: shape.optional(shape.boolean),
});
export type EarnStrategy = TypeOf<typeof earnStrategy>;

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
    select: resultOf(shape.record({ items: shape.list(earnStrategy) })),
  },
  'preview',
);

const bucket = shape.record({ native: shape.decimal });

const earnAllocation = shape.record({
  strategy_id: shape.text,
  native_asset: shape.text,
  /** The total includes the others. */
  amount_allocated: shape.record({
    total: bucket,
    bonding: shape.optional(bucket),
    unbonding: shape.optional(bucket),
    exit_queue: shape.optional(bucket),
  }),
  is_utilized: shape.optional(shape.boolean),
});
export type EarnAllocation = TypeOf<typeof earnAllocation>;

export const {
  listAllocations,
  listAllocationsCacheKeys,
  createListAllocationsQueryOptions,
  useListAllocations,
} = query('listAllocations', {
  module: 'earnings',
  method: 'GET',
  route: '/earn/allocations',
  query: ['converted_asset', 'account_id', 'preferred_asset_name'],
  select: resultOf(shape.record({ items: shape.list(earnAllocation) })),
});

/** Whether each source earns by itself. One that is not offered to the customer is missing. */
export type AutoEarnSources = Partial<Record<RewardType, boolean>>;

export const {
  getAutoAllocateStatus,
  getAutoAllocateStatusCacheKeys,
  createGetAutoAllocateStatusQueryOptions,
  useGetAutoAllocateStatus,
} = query('getAutoAllocateStatus', {
  module: 'earnings',
  method: 'GET',
  route: '/earn/auto/set',
  query: ['account_id', 'preferred_asset_name'],
  select: selectResult<AutoEarnSources>,
});

export const { setAutoAllocate, setAutoAllocateCacheKeys } = operation('setAutoAllocate', {
  module: 'earnings',
  method: 'PUT',
  route: '/earn/auto/set',
  body: payload<AutoEarnSources>(),
  select: selectResult<AutoEarnSources>,
});
