import { operation, query } from '../operation';
import { resultOf, selectResult } from '../selectors';
import * as shape from '../shape';

/** What comes back of a payment, in percent. */
const bixobacks = shape.record({ percentage: shape.decimal });

export interface LoyaltyLeaderboard {
  userStatus: {
    rank: number;
    /** Both are fractions. */
    percentile: number | string;
    weeklyPercentileChange: number | string;
  };
}

export type SpinGameStatus =
  'not_traded' | 'can_play_first_time' | 'can_play' | 'already_played' | 'suspended';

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
  select: selectResult<{ status: SpinGameStatus }>,
});

export const { spinToWin, spinToWinCacheKeys } = operation('spinToWin', {
  module: 'rewards',
  method: 'PUT',
  route: '/rewards/spin_to_win/spin',
  query: ['spin_version', 'preferred_asset_name'],
  select: selectResult<unknown>,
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
    select: selectResult<{ tierPoints?: number }>,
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
