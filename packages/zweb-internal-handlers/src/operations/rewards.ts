import { operation, query } from '../operation';
import { resultOf, selectResult } from '../selectors';
import * as shape from '../shape';

/** What comes back of a payment, in percent. */
const bixobacks = shape.record({ percentage: shape.decimal });

export interface LoyaltyLeaderboard {
  /** Missing until the customer has points. */
  userStatus?: {
    rank: number;
    /** Both are fractions. */
    percentile?: number | string | null;
    weeklyPercentileChange?: number | string | null;
  };
  /** The best, and those around the customer. */
  entries?: readonly { rank: number; name: string; points: number }[];
}

export interface LoyaltyStatusBenefit {
  benefit: { key?: string; type?: string; multiplier?: number | string };
  available?: boolean;
}

export interface LoyaltyStatusLevel {
  name: string;
  requiredPoints: string;
  benefits?: readonly LoyaltyStatusBenefit[];
}

/** One week, in decimal text. */
export interface LoyaltyStatusActivity {
  startsOn: string;
  endsOn: string;
  totalPoints: string;
  weeklyPoints: string;
}

export interface LoyaltyStatus {
  tierPoints?: number;
  /** The name of one of the levels. */
  currentLevel?: string;
  levels?: readonly LoyaltyStatusLevel[];
  /** The latest week first. */
  activity?: readonly LoyaltyStatusActivity[];
  seasonEndDate?: string;
}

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
  ),
});

/** What one spin brought. */
export type SpinRecord = shape.TypeOf<typeof spinRecord>;

const spinHistory = shape.record({
  status: shape.oneOf<SpinGameStatus>(),
  /** In which prizes are told. */
  base_asset: shape.text,
  /** Of the game, which begins with the first spin; the first is 1. */
  today: shape.number,
  /** By day; a day without a spin is missing. */
  spins: shape.table(spinRecord),
  /** ISO 8601; missing while there is a spin, and when there won't be another. */
  next_spin_at: shape.optional(shape.text),
});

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
  select: selectResult<{ spin: SpinRecord }>,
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
    select: selectResult<LoyaltyStatus>,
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
    select: selectResult<LoyaltyLeaderboard>,
  },
  'preview',
);
