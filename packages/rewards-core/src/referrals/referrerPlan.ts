import type { ReferralPlan } from '@frontend/zweb-internal-handlers';
import { mapPlanReward, type PlanReward } from '../incentives/planReward';

export type ReferralPlanType = 'revshare' | 'affiliate' | 'tokenized' | 'default';

/** The plan under which a customer invites others. */
export interface ReferrerPlan {
  name: string;
  /** As people should read and share it. */
  code: string;
  description?: string;
  type: ReferralPlanType;
  /** For one invited friend; missing where the plan pays none. */
  rewardPerUser?: PlanReward;
  progress?: ReferralPlan['referrer_limits'];
  /** ISO 8601; missing while no promotion runs. */
  specialPromotionExpirationDate?: string;
  hasProgress: boolean;
  isMaxedOut: boolean;
}

function getPlanType({
  revshare,
  is_affiliate_plan,
  is_tokenized,
}: ReferralPlan): ReferralPlanType {
  if (revshare) return 'revshare';
  if (is_affiliate_plan) return 'affiliate';
  return is_tokenized ? 'tokenized' : 'default';
}

export function mapReferrerPlan(plan: ReferralPlan, friendlyCode?: string): ReferrerPlan {
  const { name, code, description, referrer_limits: progress } = plan;
  const promotionEnd = plan.special_promotion_expiration_date;
  const reward = mapPlanReward(plan.reward_per_user);
  return {
    name,
    code: friendlyCode ?? code,
    description,
    type: getPlanType(plan),
    ...(reward.type !== 'nothing' && { rewardPerUser: reward }),
    ...(promotionEnd && { specialPromotionExpirationDate: promotionEnd }),
    progress,
    hasProgress: progress !== undefined && progress.current > 0,
    isMaxedOut: progress !== undefined && progress.current >= progress.maximum,
  };
}
