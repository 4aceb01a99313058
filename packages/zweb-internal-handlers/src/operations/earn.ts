import { operation, query } from '../operation';
import { payload } from '../row';
import { resultOf, withoutContent } from '../selectors';
import type { Shape, TypeOf } from '../shape';
import * as shape from '../shape';

/** Only their sum is told. */
const convertedRewards = shape.completeTable(shape.record({ total_converted: shape.decimal }));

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
    select: resultOf(
      shape.record({
        items: shape.list(
          shape.record({
            strategy_id: shape.text,
            status: shape.oneOf<'pending' | 'success' | 'failure'>(),
          }),
        ),
      }),
    ),
  },
  'preview',
);

/** On a chain, and run by the embedded-wallet service until the customer takes its key. */
const hybridWallet = shape.record({
  network: shape.optional(shape.text, 'unknown', 'ethereum'),
  wallet: shape.record({
    address: shape.text,
    /** "ready", "ejected", or another while it is between the two. */
    state: shape.text,
    /** Until when the key of an ejected wallet can still be shown. */
    ejection_display_expires_at: shape.optional(shape.text),
  }),
});
export type HybridWallet = TypeOf<typeof hybridWallet>;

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
  select: resultOf(shape.record({ items: shape.list(hybridWallet) })),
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
    select: resultOf(
      shape.record({
        /** By strategy. One that is not named rests. */
        operations: shape.optional(
          shape.table(
            shape.record({
              operation: shape.optional(shape.text),
              status: shape.oneOf<string>(),
            }),
          ),
          'none',
        ),
      }),
    ),
  },
  'preview',
);

export type RewardType = 'staking' | 'opt_in_rewards' | 'base_rewards' | 'defi';
export type EarnLockType = 'flex' | 'bonded' | 'timed' | 'instant' | 'custody' | 'hybrid';

const HIGHEST_RATE = 10_000;
/** In percent: "4.5" is 4.5 %. Only shown, so that an odd rate doesn't take the list with it. */
const rate = shape.refined(shape.amount, (text) => Number(text) <= HIGHEST_RATE);
const aprEstimate = shape.optional(shape.record({ low: shape.optional(rate), high: rate }));
const apy = shape.optional(rate);

const earnPromotion = shape.record({
  apr_estimate: aprEstimate,
  apy,
  start_date: shape.optional(shape.text),
  end_date: shape.optional(shape.text),
});
export type EarnPromotion = TypeOf<typeof earnPromotion>;

/** In seconds; none at all without it. */
const wait = shape.optional(shape.number, 'free');

const earnStrategy = shape.record({
  id: shape.text,
  asset: shape.text,
  lock_type: shape.record({
    type: shape.oneOf<EarnLockType>(),
    /** In seconds, between two payouts. */
    payout_frequency: shape.optional(shape.number),
    unbonding_period: wait,
    /** What a deallocated amount waits before it unbonds. */
    exit_queue_period: wait,
    /** Of a vault on a chain: "balanced", "high_yield" or "frontier_high_yield". */
    vault_type: shape.optional(shape.text, 'none'),
    /** Of a hybrid strategy, in percent. */
    apy,
  }),
  apr_estimate: aprEstimate,
  /** Of any other strategy, in percent. */
  apy,
  /** Only the first counts. */
  promotions: shape.optional(shape.ordered(shape.list(earnPromotion))),
  can_allocate: shape.optional(shape.boolean, 'none'),
  can_deallocate: shape.optional(shape.boolean, 'none'),
  yield_source: shape.record({ type: shape.oneOf<RewardType>() }),
  /** The least that one allocation may be, and that may stay when a part is taken out. */
  user_min: shape.optional(shape.decimal, 'free'),
  /** The most that the customer may hold in it. */
  user_cap: shape.optional(shape.decimal, 'free'),
  /** By reward asset; only the first entry within counts. */
  reward_assets: shape.optional(
    shape.table(shape.table(shape.record({ apr_estimate: aprEstimate }))),
  ),
  tags: shape.optional(shape.list(shape.text)),
});
export type EarnStrategy = TypeOf<typeof earnStrategy>;

const strategiesList = shape.record({
  items: shape.optional(shape.list(earnStrategy), 'none', []),
});
export type StrategiesList = TypeOf<typeof strategiesList>;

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
    select: resultOf(strategiesList),
  },
  'preview',
);

const converted = shape.optional(shape.decimal, 'none', '0');

/** In the strategy's asset, and in the currency that the list names. */
const earnAmount = shape.record({ native: shape.decimal, converted });
export type EarnAmount = TypeOf<typeof earnAmount>;

const earnParts = shape.list(
  shape.record({
    native: shape.decimal,
    converted,
    created_at: shape.optional(shape.text),
    expires: shape.optional(shape.text),
  }),
);

const earnBucket = shape.record({
  native: shape.decimal,
  converted,
  /** The separate amounts in this state, where the backend tells them apart. */
  allocations: shape.optional(earnParts),
});
export type EarnBucket = TypeOf<typeof earnBucket>;

/** Nothing is in a state that is not named. */
const movingBucket = shape.optional(earnBucket, 'none');

const nativeReward = shape.optional(shape.record({ native: shape.decimal }));

const earnPayout = shape.record({
  accumulated_reward: nativeReward,
  accumulated_and_estimated_reward: nativeReward,
  period_start: shape.optional(shape.text),
  period_end: shape.optional(shape.text),
});
export type EarnPayout = TypeOf<typeof earnPayout>;

const earnAllocation = shape.record({
  strategy_id: shape.text,
  native_asset: shape.text,
  /** The total includes the others. */
  amount_allocated: shape.record({
    total: shape.record({
      native: shape.decimal,
      converted,
      /** What a fixed term holds. */
      allocations: shape.optional(earnParts, 'none'),
    }),
    bonding: movingBucket,
    unbonding: movingBucket,
    pending: movingBucket,
    exit_queue: movingBucket,
    deallocating: movingBucket,
  }),
  total_rewarded: shape.optional(earnAmount),
  total_rewarded_usd: shape.optional(shape.record({ converted: shape.decimal })),
  payout: shape.optional(earnPayout),
  /** Follows the balance by itself. */
  auto_allocate: shape.optional(shape.boolean, 'none'),
  is_utilized: shape.optional(shape.boolean),
});
export type EarnAllocation = TypeOf<typeof earnAllocation>;

const allocationsList = shape.summed(
  shape.record({
    items: shape.optional(
      shape.list(earnAllocation, ({ amount_allocated }) => amount_allocated !== undefined),
      'none',
      [],
    ),
    /** The currency of every converted amount. */
    converted_asset: shape.optional(shape.text),
    auto_allocate: shape.optional(
      shape.record({ eligible: shape.optional(shape.boolean, 'none') }),
      'none',
    ),
    /** Since the start. */
    total_rewarded_usd_by_lock_type: shape.optional(shape.completeTable(shape.decimal)),
  }),
);
export type AllocationsList = TypeOf<typeof allocationsList>;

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
  select: resultOf(allocationsList),
});

const earnOperationStatus = shape.record({
  /** Of the latest; "success" too where there was none. */
  status: shape.oneOf<'pending' | 'success' | 'failure'>(),
  /**
   * Tells one operation from the next: after a lost answer, an id that is still the one from
   * before means that the request never arrived. There is none before the first.
   */
  id: shape.optional(shape.text, 'none'),
});
export type EarnOperationStatus = TypeOf<typeof earnOperationStatus>;

export interface AllocateStrategyPayload {
  amount: string;
  /** Of the conversion that pays for a part of it. */
  quote_id?: string;
}

/** What is sent is under way once this has answered; its status tells how it ended. */
export const { allocateStrategy, allocateStrategyCacheKeys } = operation('allocateStrategy', {
  module: 'earnings',
  method: 'POST',
  route: '/earn/strategies/{strategyId}/allocate',
  query: ['account_id', 'preferred_asset_name'],
  body: payload<AllocateStrategyPayload>(),
  select: withoutContent,
});

export interface DeallocateStrategyPayload {
  amount: string;
  transfer_target_strategy_id?: string;
}

export const { deallocateStrategy, deallocateStrategyCacheKeys } = operation('deallocateStrategy', {
  module: 'earnings',
  method: 'POST',
  route: '/earn/strategies/{strategyId}/deallocate',
  query: ['account_id', 'preferred_asset_name'],
  body: payload<DeallocateStrategyPayload>(),
  select: withoutContent,
});

export const {
  getAllocateStrategyStatus,
  getAllocateStrategyStatusCacheKeys,
  createGetAllocateStrategyStatusQueryOptions,
  useGetAllocateStrategyStatus,
} = query('getAllocateStrategyStatus', {
  module: 'earnings',
  method: 'GET',
  route: '/earn/strategies/{strategyId}/allocate/status',
  query: ['account_id', 'preferred_asset_name'],
  select: resultOf(earnOperationStatus),
});

export const {
  getDeallocateStrategyStatus,
  getDeallocateStrategyStatusCacheKeys,
  createGetDeallocateStrategyStatusQueryOptions,
  useGetDeallocateStrategyStatus,
} = query('getDeallocateStrategyStatus', {
  module: 'earnings',
  method: 'GET',
  route: '/earn/strategies/{strategyId}/deallocate/status',
  query: ['account_id', 'preferred_asset_name'],
  select: resultOf(earnOperationStatus),
});

/** Only their sum is told. */
const ledgerPeriods = shape.record({
  items: shape.completeList(
    shape.record({
      period_start: shape.text,
      /** Not every period has brought some. */
      rewards: shape.optional(
        shape.record({
          total_amount_usd: shape.optional(shape.record({ converted: shape.decimal }), 'none'),
        }),
        'none',
      ),
    }),
  ),
});
export type EarnLedgerPeriod = TypeOf<typeof ledgerPeriods>['items'][number];

/** The customer's ledger entries, summed for each period; the latest first. */
export const {
  listLedgersAgg,
  listLedgersAggCacheKeys,
  createListLedgersAggQueryOptions,
  useListLedgersAgg,
} = query('listLedgersAgg', {
  module: 'earnings',
  method: 'GET',
  route: '/earn/ledgers/aggregated',
  query: [
    'ledger_type',
    'lock_type',
    'converted_asset',
    'period',
    'limit',
    'account_id',
    'preferred_asset_name',
  ],
  select: resultOf(ledgerPeriods),
});

const ledgerEntries = shape.record({
  items: shape.list(
    shape.record({
      id: shape.text,
      type: shape.oneOf<'allocation' | 'deallocation' | 'reward'>(),
      strategy_id: shape.optional(shape.text),
      asset: shape.text,
      amount: earnAmount,
      time: shape.text,
    }),
  ),
});
export type EarnLedgerEntry = TypeOf<typeof ledgerEntries>['items'][number];

export const { listLedgers, listLedgersCacheKeys, createListLedgersQueryOptions, useListLedgers } =
  query('listLedgers', {
    module: 'earnings',
    method: 'GET',
    route: '/earn/ledgers',
    query: [
      'ledger_type',
      'lock_type',
      'converted_asset',
      'limit',
      'account_id',
      'preferred_asset_name',
    ],
    select: resultOf(ledgerEntries),
  });

/** Whether each source earns by itself. One that is not offered to the customer is missing. */
const autoEarnSources = shape.table(shape.boolean) as Shape<Partial<Record<RewardType, boolean>>>;
export type AutoEarnSources = TypeOf<typeof autoEarnSources>;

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
  select: resultOf(autoEarnSources),
});

export const { setAutoAllocate, setAutoAllocateCacheKeys } = operation('setAutoAllocate', {
  module: 'earnings',
  method: 'PUT',
  route: '/earn/auto/set',
  body: payload<AutoEarnSources>(),
  select: resultOf(autoEarnSources),
});
