/*
 * Looks through the customer's incentives for a deposit match to offer and reports it with its
 * funding methods and the state of the request. Availability here means that such a plan was
 * found, which is stricter than the list having loaded.
 */
import { useNow } from '@frontend/hooks';
import {
  getDepositMatchExpirationDate,
  getQualifyingFundingMethods,
  isDepositMatchIncentive,
  useDepositMatchIncentiveFlag,
} from '@frontend/rewards-core';
import { useUserIncentiveList } from '@frontend/rewards-mobile';
import type { IncentivePlan } from '@frontend/zweb-internal-handlers';

/**
 * Default filter, for callers that accept whichever deposit match comes first.
 */
const anyMatch = () => true;

/** The first deposit match that still runs, of those that the caller can use. */
export function useFebDepositMatchIncentive(
  isWanted: (plan: IncentivePlan, now: number) => boolean = anyMatch,
) {
  const { isEnabled } = useDepositMatchIncentiveFlag();
  const { data, isAvailable, isLoading, refetch } = useUserIncentiveList(isEnabled);
  const now = useNow();
  // The list's own order decides between several matches. A date that cannot be parsed gives NaN,
  // and `NaN > now` is false, so such a plan is passed over like one that has ended. `isWanted` is
  // asked last and sees only deposit matches that still run.
  const incentiveDetails = isAvailable
    ? data.find(
        (plan) =>
          isDepositMatchIncentive(plan) &&
          Date.parse(getDepositMatchExpirationDate(plan, now) ?? '') > now &&
          isWanted(plan, now),
      )
    : undefined;
  return {
    incentiveDetails,
    isLoading,
    isAvailable: incentiveDetails !== undefined,
    qualifyingFundingMethods: getQualifyingFundingMethods(incentiveDetails),
    refetch,
  };
}
