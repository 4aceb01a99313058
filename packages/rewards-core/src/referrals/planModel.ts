import type { EnrolledReferralPlan, ReferralPlan } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { type IncentiveCondition, mapConditions } from '../incentives/conditions';
import {
  getPlanRewardAmount,
  type PlanReward,
  type PlanRewardAmount,
  updateRewardAmount,
} from '../incentives/planReward';
import { mapReferralReward, summarizePlansReward } from './rewards';

export type ReferralPlanType = 'revshare' | 'affiliate' | 'tokenized' | 'default';

export type ReferralCondition = IncentiveCondition;
export type ReferralConditionType = ReferralCondition['type'];

interface CommonPlan {
  name: string;
  type: ReferralPlanType;
  /** What a friend has to do. */
  conditions: readonly ReferralCondition[];
  currentReward: PlanReward;
  maxReward: PlanReward;
  /** The plan pays in several steps. */
  hasMultipleRewards: boolean;
  termsPageUrl?: string;
  /** Country codes, some followed by a colon and a region code. */
  eligibleRegions: readonly string[];
}

/** The plan under which a customer invites others. */
export interface ReferrerPlan extends CommonPlan {
  /** As people should read and share it. */
  code: string;
  description?: string;
  /** For one friend; missing where the plan pays none. */
  rewardPerUser?: PlanReward;
  /** What is still to be earned. */
  remainingReward: PlanReward;
  /** With what the customer’s other plans have paid. */
  summarizedPlansReward: { current: PlanRewardAmount; max: PlanRewardAmount };
  /** Of friends. Missing while the plan is read by someone else. */
  progress?: ReferralPlan['referrer_limits'];
  isMaxedOut: boolean;
  hasProgress: boolean;
  /** The reward for each friend is drawn. */
  hasRandomizedRewardAmount: boolean;
  paidRewards: readonly PlanReward[];
  /** ISO 8601; missing while no promotion runs. */
  specialPromotionExpirationDate?: string;
  /** Of a revenue share: how long a friend’s trading pays. */
  durationSeconds?: number;
}

/** The plan that a customer joined with a friend’s code. */
export interface RefereePlan extends CommonPlan {
  isCompleted: boolean;
  isExpired: boolean;
  isPending: boolean;
  hasMultipleConditionsWithReward: boolean;
  /** Both ISO 8601. */
  enrollDate?: string;
  expiryDate?: string;
  revShareCommission?: EnrolledReferralPlan['revshare_summary'];
}

type PlanKind = Partial<
  Pick<ReferralPlan, 'kind' | 'revshare' | 'is_affiliate_plan' | 'is_tokenized'> &
    Pick<EnrolledReferralPlan, 'revshare_summary'>
>;

export function getReferralPlanType(plan: PlanKind): ReferralPlanType {
  const { kind, revshare, revshare_summary, is_affiliate_plan, is_tokenized } = plan;
  const sharesRevenue = kind === 'referral' && revshare && revshare.is_kol_plan !== true;
  if (sharesRevenue || revshare_summary) return 'revshare';
  if (is_affiliate_plan) return 'affiliate';
  return is_tokenized ? 'tokenized' : 'default';
}

export const getPlanType = getReferralPlanType;

const paysSomething = ({ reward, milestones = [] }: ReferralCondition): boolean =>
  reward.type !== 'nothing' || milestones.some(paysSomething);

const mapCommonFields = (
  plan: ReferralPlan | EnrolledReferralPlan,
  conditions: readonly ReferralCondition[],
): CommonPlan => ({
  name: plan.name,
  type: getReferralPlanType(plan),
  conditions,
  currentReward: mapReferralReward(plan.current_reward),
  maxReward: mapReferralReward(plan.max_reward),
  hasMultipleRewards: conditions.some(({ milestones = [] }) => milestones.some(paysSomething)),
  termsPageUrl: plan.landing_page_url,
  eligibleRegions: plan.eligible_regions,
});

function getRemainingReward(current: PlanReward, max: PlanReward): PlanReward {
  const left = Decimal.sub(getPlanRewardAmount(max).amount, getPlanRewardAmount(current).amount);
  return updateRewardAmount(max, Decimal.max(left, 0).toNumber());
}

/** A plan without a limit tells it as 0. */
export const isUsedUp = ({ current, maximum }: { current: number; maximum: number }): boolean =>
  maximum > 0 && current >= maximum;

/** `friendlyCode` stands for the plan’s own where a campaign has given it another name. */
export function mapReferrerPlan(
  plan: ReferralPlan,
  otherEligiblePlans: readonly ReferralPlan[] = [],
  friendlyCode?: string,
): ReferrerPlan {
  const common = mapCommonFields(plan, mapConditions({ conditions: plan.conditions }));
  const { currentReward, maxReward } = common;
  const rewardPerUser = mapReferralReward(plan.reward_per_user);
  const progress = plan.referrer_limits;
  return {
    ...common,
    code: friendlyCode ?? plan.code,
    description: plan.description,
    ...(rewardPerUser.type !== 'nothing' && { rewardPerUser }),
    remainingReward: getRemainingReward(currentReward, maxReward),
    summarizedPlansReward: summarizePlansReward({ currentReward, maxReward, otherEligiblePlans }),
    progress,
    hasProgress: progress !== undefined && progress.current > 0,
    isMaxedOut: progress !== undefined && isUsedUp(progress),
    hasRandomizedRewardAmount: rewardPerUser.type === 'dynamicPayout',
    paidRewards: (plan.paid_rewards ?? []).map(({ reward, created_at }) => ({
      ...mapReferralReward(reward),
      createdAt: created_at,
    })),
    specialPromotionExpirationDate: plan.special_promotion_expiration_date,
    durationSeconds: plan.revshare?.duration_seconds,
  };
}

/** The app may know of the verification before the plan does. */
export function mapRefereePlan(plan: EnrolledReferralPlan, isVerified: boolean): RefereePlan {
  const { status, condition_progress } = plan;
  const instance = {
    reward_status: 'incomplete' as const,
    completed: status === 'completed',
    expired: status === 'expired',
    condition_progress,
  };
  const conditions = mapConditions({ conditions: plan.conditions, instance }).map((condition) =>
    condition.type === 'verifyAccount' && isVerified
      ? { ...condition, isCompleted: true }
      : condition,
  );
  return {
    ...mapCommonFields(plan, conditions),
    isCompleted: status === 'completed',
    isExpired: status === 'expired',
    isPending: status === 'pending',
    hasMultipleConditionsWithReward: conditions.filter(paysSomething).length > 1,
    enrollDate: plan.enroll_date,
    expiryDate: plan.expiry_date,
    revShareCommission: plan.revshare_summary,
  };
}
