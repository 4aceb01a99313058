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
  /** Both of a revenue share. */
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
  return {
    rewardPerUserAmount,
    rewardMaxAmount,
    ...(type === 'revshare' &&
      rewardPerUser?.type === 'revShare' && {
        percentage: formatPercent(
          getMaxFeePercentage({ fees: rewardPerUser.referrerFees, ...geo }),
        ),
        duration: getFormattedDuration(plan, locale),
      }),
  };
}
