import { query } from '../operation';
import { resultIfAny, resultOf } from '../selectors';
import type { TypeOf } from '../shape';
import * as shape from '../shape';
import {
  incentiveCondition as condition,
  incentiveConditionProgress,
  incentiveReward as planReward,
} from './incentives';

const commission = shape.optional(shape.decimal, 'none');

/** By the kind of trading, what its fees have brought; they are also added up. */
const commissions = shape.record({
  spot_trading: commission,
  ptl_trading: commission,
  tokenized_equity_spot_trading: commission,
  tokenized_equity_ptl_trading: commission,
  margin_trading: commission,
  futures_order_fill: commission,
});

const commissionSummary = shape.record({
  earned: shape.optional(commissions, 'none'),
  /** To be paid next. */
  upcoming: shape.optional(commissions, 'none'),
});
export type CommissionSummary = TypeOf<typeof commissionSummary>;

const commonFields = {
  name: shape.text,
  code: shape.text,
  description: shape.optional(shape.text),
  is_affiliate_plan: shape.optional(shape.boolean, 'none'),
  is_tokenized: shape.optional(shape.boolean, 'none'),
  /** Country codes, some followed by a colon and a region code. */
  eligible_regions: shape.list(shape.text),
  conditions: shape.ordered(shape.completeList(condition)),
  current_reward: shape.optional(planReward),
  max_reward: shape.optional(planReward),
  /** The plan's terms. */
  landing_page_url: shape.optional(shape.text),
};

const referralPlan = shape.record({
  ...commonFields,
  kind: shape.optional(shape.text, 'none'),
  /** The terms of a revenue share; its rates stand in the reward. */
  revshare: shape.optional(
    shape.record({
      is_kol_plan: shape.optional(shape.boolean, 'none'),
      /** How long a friend's trading pays. */
      duration_seconds: shape.optional(shape.number),
    }),
    'none',
  ),
  /** How many friends were counted so far, and how many can be: any number where that is 0. */
  referrer_limits: shape.optional(
    shape.record({ current: shape.number, maximum: shape.optional(shape.number, 'unknown', 0) }),
  ),
  /** For each friend who meets the conditions. */
  reward_per_user: planReward,
  paid_rewards: shape.optional(
    shape.list(shape.record({ reward: planReward, created_at: shape.text })),
  ),
  /** ISO 8601 */
  special_promotion_expiration_date: shape.optional(shape.text, 'none'),
});
export type ReferralPlan = TypeOf<typeof referralPlan>;

const enrolledReferralPlan = shape.record({
  ...commonFields,
  code: shape.optional(shape.text),
  status: shape.oneOf<'pending' | 'completed' | 'expired'>(),
  /** By the place of the condition in the plan's list. */
  condition_progress: shape.optional(shape.ordered(shape.completeList(incentiveConditionProgress))),
  /** Both ISO 8601. */
  enroll_date: shape.optional(shape.text),
  expiry_date: shape.optional(shape.text, 'none'),
  revshare_summary: shape.optional(commissionSummary),
});
export type EnrolledReferralPlan = TypeOf<typeof enrolledReferralPlan>;

export type EnrolledReferralPlanResult = 'not_enrolled' | { enrolled: EnrolledReferralPlan };

const participant = shape.record({
  id: shape.text,
  /** Shortened, for the friend's sake. */
  name: shape.text,
  /** ISO 8601 */
  joined_at: shape.text,
  status: shape.oneOf<'pending' | 'completed' | 'expired'>(),
  /** By the place of the condition in the plan's list. */
  condition_progress: shape.ordered(shape.completeList(incentiveConditionProgress)),
  /** What the friend has brought the referrer so far. */
  reward: shape.optional(planReward),
});
export type ReferralParticipant = TypeOf<typeof participant>;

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
    // Without a list there is no plan for the customer.
    select: resultOf(shape.optional(shape.list(referralPlan), 'none', [])),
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
    select: resultIfAny<EnrolledReferralPlanResult>(
      shape.either(shape.record({ enrolled: enrolledReferralPlan }), shape.exactly('not_enrolled')),
    ),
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
    select: resultOf(shape.record({ participants: shape.list(participant) })),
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
    select: resultOf(commissionSummary),
  },
  'preview',
);
