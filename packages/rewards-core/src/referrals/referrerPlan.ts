import type { ReferralPlan } from '@frontend/zweb-internal-handlers';

export type ReferralPlanType = 'revshare' | 'affiliate' | 'tokenized' | 'default';

export interface PlanReward {
  type: 'assetTransfer';
  asset: string;
  amount: string;
}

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
  const reward = plan.reward_per_user;
  const transfer = reward === 'nothing' ? undefined : reward.asset_transfer;
  return {
    name,
    code: friendlyCode ?? code,
    description,
    type: getPlanType(plan),
    ...(transfer && { rewardPerUser: { type: 'assetTransfer', ...transfer } }),
    ...(promotionEnd && { specialPromotionExpirationDate: promotionEnd }),
    progress,
    hasProgress: progress !== undefined && progress.current > 0,
    isMaxedOut: progress !== undefined && progress.current >= progress.maximum,
  };
}
