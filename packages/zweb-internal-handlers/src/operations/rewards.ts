import { operation, query } from '../operation';
import { resultOf } from '../selectors';
import type { TypeOf } from '../shape';
import * as shape from '../shape';

/** What comes back of a payment, in percent. */
const bixobacks = shape.record({ percentage: shape.decimal });

const loyaltyLeaderboard = shape.record({
  /** Missing until the customer has points. */
  userStatus: shape.optional(
    shape.record({
      rank: shape.number,
      /** Both are fractions. */
      percentile: shape.optional(shape.nullable(shape.numeric)),
      weeklyPercentileChange: shape.optional(shape.nullable(shape.numeric)),
    }),
    'none',
  ),
  /** The best, and those around the customer. */
  entries: shape.optional(
    shape.list(shape.record({ rank: shape.number, name: shape.text, points: shape.number })),
  ),
});
export type LoyaltyLeaderboard = TypeOf<typeof loyaltyLeaderboard>;

const loyaltyBenefit = shape.record({
  benefit: shape.record({
    key: shape.optional(shape.text),
    type: shape.optional(shape.text),
    multiplier: shape.optional(shape.numeric),
  }),
  available: shape.optional(shape.boolean),
});
export type LoyaltyStatusBenefit = TypeOf<typeof loyaltyBenefit>;

const loyaltyLevel = shape.record({
  name: shape.text,
  requiredPoints: shape.decimal,
  benefits: shape.optional(shape.list(loyaltyBenefit)),
});
export type LoyaltyStatusLevel = TypeOf<typeof loyaltyLevel>;

/** One week. */
const loyaltyActivity = shape.record({
  startsOn: shape.text,
  endsOn: shape.text,
  totalPoints: shape.decimal,
  weeklyPoints: shape.decimal,
});
export type LoyaltyStatusActivity = TypeOf<typeof loyaltyActivity>;

const loyaltyStatus = shape.record({
  tierPoints: shape.optional(shape.number),
  /** The name of one of the levels. */
  currentLevel: shape.optional(shape.text),
  levels: shape.optional(shape.ordered(shape.list(loyaltyLevel))),
  /** The latest week first. */
  activity: shape.optional(shape.ordered(shape.list(loyaltyActivity))),
  seasonEndDate: shape.optional(shape.text),
});
export type LoyaltyStatus = TypeOf<typeof loyaltyStatus>;

export type SpinGameStatus =
  'not_traded' | 'can_play_first_time' | 'can_play' | 'already_played' | 'suspended';

const spinRecord = shape.record({
  spin_result: shape.oneOf<'winner' | 'loser' | 'already_played' | 'not_eligible'>(),
  prize: shape.optional(
    shape.record({
      denominated_reward: shape.record({ amount: shape.decimal }),
      /** The coin in which it is paid. */
      payed_reward: shape.record({ asset: shape.text }),
    }),
    'none',
  ),
});

/** What one spin brought. */
export type SpinRecord = shape.TypeOf<typeof spinRecord>;

const spinHistory = shape.summed(
  shape.record({
    status: shape.oneOf<SpinGameStatus>(),
    /** In which prizes are told. */
    base_asset: shape.text,
    /** Of the game, which begins with the first spin; the first is 1. */
    today: shape.number,
    /** By day; a day without a spin is missing. */
    spins: shape.table(spinRecord),
    /** ISO 8601; missing while there is a spin, and when there won't be another. */
    next_spin_at: shape.optional(shape.text, 'none'),
  }),
);

export const {
  getBixobacks,
  getBixobacksCacheKeys,
  createGetBixobacksQueryOptions,
  useGetBixobacks,
} = query('getBixobacks', {
  module: 'rewards',
  method: 'GET',
  route: '/rewards/spin_to_win/bixobacks',
  query: ['currency', 'preferred_asset_name'],
  required: true,
  select: resultOf(bixobacks),
});

export const {
  getSpinHistory,
  getSpinHistoryCacheKeys,
  createGetSpinHistoryQueryOptions,
  useGetSpinHistory,
} = query('getSpinHistory', {
  module: 'rewards',
  method: 'GET',
  route: '/rewards/spin_to_win/history',
  select: resultOf(spinHistory),
});

export const { spinToWin, spinToWinCacheKeys } = operation('spinToWin', {
  module: 'rewards',
  method: 'PUT',
  route: '/rewards/spin_to_win/spin',
  query: ['spin_version', 'preferred_asset_name'],
  select: resultOf(shape.record({ spin: spinRecord })),
});

export const {
  getUserStatus,
  getUserStatusCacheKeys,
  createGetUserStatusQueryOptions,
  useGetUserStatus,
} = query(
  'getUserStatus',
  {
    module: 'loyalty',
    method: 'GET',
    route: '/loyalty/v1/user-status',
    select: resultOf(loyaltyStatus),
  },
  'preview',
);

export const {
  getLeaderboard,
  getLeaderboardCacheKeys,
  createGetLeaderboardQueryOptions,
  useGetLeaderboard,
} = query(
  'getLeaderboard',
  {
    module: 'loyalty',
    method: 'GET',
    route: '/loyalty/v1/leaderboard',
    select: resultOf(loyaltyLeaderboard),
  },
  'preview',
);
