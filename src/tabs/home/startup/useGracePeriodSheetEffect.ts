/*
 * Opens a sheet for a deposit match plan that calls for a notification, then marks the plan as
 * shown. Plans go from the incentive list through getPlansRequiringNotification into
 * useGracePeriodSheetLogic, and the effect handles just the first of those it returns.
 */
import { useNow } from '@frontend/hooks';
import { getDepositMatchDates } from '@frontend/rewards-core';
import {
  getPlansRequiringNotification,
  useGracePeriodSheetLogic,
  useUserIncentiveList,
} from '@frontend/rewards-mobile';
import { backendNow } from '@frontend/zweb-request';
import { useEffect } from 'react';
import { openOverTabs } from '../../../base/navigation';

/** Tells of each deposit match that is at risk or was taken back, one sheet after the other. */
export function useGracePeriodSheetEffect({ enabled }: { enabled: boolean }): void {
  const { data, isEnabled } = useUserIncentiveList(enabled);
  const now = useNow();
  const { plansToShow, markGracePeriodShown, markClawbackShown } = useGracePeriodSheetLogic(
    isEnabled ? getPlansRequiringNotification(data, now) : [],
  );
  const [next] = plansToShow;

  useEffect(() => {
    if (!next) return;
    const { type, incentiveDetails } = next;
    const planName = incentiveDetails.name;
    const { gracePeriodEndsAt } = getDepositMatchDates({ incentiveDetails }, backendNow());
    // The route gets milliseconds rather than a Date, or undefined for a plan without an end of
    // the grace period.
    const endsAt = gracePeriodEndsAt?.getTime();
    // Marking has to wait for a sheet that did open. Done earlier, it would count a plan as shown
    // that the customer was never told of.
    if (!openOverTabs('GracePeriodNotification', { planName, type, endsAt })) return;
    if (type === 'gracePeriod') markGracePeriodShown(planName);
    else markClawbackShown(planName);
  }, [next, markGracePeriodShown, markClawbackShown]);
}
