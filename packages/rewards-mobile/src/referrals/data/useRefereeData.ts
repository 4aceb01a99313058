/*
 * Reads the plan that the customer has joined as an invited friend and maps it for the screens.
 * The inner hook runs the query, and the outer one adds the access check to it.
 */
import { mapRefereePlan, useGetEnrolledReferralPlan } from '@frontend/rewards-core';
import type {
  EnrolledReferralPlan,
  EnrolledReferralPlanResult,
} from '@frontend/zweb-internal-handlers';
import { requestOptions } from './initiator';
import { useIsVerified } from './useIsVerified';
import { refetchWhile, useReferralAccess } from './useReferralAccess';

/**
 * Nothing loaded and 'not_enrolled' both end as null, so callers cannot tell them apart here.
 */
export const getEnrolledReferralPlanData = (
  result: EnrolledReferralPlanResult | undefined,
): EnrolledReferralPlan | null => (result && result !== 'not_enrolled' ? result.enrolled : null);

export function useRefereeEnrolledPlan(options: { enabled?: boolean; staleTime?: number } = {}) {
  const isVerified = useIsVerified();
  return useGetEnrolledReferralPlan({
    params: { options: requestOptions },
    options: {
      ...options,
      select({ data }) {
        const plan = getEnrolledReferralPlanData(data?.result);
        return plan ? mapRefereePlan(plan, isVerified) : null;
      },
    },
  });
}

/** The plan that the customer joined with a friend’s code. */
export function useRefereeData({ blockQuery = false } = {}) {
  // Guards three things: the query, the refetch, and the data, so that a plan still in the cache
  // is not shown once access is gone.
  const isEnabled = useReferralAccess(blockQuery);
  const { data, refetch, ...query } = useRefereeEnrolledPlan({ enabled: isEnabled });
  return {
    ...query,
    isEnabled,
    data: (isEnabled && data) || undefined,
    refetch: refetchWhile(isEnabled, refetch),
  };
}
