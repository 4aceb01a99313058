import { operation, query } from '../operation';
import { resultOf, selectResult } from '../selectors';
import type { TypeOf } from '../shape';
import * as shape from '../shape';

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

const referralPlan = shape.record({
  name: shape.text,
  code: shape.text,
  description: shape.optional(shape.text),
  /** How many friends were counted so far, and how many can be. */
  referrer_limits: shape.optional(shape.record({ current: shape.number, maximum: shape.number })),
  /** For each friend who joins. */
  referrer_reward: shape.optional(
    shape.record({
      asset_transfer: shape.optional(shape.record({ asset: shape.text, amount: shape.decimal })),
    }),
  ),
  revshare: shape.optional(shape.record({ is_kol_plan: shape.optional(shape.boolean) })),
  /** ISO 8601 */
  special_promotion_expiration_date: shape.optional(shape.text),
  is_affiliate_plan: shape.optional(shape.boolean),
  is_tokenized: shape.optional(shape.boolean),
  /** Country codes, some followed by a colon and a region code. */
  eligible_regions: shape.list(shape.text),
});
export type ReferralPlan = TypeOf<typeof referralPlan>;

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
  select: selectResult<unknown>,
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

export const {
  listEligibleReferralPlans,
  listEligibleReferralPlansCacheKeys,
  createListEligibleReferralPlansQueryOptions,
  useListEligibleReferralPlans,
} = query(
  'listEligibleReferralPlans',
  {
    module: 'referrals',
    method: 'GET',
    route: '/referrals/plans',
    query: ['product', 'preferred_asset_name'],
    select: resultOf(shape.list(referralPlan)),
  },
  'preview',
);

export const {
  getReferralPlan,
  getReferralPlanCacheKeys,
  createGetReferralPlanQueryOptions,
  useGetReferralPlan,
} = query(
  'getReferralPlan',
  {
    module: 'referrals',
    method: 'GET',
    route: '/referrals/plans/{code}',
    security: false,
    select: resultOf(referralPlan),
  },
  'preview',
);

export const {
  getEnrolledReferralPlan,
  getEnrolledReferralPlanCacheKeys,
  createGetEnrolledReferralPlanQueryOptions,
  useGetEnrolledReferralPlan,
} = query(
  'getEnrolledReferralPlan',
  {
    module: 'referrals',
    method: 'GET',
    route: '/referrals/enrolled',
    select: selectResult<'not_enrolled' | { enrolled: ReferralPlan }>,
  },
  'preview',
);

export const {
  getReferralPlanParticipantsSummary,
  getReferralPlanParticipantsSummaryCacheKeys,
  createGetReferralPlanParticipantsSummaryQueryOptions,
  useGetReferralPlanParticipantsSummary,
} = query(
  'getReferralPlanParticipantsSummary',
  {
    module: 'referrals',
    method: 'GET',
    route: '/referrals/participants',
    query: ['plan_name', 'preferred_asset_name'],
    required: true,
    select: selectResult<unknown>,
  },
  'preview',
);

export const {
  getReferrerRevShareSummary,
  getReferrerRevShareSummaryCacheKeys,
  createGetReferrerRevShareSummaryQueryOptions,
  useGetReferrerRevShareSummary,
} = query(
  'getReferrerRevShareSummary',
  {
    module: 'referrals',
    method: 'GET',
    route: '/referrals/revshare',
    query: ['plan_name', 'preferred_asset_name'],
    required: true,
    select: selectResult<unknown>,
  },
  'preview',
);

export const {
  listTokenSales,
  listTokenSalesCacheKeys,
  createListTokenSalesQueryOptions,
  useListTokenSales,
} = query(
  'listTokenSales',
  {
    module: 'tokenSales',
    method: 'GET',
    route: '/token-sales',
    select: selectResult<unknown>,
  },
  'preview',
);

export const {
  getTokenSaleState,
  getTokenSaleStateCacheKeys,
  createGetTokenSaleStateQueryOptions,
  useGetTokenSaleState,
} = query(
  'getTokenSaleState',
  {
    module: 'tokenSales',
    method: 'GET',
    route: '/token-sales/{saleId}',
    select: selectResult<unknown>,
  },
  'preview',
);

export const {
  getTokenSaleUserState,
  getTokenSaleUserStateCacheKeys,
  createGetTokenSaleUserStateQueryOptions,
  useGetTokenSaleUserState,
} = query(
  'getTokenSaleUserState',
  {
    module: 'tokenSales',
    method: 'GET',
    route: '/token-sales/{saleId}/user',
    select: selectResult<unknown>,
  },
  'preview',
);
