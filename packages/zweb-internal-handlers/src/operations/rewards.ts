import { operation, query } from '../operation';
import { resultOf, selectResult } from '../selectors';
import type { TypeOf } from '../shape';
import * as shape from '../shape';

export interface IncentivePlan {
  /** Also names the plan's texts in the content service. */
  name: string;
  plan_type: string;
  /** Each a text, or a record whose one key names the kind; the reward likewise. */
  conditions: unknown[];
  reward: unknown;
  /** ISO 8601. */
  plan_expiry_date?: string;
  /** Present while the customer is enrolled. */
  instance?: {
    reward_status: string;
    completed: boolean;
    expired: boolean;
    /** The state is "waiting" until the protected trade is made. */
    loss_protection?: {
      /** `end` is that of the time to make the trade in, and after it that of the cover. */
      first_trade: { state: string; timestamps?: { end?: string } };
    };
  };
  /** The plan's terms. */
  landing_page_url?: string;
  loss_protection?: {
    /** The currency of both amounts. */
    asset: string;
    spend_amount: string;
    max_reimbursement_amount: string;
    /** The coins whose first buy is covered. */
    eligible_assets: string[];
  };
  /** Present once enrolled in a deposit match. The times here and below are Unix seconds. */
  deposit_match?: { reward_status?: string; grace_period_ends_at?: number | string };
  deposit_match_plan_info?: { reward_hold_ends_at?: number | string };
}

const depositMatchPlan = shape.record({
  plan_name: shape.text,
  /** "active" for a running plan. */
  reward_status: shape.text,
  /** In US dollars. */
  withdrawal_headroom: shape.record({ amount: shape.decimal }),
});
export type DepositMatchPlan = TypeOf<typeof depositMatchPlan>;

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

export interface ReferralPlan {
  name: string;
  code: string;
  description?: string;
  /** How many friends were counted so far, and how many can be. */
  referrer_limits?: { current: number; maximum: number };
  /** For each friend who joins. */
  referrer_reward?: { asset_transfer?: { asset: string; amount: string } };
  revshare?: { is_kol_plan?: boolean } | null;
  /** ISO 8601 */
  special_promotion_expiration_date?: string;
  is_affiliate_plan?: boolean;
  is_tokenized?: boolean;
  /** Country codes, some followed by a colon and a region code. */
  eligible_regions: string[];
}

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
    select: selectResult<IncentivePlan[]>,
  },
  'preview',
);

export const {
  getLeaderboardContext,
  getLeaderboardContextCacheKeys,
  createGetLeaderboardContextQueryOptions,
  useGetLeaderboardContext,
} = query('getLeaderboardContext', {
  module: 'rewards',
  method: 'GET',
  route: '/rewards/incentives/{planName}/leaderboard',
  select: selectResult<unknown>,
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
  select: resultOf(shape.record({ entries: shape.list(depositMatchPlan) })),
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
    select: selectResult<ReferralPlan[]>,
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
    select: selectResult<ReferralPlan>,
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
