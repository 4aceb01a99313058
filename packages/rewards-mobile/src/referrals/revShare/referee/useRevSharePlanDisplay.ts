/*
 * Turns a plan into the formatted values that the referee's header and subtitle show, using the
 * user's geo, the locale and the current time.
 */
import { localeSelector } from '@frontend/app-core';
import { usePercentFormatter } from '@frontend/formatting-core';
import { useNow } from '@frontend/hooks';
import {
  getFormattedDuration,
  getMaxFeePercentage,
  type RefereePlan,
} from '@frontend/rewards-core';
import { differenceInDays } from 'date-fns/differenceInDays';
import { useSelector } from 'react-redux';
import { useUserGeo } from '../../data';

export interface RevSharePlanDisplay {
  /** Missing where the backend doesn’t tell it. */
  percentage?: string;
  /** Missing for a plan without an end. */
  duration?: string;
  /** Whole days; negative once the plan is over. */
  daysLeft?: number;
}

export function useRevSharePlanDisplay(
  plan: Pick<RefereePlan, 'currentReward' | 'enrollDate' | 'expiryDate'>,
): RevSharePlanDisplay {
  const { currentReward: reward, enrollDate, expiryDate } = plan;
  const geo = useUserGeo();
  const locale = useSelector(localeSelector);
  const formatPercent = usePercentFormatter({ decimals: 'none' });
  const now = useNow();
  // A reward of another type counts as 0, which leaves the percentage out instead of showing a
  // zero.
  const share =
    reward.type === 'revShare' ? getMaxFeePercentage({ fees: reward.participantFees, ...geo }) : 0;
  // Spreading a falsy condition adds no key. An expiry date alone gives daysLeft but no duration.
  // Only full days count: 30 hours left give 1, 20 hours give 0.
  return {
    ...(share > 0 && { percentage: formatPercent(share) }),
    ...(enrollDate &&
      expiryDate && {
        duration: getFormattedDuration({ enrollDate, expiryDate }, locale, 'months'),
      }),
    ...(expiryDate && { daysLeft: differenceInDays(new Date(expiryDate), now) }),
  };
}
