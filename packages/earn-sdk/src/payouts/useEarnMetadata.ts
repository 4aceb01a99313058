/*
 * Reports which earn products are available and whether a deposit calls for a staking disclaimer.
 * The first hook merges three lookups into one object, which counts as loading until all of them
 * are done. The second enables the lookup of the asset's auto-earn details only for listed
 * countries.
 */
import { useBondedEarnEligibility } from '../eligibility/earnEligibility';
import { useAutoEarnSingleAssetDetails } from '../views/autoEarn';
import { useAutoEarnEligibility, useAutoEarnMetadata } from '../views/autoEarnSettings';

/** Which earn products are open to the customer. */
export function useEarnMetadata() {
  const bonded = useBondedEarnEligibility();
  const eligibility = useAutoEarnEligibility();
  const metadata = useAutoEarnMetadata();
  return {
    isLoading: bonded.isLoading || eligibility.isLoading || metadata.isLoading,
    bonded: { isAvailable: bonded.isBondedEarnAvailableToUser },
    flex: {
      isAvailable: eligibility.isAutoEarnAvailableToUser,
      query: eligibility.query,
      areAllAvailableRewardsActive: metadata.areAllAvailableRewardsActive,
      areAllAvailableRewardsInactive: metadata.areAllAvailableRewardsInactive,
    },
  };
}

const STAKING_DISCLAIMER_COUNTRIES = ['CA'];

/** Whether a deposit of the asset would be staked by itself where that has to be said. */
export function useFundingStakingDisclaimer({
  countryCode,
  assetSymbol,
}: {
  countryCode: string | null | undefined;
  assetSymbol: string | undefined;
}): boolean {
  // An unknown country is not on the list, so it gets no disclaimer.
  const enabled = STAKING_DISCLAIMER_COUNTRIES.includes(countryCode ?? '');
  const { rewardType, isAutoEarnActive } = useAutoEarnSingleAssetDetails(assetSymbol, enabled);
  // Testing `enabled` again keeps the result false elsewhere, whatever the switched-off lookup
  // returns.
  return enabled && rewardType === 'staking' && isAutoEarnActive;
}
