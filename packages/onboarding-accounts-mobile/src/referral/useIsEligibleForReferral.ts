/*
 * Judges whether the stored referral code's plan covers a place. The code comes from the store,
 * its plan from a query, and the plan's regions are then compared with the country and region
 * passed in.
 */
import { initiatedThrough } from '@frontend/security-mobile';
import { useGetReferralPlan } from '@frontend/zweb-internal-handlers';
import { useSelector } from 'react-redux';
import { useAccountCreationFeatureFlag } from '../flags';
import { rewardCodeSelector } from '../store/selectors';

interface Place {
  countryCode?: string;
  regionCode?: string;
}

export const toPlanRequest = (code: string) => ({
  path: { code },
  options: initiatedThrough('@frontend/monorepo-onboarding'),
});

/** Null while there is no place to judge. */
export function isEligibleIn(regions: readonly string[], { countryCode, regionCode }: Place) {
  // A region without its country can't be matched, so it is refused rather than left undecided.
  if (!countryCode) return regionCode ? false : null;
  // Entries look like `US` or `US:NY`. A known region needs the exact pair; without one, an entry
  // for the country or for a part of it is enough.
  return regionCode
    ? regions.includes(`${countryCode}:${regionCode}`)
    : regions.some((entry) => entry.split(':')[0] === countryCode);
}

export function useStoredReferralPlan() {
  const code = useSelector(rewardCodeSelector) ?? '';
  const isReferral = useAccountCreationFeatureFlag('isReferralFlowEnabled') && code !== '';
  // There is no retry, so a rejected code is reported after one request.
  const { data, isFetching, isError } = useGetReferralPlan({
    params: toPlanRequest(code),
    options: { enabled: isReferral, retry: 0, staleTime: 0 },
  });
  return { isReferral, plan: isReferral ? data : undefined, isFetching, isError };
}

export function useIsEligibleForReferral(place: Place) {
  // During a refetch or after an error the answer goes back to null, even if an earlier plan is
  // still held.
  const { isReferral, plan, isFetching, isError } = useStoredReferralPlan();
  return {
    isReferral,
    isEligible: plan && !isFetching && !isError ? isEligibleIn(plan.eligible_regions, place) : null,
    referralPlanLoading: isFetching,
    referralPlanError: isError,
  };
}
