import { operation, query } from '../operation';
import { resultOf } from '../selectors';
import type { TypeOf } from '../shape';
import * as shape from '../shape';

const assetAmount = shape.record({ asset: shape.text, amount: shape.decimal });
const dollars = shape.record({ amount: shape.decimal });
const dollarsIfAny = shape.optional(
  shape.record({ amount: shape.optional(shape.decimal, 'none') }),
  'none',
);
/** Traded in a competition, in units of the first asset that it tracks. */
const volume = shape.record({ amount: shape.optional(shape.decimal, 'none') });

const denominatedTransfer = shape.record({
  /** The asset that the amount is expressed in, and the one that is paid. */
  from: shape.text,
  to: shape.text,
  amount: shape.decimal,
  to_class: shape.optional(shape.text),
});

const feeShare = shape.record({
  percentage: shape.unchecked<string>(),
  blocked_geos: shape.optional(shape.list(shape.text), 'none'),
});
const feeShares = shape.record({
  spot_trading: shape.optional(feeShare, 'none'),
  margin_trading: shape.optional(feeShare, 'none'),
  futures_order_fill: shape.optional(feeShare, 'none'),
  tokenized_equity_ptl_trading: shape.optional(feeShare, 'none'),
  tokenized_equity_spot_trading: shape.optional(feeShare, 'none'),
  ptl_trading: shape.optional(feeShare, 'none'),
});
export type FeeSharesRecord = TypeOf<typeof feeShares>;

/** One of its keys says what is paid. */
const rewardRecord = shape.record({
  asset_transfer: shape.optional(
    shape.record({
      asset: shape.text,
      amount: shape.decimal,
      class: shape.optional(shape.text),
    }),
    'none',
  ),
  denominated_asset_transfer: shape.optional(denominatedTransfer, 'none'),
  /** One of the values, each with its probability. */
  dynamic_payout: shape.optional(
    shape.record({
      distributions: shape.list(
        shape.record({ probability_percentage: shape.decimal, value: denominatedTransfer }),
      ),
    }),
    'none',
  ),
  lottery_tickets: shape.optional(shape.unchecked(), 'none'),
  revshare: shape.optional(
    shape.record({
      referrer_fees: shape.optional(feeShares, 'none'),
      participant_fees: shape.optional(feeShares, 'none'),
      payout: shape.record({
        interval: shape.optional(shape.text),
        currency: shape.text,
        lock_payments: shape.optional(shape.boolean),
        interval_start: shape.optional(shape.text),
      }),
    }),
    'none',
  ),
});
export const incentiveReward = shape.either(shape.oneOf<'nothing'>(), rewardRecord);
export type IncentiveReward = TypeOf<typeof incentiveReward>;

/** A volume to trade, or several that pay one after the other. */
const tradeVolume = shape.record({
  asset: shape.text,
  amount: shape.decimal,
  reward: shape.optional(incentiveReward, 'none'),
});
const tradeVolumeLevels = shape.record({
  milestones: shape.ordered(shape.completeList(tradeVolume)),
});

/** A text, or a record whose one key names the kind. */
export const incentiveCondition = shape.either(
  shape.oneOf<'account_verified'>(),
  shape.record({
    asset_deposit: shape.optional(
      shape.record({
        asset_amount: assetAmount,
        accepted_method_names: shape.optional(shape.list(shape.text), 'none'),
        reward: shape.optional(incentiveReward, 'none'),
      }),
      'none',
    ),
    /** On the market and as instant trades. */
    combined_trade_volume: shape.optional(tradeVolume, 'none'),
    combined_trade_volume_levels: shape.optional(tradeVolumeLevels, 'none'),
    spot_trade_volume: shape.optional(tradeVolume, 'none'),
    instant_trade_volume: shape.optional(tradeVolume, 'none'),
    instant_trade_volume_levels: shape.optional(tradeVolumeLevels, 'none'),
    futures_trade_volume: shape.optional(tradeVolume, 'none'),
    futures_trade_volume_levels: shape.optional(tradeVolumeLevels, 'none'),
    equity_trade_volume: shape.optional(tradeVolume, 'none'),
    margin_trade_volume: shape.optional(tradeVolume, 'none'),
    pay_transfers: shape.optional(
      shape.record({ count: shape.number, reward: shape.optional(incentiveReward, 'none') }),
      'none',
    ),
  }),
);
export type IncentiveConditionRecord = TypeOf<typeof incentiveCondition>;

/** How far the customer is with the condition at the same place of the plan's list. */
export const incentiveConditionProgress = shape.record({
  completed: shape.boolean,
  /** In the condition's asset. */
  amount: shape.optional(shape.decimal),
  completed_levels: shape.optional(shape.number),
});
export type IncentiveConditionProgress = TypeOf<typeof incentiveConditionProgress>;

/** The first key that is there decides. Counts are in seconds from the moment of asking. */
export interface IncentiveExpiry {
  /** ISO 8601. */
  fixed?: string;
  seconds?: number;
  whitelist_seconds?: number;
  whitelist?: { whitelist_expiry_seconds: number; enrollment_expiry_seconds: number };
}

export type IncentiveRewardStatus =
  | 'incomplete'
  | 'initial_conditions_met'
  | 'scheduled'
  | 'payment_registered'
  | 'claimed'
  | 'granted'
  | 'suspended'
  | 'disabled'
  | 'wash_trading_suspended'
  | 'invalid_too_many_rewards';

const enrolment = shape.record({
  reward_status: shape.optional(shape.oneOf<IncentiveRewardStatus>(), 'none', 'incomplete'),
  completed: shape.optional(shape.boolean, 'none', false),
  expired: shape.optional(shape.boolean, 'none', false),
  /** ISO 8601, like the next. */
  expires_on: shape.optional(shape.text, 'none'),
  /** Once a competition's prize is paid. */
  payout_date: shape.optional(shape.text, 'none'),
  condition_progress: shape.optional(shape.ordered(shape.completeList(incentiveConditionProgress))),
  lottery: shape.optional(shape.record({ ticket_count: shape.number }), 'none'),
  loss_protection: shape.optional(
    shape.record({
      /** `end` is that of the time to make the trade in, and after it that of the cover. */
      first_trade: shape.record({
        state: shape.oneOf<
          'waiting' | 'running' | 'suspended_deficit' | 'suspended_no_trade' | 'complete'
        >(),
        timestamps: shape.optional(
          shape.record({ end: shape.optional(shape.text, 'none') }),
          'none',
        ),
      }),
    }),
    'none',
  ),
  trading_challenge: shape.optional(
    shape.record({
      total_volume: shape.optional(volume, 'none'),
      estimated_share: shape.optional(
        shape.record({
          /** Blank until there is something to share. */
          reward: shape.optional(
            shape.record({
              asset: shape.optional(shape.text, 'none'),
              amount: shape.optional(shape.decimal, 'none'),
            }),
            'none',
          ),
        }),
        'none',
      ),
    }),
    'none',
  ),
});

const incentivePlan = shape.record({
  /** Also names the plan's texts in the content service. */
  name: shape.text,
  plan_type: shape.text,
  conditions: shape.optional(shape.ordered(shape.completeList(incentiveCondition)), 'none', []),
  reward: incentiveReward,
  expiry: shape.optional(shape.unchecked<IncentiveExpiry>(), 'none'),
  /** ISO 8601. Counts where neither `expiry` nor the enrolment has an end. */
  plan_expiry_date: shape.optional(shape.text, 'none'),
  /** Present while the customer is enrolled. */
  instance: shape.optional(enrolment, 'none'),
  /** The plan's terms. */
  landing_page_url: shape.optional(shape.text),
  /** The oldest version of each app that can show the plan. */
  min_supported_app_version: shape.optional(
    shape.record({
      consumer: shape.optional(shape.text, 'none'),
      pro: shape.optional(shape.text, 'none'),
    }),
    'none',
  ),
  loss_protection: shape.optional(
    shape.record({
      /** The currency of both amounts. */
      asset: shape.text,
      spend_amount: shape.decimal,
      max_reimbursement_amount: shape.decimal,
      /** The coins whose first buy is covered. */
      eligible_assets: shape.list(shape.text),
    }),
    'none',
  ),
  /** Present once enrolled in a deposit match. Amounts are in US dollars; nothing without them. */
  deposit_match: shape.optional(
    shape.record({
      running_net_deposits: dollarsIfAny,
      /** Of all participants. */
      community_running_net_deposits: dollarsIfAny,
      plan_completed: shape.optional(shape.boolean, 'none'),
      reward_payout: dollarsIfAny,
      reward_status: shape.optional(shape.text, 'none'),
      grace_period_ends_at: shape.optional(shape.unixSeconds),
      acat_transfer_info: shape.optional(
        shape.record({ pending_transfer_count: shape.optional(shape.number) }),
      ),
    }),
    'none',
  ),
  deposit_match_plan_info: shape.optional(
    shape.record({
      /** With "acat" for stocks that are moved in. */
      eligible_channels: shape.optional(shape.list(shape.text), 'none'),
      min_ned_for_payout_usd: shape.optional(shape.unchecked<number | string>()),
      individual_deposit_cap_usd: shape.optional(shape.unchecked<number | string>()),
      reward_hold_ends_at: shape.optional(shape.unixSeconds),
      payout_percentage: shape.optional(shape.unchecked<number | string>()),
    }),
    'none',
  ),
  trading_challenge_plan_info: shape.optional(
    shape.record({
      /** The first is the one that the competition is named after. */
      tracked_assets: shape.optional(
        shape.ordered(
          shape.list(shape.record({ name: shape.text, class: shape.optional(shape.text, 'none') })),
        ),
        'none',
        [],
      ),
      /** In the order in which they are shown. Without a last rank, all who remain share it. */
      prize_pools: shape.optional(
        shape.ordered(
          shape.list(
            shape.record({
              top_rank: shape.number,
              bottom_rank: shape.optional(shape.number, 'none'),
              pool_size: shape.record({ direct: assetAmount }),
            }),
          ),
        ),
        'unknown',
        [],
      ),
      qualifying_product: shape.optional(shape.oneOf<'spot' | 'futures' | 'margin'>(), 'none'),
      max_reward_amount: shape.optional(assetAmount),
      /** To win anything. */
      min_volume_threshold: shape.optional(volume),
    }),
    'none',
  ),
});
export type IncentivePlan = TypeOf<typeof incentivePlan>;

const depositMatchPlan = shape.record({
  plan_name: shape.text,
  /** "active" for a running plan. */
  reward_status: shape.text,
  /** How much may be withdrawn without harm. */
  withdrawal_headroom: shape.optional(dollars),
});
export type DepositMatchPlan = TypeOf<typeof depositMatchPlan>;

const leaderboardContext = shape.record({
  leaderboard_context: shape.record({
    /** The best, and those around the customer. */
    entries: shape.list(
      shape.record({
        rank: shape.number,
        is_current_user: shape.boolean,
        nickname: shape.optional(shape.text),
        /** In the same unit as the customer's own. */
        volume: shape.optional(shape.decimal),
      }),
    ),
  }),
});
export type LeaderboardContext = TypeOf<typeof leaderboardContext>;

export const {
  listIncentivePlans,
  listIncentivePlansCacheKeys,
  createListIncentivePlansQueryOptions,
  useListIncentivePlans,
} = query(
  'listIncentivePlans',
  {
    module: 'rewards',
    method: 'GET',
    route: '/rewards/incentives',
    query: ['enrolled', 'plan_types', 'preferred_asset_name'],
    select: resultOf(shape.list(incentivePlan)),
  },
  'preview',
);

export const { enrollIncentive, enrollIncentiveCacheKeys } = operation('enrollIncentive', {
  module: 'rewards',
  method: 'POST',
  route: '/rewards/incentives/{planName}/enroll',
  select: resultOf(incentivePlan),
});

export const {
  getLeaderboardContext,
  getLeaderboardContextCacheKeys,
  createGetLeaderboardContextQueryOptions,
  useGetLeaderboardContext,
} = query('getLeaderboardContext', {
  module: 'rewards',
  method: 'GET',
  route: '/rewards/incentives/{planName}/leaderboard',
  select: resultOf(leaderboardContext),
});

export const {
  getUserDepositMatchData,
  getUserDepositMatchDataCacheKeys,
  createGetUserDepositMatchDataQueryOptions,
  useGetUserDepositMatchData,
} = query('getUserDepositMatchData', {
  module: 'rewards',
  method: 'GET',
  route: '/rewards/deposit-match',
  // Without a list, the customer takes part in none.
  select: resultOf(
    shape.record({ entries: shape.optional(shape.list(depositMatchPlan), 'none', []) }),
  ),
});
