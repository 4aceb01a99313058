/*
 * Looks up what the membership offers: benefit ids are resolved into details, from which a yield
 * boost is picked by asset and formatted as a percentage. The hooks keep no state of their own;
 * callers pass the result of one on to the next.
 */
import { parseDecimal, usePercentFormatter } from '@frontend/formatting-core';
import {
  type BoostedYieldBenefit,
  useListSubscriptionOffers,
  useResolveSubscriptionBenefits,
} from '@frontend/zweb-internal-handlers';

type Benefits = readonly string[] | undefined;

/** The benefits of the membership that the customer is offered. */
export function useOfferedBenefits({ enabled }: { enabled: boolean }): Benefits {
  const { data } = useListSubscriptionOffers({ options: { enabled } });
  // Offers loaded earlier may still be there while the query is disabled, so `enabled` is checked
  // here too.
  return enabled ? data?.offers.find(({ id }) => id === 'vorlan_plus')?.benefits : undefined;
}

/**
 * Asks for nothing while the list is empty or undefined. The ids go out as one string: 'a' and 'b'
 * become 'a,b'.
 */
export const useResolvedSubscriptionBenefits = ({
  benefits = [],
  enabled = true,
}: {
  benefits: Benefits;
  enabled?: boolean;
}) =>
  useResolveSubscriptionBenefits({
    params: { query: { ids: benefits.join() } },
    options: { enabled: enabled && benefits.length > 0 },
  });

export function useBoostedYieldByAssetName({
  assetName,
  benefits,
}: {
  assetName: string | undefined;
  benefits: Benefits;
}) {
  const { data } = useResolvedSubscriptionBenefits({ benefits });
  return {
    boostedYieldByAssetName: data?.['earn/boosted_yield']?.find(
      ({ asset_name }) => asset_name.toUpperCase() === assetName?.toUpperCase(),
    ),
  };
}

export function useFormattedBoostedYieldBenefit({
  boostedYieldBenefit: benefit,
  preferApy = false,
}: {
  boostedYieldBenefit: BoostedYieldBenefit | undefined;
  preferApy?: boolean;
}): string | undefined {
  const format = usePercentFormatter({ decimals: 'flex' });
  // A missing or zero APY falls back to the upper APR estimate. The formatter gets a fraction: 4.5
  // becomes '0.045'.
  const apy = parseDecimal(benefit?.apy);
  const percent = preferApy && apy?.gt(0) ? apy : parseDecimal(benefit?.apr_estimate.high);
  return percent && format(percent.div(100).toFixed());
}
