import { localeSelector } from '@frontend/app-core';
import { usePercentFormatter } from '@frontend/formatting-core';
import {
  getFormattedDuration,
  getMaxFeePercentage,
  type ReferrerPlan,
  useRewardAmountFormatted,
} from '@frontend/rewards-core';
import { useSelector } from 'react-redux';
import { useUserGeo } from './useUserGeo';

export interface ReferrerTextVariables {
  rewardPerUserAmount?: string;
  rewardMaxAmount?: string;
  /** Both of a revenue share, as far as they are told. */
  percentage?: string;
  duration?: string;
}

/** What the texts about a referrer’s plan are filled in with. */
export function useReferrerAccountBannerVariables(
  plan: ReferrerPlan | undefined,
): ReferrerTextVariables {
  const rewardPerUserAmount = useRewardAmountFormatted(plan?.rewardPerUser);
  const rewardMaxAmount = useRewardAmountFormatted(plan?.maxReward);
  const formatPercent = usePercentFormatter({ decimals: 'none' });
  const locale = useSelector(localeSelector);
  const geo = useUserGeo();
  if (!plan) return {};
  const { type, rewardPerUser } = plan;
  const fees =
    type === 'revshare' && rewardPerUser?.type === 'revShare' && rewardPerUser.referrerFees;
  const share = fees ? getMaxFeePercentage({ fees, ...geo }) : 0;
  return {
    rewardPerUserAmount,
    rewardMaxAmount,
    // Nobody is invited to earn 0%.
    ...(share > 0 && {
      percentage: formatPercent(share),
      duration: getFormattedDuration(plan, locale),
    }),
  };
}
