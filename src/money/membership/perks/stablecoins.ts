/*
 * Picks the best boosted yield, either from any list of benefits or, in the hook, from those for
 * assets other than USDG, and formats its rate.
 */
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import type {
  BoostedYieldBenefit,
  ResolvedSubscriptionBenefits,
} from '@frontend/zweb-internal-handlers';
import { useMemo } from 'react';
import { useFormattedBoostedYieldBenefit } from '../../../customer/membershipStatus';
import { useIsAprToApyEnabled } from '../../../markets/earnRates';

export const useIsBoostedStabelcoinBenefitEnabled = () =>
  useBooleanFlag('boostedStabelcoinBenefitEnabled');

/** Of equal rates, the first. */
export const findMaxRate = (benefits: readonly BoostedYieldBenefit[]) =>
  benefits.reduce<BoostedYieldBenefit | undefined>((best, one) => {
    // Compared as numbers, since as text "10" would sort before "4.5". For 4.5, 10 and 10 the
    // first is taken, the second replaces it, and the third, not being greater, doesn't. An empty
    // list gives undefined.
    const isBetter = Number(one.apr_estimate.high) > Number(best?.apr_estimate.high ?? 0);
    return !best || isBetter ? one : best;
  }, undefined);

export function useStablecoinBenefits(benefits: ResolvedSubscriptionBenefits | undefined) {
  const nonUsdgStablecoins = useMemo(
    () =>
      (benefits?.['earn/boosted_yield'] ?? []).filter(({ asset_name }) => asset_name !== 'USDG'),
    [benefits],
  );
  const maxRateStablecoin = useMemo(() => findMaxRate(nonUsdgStablecoins), [nonUsdgStablecoins]);
  const stablecoinAprPercent = useFormattedBoostedYieldBenefit({
    boostedYieldBenefit: maxRateStablecoin,
    preferApy: useIsAprToApyEnabled(),
  });
  return { nonUsdgStablecoins, maxRateStablecoin, stablecoinAprPercent };
}
