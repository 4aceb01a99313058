/*
 * Joins both sides of the referral programme, inviting others and being invited, into one state
 * for the screens. It loads when either side loads and reports which role the customer has now.
 */
import type { RefereePlan, ReferrerPlans } from '@frontend/rewards-core';
import { useRefereeData } from './useRefereeData';
import { useReferrerData } from './useReferrerData';

export type ReferralUserType = 'referee' | 'referrer';

/** As long as a customer works on a friend’s invitation, their own invitations stand back. */
export function getReferralUserType(
  referrerPlans: ReferrerPlans | undefined,
  refereePlan: RefereePlan | undefined,
): ReferralUserType | undefined {
  // The order matters: a pending invitation wins even if the customer could invite others too.
  // Once it is no longer pending, the same customer counts as a referrer, provided a plan has a
  // name.
  if (refereePlan?.name && refereePlan.isPending) return 'referee';
  const { specialEventPlan, defaultPlan } = referrerPlans ?? {};
  return specialEventPlan?.name || defaultPlan?.name ? 'referrer' : undefined;
}

export interface ReferralPlansData {
  isLoading: boolean;
  /** Whatever is still loading has failed before. */
  isTriedAgain?: boolean;
  isRefreshing: boolean;
  error?: Error | null;
  /** Resolves once both sides are in, however that went. */
  refetch: () => Promise<unknown>;
  referralUserType?: ReferralUserType;
  referrerPlans?: ReferrerPlans;
  refereePlan?: RefereePlan;
}

export function useReferralPlansData({ blockQueries = false } = {}): ReferralPlansData {
  const referrer = useReferrerData({ blockQuery: blockQueries });
  const referee = useRefereeData({ blockQuery: blockQueries });
  // With allSettled a failure on one side neither rejects the whole nor cuts the wait for the
  // other short.
  const refetch = () => Promise.allSettled([referrer.refetch(), referee.refetch()]);
  if (!referrer.isEnabled && !referee.isEnabled) {
    return { isLoading: false, isRefreshing: false, refetch };
  }
  // For isTriedAgain, a side that is not loading passes at once. If the referrer side is loading
  // after one failure and the referee side is in, it is true; if the referee side is on its first
  // attempt, it is false.
  return {
    isLoading: referrer.isLoading || referee.isLoading,
    isTriedAgain: [referrer, referee].every(
      (side) => !side.isLoading || side.errorUpdateCount > 0 || side.failureCount > 0,
    ),
    isRefreshing: referrer.isRefetching || referee.isRefetching,
    error: referrer.error ?? referee.error,
    refetch,
    referralUserType: getReferralUserType(referrer.data, referee.data),
    referrerPlans: referrer.data,
    refereePlan: referee.data,
  };
}
