/*
 * Turns a change in the customer’s invitation plans into one sheet, and records what that sheet
 * has told. The hook loads plans and preferences, has getReferralChangeType name the change, and
 * lets chooseAnnouncement pick the route, its parameters and the record to store. An effect then
 * opens the sheet and only afterwards stores the record, so that a sheet which could not open over
 * the tabs does not count as seen.
 */
import {
  getPlanRewardAmount,
  getReferralChangeType,
  getUnseenReward,
  type RefereePlan,
  type ReferralChangeType,
  type ReferralsUiPreferences,
  type ReferrerPlan,
  type SeenPlan,
  useReferralsPreferences,
  useReferrerRewardsToSpin,
} from '@frontend/rewards-core';
import {
  markReferralsAsHot,
  type ReferralPlansData,
  useReferralPlansData,
} from '@frontend/rewards-mobile';
import { useEffect } from 'react';
import { openOverTabs, openRoute, type RootParamList } from '../../base/navigation';

interface Announcement<Name extends keyof RootParamList = keyof RootParamList> {
  route: Name;
  params: RootParamList[Name];
  /** What the customer has then been told, of which plan. Some sheets see to it themselves. */
  planName: string;
  /**
   * Absent for an expired plan and for the dynamic sheet; the effect then stores nothing.
   */
  seen?: SeenPlan;
}

interface News extends Pick<ReferralPlansData, 'referrerPlans' | 'refereePlan'> {
  preferences?: ReferralsUiPreferences;
  /** The referrer plans of which something was drawn that the customer hasn’t spun for yet. */
  plansToSpin?: readonly (ReferrerPlan | undefined)[];
}

/**
 * Records the whole amount of the current reward, not the part just earned: with 20 seen before
 * and 30 now, 30 is stored. The count of referrals goes with it, and is undefined for a plan
 * without progress.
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
  { referrerPlans = {}, refereePlan, preferences, plansToSpin = [] }: News,
): Announcement | undefined {
  // Without referrer plans both of these are undefined, and a referrer change then ends in no
  // announcement.
  const { defaultPlan, specialEventPlan } = referrerPlans;
  const seenOf = (plan: RefereePlan | ReferrerPlan) => preferences?.plans?.[plan.name];
  if (change === 'refereeExpired' && refereePlan) {
    return {
      route: 'RefereePlanExpiredPanel',
      params: { refereePlan, referrerPlan: defaultPlan },
      planName: refereePlan.name,
    };
  }
  if (change === 'refereeEarned' && refereePlan) {
    // A dynamic payout goes to its own sheet, without an earned amount and without a record to
    // store.
    if (refereePlan.maxReward.type === 'dynamicPayout') {
      return {
        route: 'ReferralsDynamicPlanEarnedPanel',
        params: { type: 'referee', refereePlan, referrerPlan: defaultPlan },
        planName: refereePlan.name,
      };
    }
    // The sheet is given only the unseen part as earned, while the total is what gets stored.
    const totalPaidAmountSeen = getPlanRewardAmount(refereePlan.currentReward).amount;
    return {
      route: 'ReferralsPlanEarnedPanel',
      params: {
        type: 'referee',
        refereePlan,
        referrerPlan: defaultPlan,
        earned: getUnseenReward(refereePlan.currentReward, seenOf(refereePlan)?.referee),
      },
      planName: refereePlan.name,
      seen: { referee: { totalPaidAmountSeen } },
    };
  }
  // A referee change without its plan also gets this far; the next line drops it, because its name
  // does not start with "referrer".
  const referrerPlan = change?.includes('SpecialEvent') ? specialEventPlan : defaultPlan;
  if (!change?.startsWith('referrer') || !referrerPlan) return undefined;
  // Compares by identity, so the caller must pass the very objects that are in referrerPlans. This
  // stands before the check of the limit: a customer who has reached it but still has a spin open
  // gets the dynamic sheet first.
  if (plansToSpin.includes(referrerPlan)) {
    return {
      route: 'ReferralsDynamicPlanEarnedPanel',
      params: { type: 'referrer', referrerPlan },
      planName: referrerPlan.name,
    };
  }
  // Any other referrer change counts as a reward, and shows what was not yet seen of it.
  return change.endsWith('MaxBonusReached')
    ? { route: 'ReferrerLimitReachedPanel', params: { referrerPlan }, ...toReferrer(referrerPlan) }
    : {
        route: 'ReferralsPlanEarnedPanel',
        params: {
          type: 'referrer',
          referrerPlan,
          earned: getUnseenReward(referrerPlan.currentReward, seenOf(referrerPlan)?.referrer),
        },
        ...toReferrer(referrerPlan),
      };
}

/**
 * Takes an undefined plan, so that the hook can be called for both plans on every render, as the
 * rules of hooks demand.
 */
const useHasRewardsToSpin = (
  plan: ReferrerPlan | undefined,
  preferences: ReferralsUiPreferences | undefined,
): boolean => useReferrerRewardsToSpin(plan, plan && preferences?.plans?.[plan.name]).length > 0;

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
  const { isLoading, referrerPlans, refereePlan } = useReferralPlansData({
    blockQueries: !enabled,
  });
  const { preferences, updatePreferences } = useReferralsPreferences();
  // A sheet is shown only once, and also says what inviting others would bring.
  const isReady = enabled && !isLoading && referrerPlans !== undefined;
  // While this is undefined, chooseAnnouncement returns nothing and the effect does nothing.
  const change = isReady
    ? getReferralChangeType({ referrerPlans, refereePlan, preferences })
    : undefined;

  const { defaultPlan, specialEventPlan } = referrerPlans ?? {};
  // A plan without open spins leaves undefined in its place. That matches nothing, since
  // chooseAnnouncement looks only for a plan that exists.
  const plansToSpin = [
    useHasRewardsToSpin(defaultPlan, preferences) ? defaultPlan : undefined,
    useHasRewardsToSpin(specialEventPlan, preferences) ? specialEventPlan : undefined,
  ];
  const announcement = chooseAnnouncement(change, {
    referrerPlans,
    refereePlan,
    preferences,
    plansToSpin,
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: the plans are read anew all the time
  useEffect(() => {
    // The announcement is a new object on every render, so depending on it would open the sheet
    // over and over. The change and the route’s name are strings and compare by value.
    if (!announcement) return;
    const { route, params, planName, seen } = announcement;
    if (!fromReferralScreen) {
      // Leaves before anything is marked or stored if the sheet did not open.
      if (!openOverTabs(route, params)) return;
      markReferralsAsHot();
    } else openRoute(route, params);
    // Stored under the plan’s name, the key by which seenOf finds it again.
    if (seen) updatePreferences(planName, seen);
  }, [change, announcement?.route, fromReferralScreen]);
}
