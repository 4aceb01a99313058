import { defineTexts } from '@frontend/monorepo-intl-legacy';
import { type PlanReward, useRewardAmountFormatted } from '@frontend/rewards-core';

const { useTranslation } = defineTexts({ 'referrals.reward.upTo': 'up to {{amount}}' });

/** What a friend’s invitation promises: "$25", or "up to $200" for what is drawn or has levels. */
export function useReferralRewardText(
  reward: PlanReward | undefined,
  hasMultipleRewards = false,
): string {
  const { t } = useTranslation();
  const amount = useRewardAmountFormatted(reward);
  const isMost = hasMultipleRewards || reward?.type === 'dynamicPayout';
  return isMost ? t('referrals.reward.upTo', { amount }) : amount;
}
