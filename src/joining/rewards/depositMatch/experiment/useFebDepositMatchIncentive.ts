import {
  getDepositMatchExpirationDate,
  getQualifyingFundingMethods,
  isDepositMatchIncentive,
  useDepositMatchIncentiveFlag,
} from '@frontend/rewards-core';
import { useUserIncentiveList } from '@frontend/rewards-mobile';

/** The first deposit match that still runs. */
export function useFebDepositMatchIncentive() {
  const { isEnabled } = useDepositMatchIncentiveFlag();
  const { data, isAvailable, isLoading, refetch } = useUserIncentiveList(isEnabled);
  const incentiveDetails = isAvailable
    ? data.find(
        (plan) =>
          isDepositMatchIncentive(plan) &&
          Date.parse(getDepositMatchExpirationDate(plan) ?? '') > Date.now(),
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
