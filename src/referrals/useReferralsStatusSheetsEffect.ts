/*
 * Compares the referral plans with the stored preferences and opens a sheet when something has
 * changed. The hook gets the kind of change from getReferralChangeType, chooseAnnouncement turns
 * it into a route, its parameters and a record of what was seen, and the effect opens the route
 * and then saves the record.
 */
import {
  getPlanRewardAmount,
  getReferralChangeType,
  type ReferralChangeType,
  type ReferrerPlan,
  type SeenPlan,
  useReferralsPreferences,
} from '@frontend/rewards-core';
import { type ReferralPlansData, useReferralPlansData } from '@frontend/rewards-mobile';
import { useEffect } from 'react';
import { openOverTabs, openRoute, type RootParamList } from '../navigation';

interface Announcement<Name extends keyof RootParamList = keyof RootParamList> {
  route: Name;
  params: RootParamList[Name];
  /** What the customer has then been told, of which plan. */
  planName: string;
  seen: SeenPlan;
}

/**
 * Paid amount and referral count are recorded together, so one sheet updates both. The count is
 * undefined for a plan without progress.
 */
const toReferrer = (plan: ReferrerPlan): Pick<Announcement, 'planName' | 'seen'> => ({
  planName: plan.name,
  seen: {
    referrer: {
      totalPaidAmountSeen: getPlanRewardAmount(plan.currentReward).amount,
      lastSeenReferralCount: plan.progress?.current,
    },
  },
});

/** The sheet that tells of a change. */
export function chooseAnnouncement(
  change: ReferralChangeType | undefined,
  { referrerPlans = {}, refereePlan }: Pick<ReferralPlansData, 'referrerPlans' | 'refereePlan'>,
): Announcement | undefined {
  const { defaultPlan, specialEventPlan } = referrerPlans;
  // Without a refereePlan this case falls through, and the prefix check below then returns
  // undefined.
  if (change === 'refereeEarned' && refereePlan) {
    const totalPaidAmountSeen = getPlanRewardAmount(refereePlan.currentReward).amount;
    return {
      route: 'ReferralsPlanEarnedPanel',
      params: { type: 'referee', refereePlan, referrerPlan: defaultPlan },
      planName: refereePlan.name,
      seen: { referee: { totalPaidAmountSeen } },
    };
  }
  // The wording of the change picks both plan and sheet. One that starts with referrer, contains
  // SpecialEvent and ends in MaxBonusReached gets the special event plan in the limit panel; one
  // with neither of the latter parts gets the default plan in the earned panel.
  const referrerPlan = change?.includes('SpecialEvent') ? specialEventPlan : defaultPlan;
  if (!change?.startsWith('referrer') || !referrerPlan) return undefined;
  return change.endsWith('MaxBonusReached')
    ? { route: 'ReferrerLimitReachedPanel', params: { referrerPlan }, ...toReferrer(referrerPlan) }
    : {
        route: 'ReferralsPlanEarnedPanel',
        params: { type: 'referrer', referrerPlan },
        ...toReferrer(referrerPlan),
      };
}

interface StatusSheets {
  enabled?: boolean;
  /** Over the screen itself; otherwise only over the tabs. */
  fromReferralScreen?: boolean;
}

/** Tells of each reward, and of the end of a plan, once on all of the customer’s devices. */
export function useReferralsStatusSheetsEffect({
  enabled = true,
  fromReferralScreen = false,
}: StatusSheets): void {
  const { referrerPlans, refereePlan } = useReferralPlansData({ blockQueries: !enabled });
  const { preferences, updatePreferences } = useReferralsPreferences();
  // Stays undefined while disabled, so a change that is waiting alters the effect's dependency,
  // and runs it, once the hook is enabled.
  const change = enabled
    ? getReferralChangeType({ referrerPlans, refereePlan, preferences })
    : undefined;

  // biome-ignore lint/correctness/useExhaustiveDependencies: the plans are read anew all the time
  useEffect(() => {
    const announcement = chooseAnnouncement(change, { referrerPlans, refereePlan });
    if (!announcement) return;
    const { route, params, planName, seen } = announcement;
    if (!fromReferralScreen) {
      // A falsy result ends the effect before the update, so a sheet that did not open is not
      // recorded as seen.
      if (!openOverTabs(route, params)) return;
    } else openRoute(route, params);
    updatePreferences(planName, seen);
  }, [change, fromReferralScreen]);
}
