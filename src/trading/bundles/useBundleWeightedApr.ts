/*
 * Works out what a bundle earns as a whole from the rates of those parts that earn. The hook keeps
 * the strategies whose asset is earning for this customer, getWeightedApr weighs their rates by
 * allocation, and the result is formatted for display.
 */
import { useAssetAutoEarn, useAutoEarnStrategies } from '@frontend/earn-sdk';
import { usePercentFormatter } from '@frontend/formatting-core';
import type { EarnStrategy, ReferenceBundle } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';

/** As a fraction of the whole bundle, by each asset's lowest estimate; nothing if none earns. */
export function getWeightedApr(
  { allocations }: Pick<ReferenceBundle, 'allocations'>,
  strategies: readonly Pick<EarnStrategy, 'asset' | 'apr_estimate'>[],
): number | undefined {
  // Parts without an estimate, or that are not currencies, drop out here but still weigh in as
  // zero, since the sum is divided by the whole. A low of 4 at weight 50 and one of 6 at weight 25
  // give 200 + 150 = 350, and 350 / 10000 = 0.035. The high estimate serves where there is no low
  // one.
  const rates = allocations.flatMap(({ asset: { asset, asset_class }, weight }) => {
    const estimate = strategies.find((strategy) => strategy.asset === asset)?.apr_estimate;
    return estimate && asset_class === 'currency'
      ? Decimal.mul(estimate.low ?? estimate.high, weight)
      : [];
  });
  // Estimates and weights are both in per cent.
  return rates.length > 0
    ? Decimal.sum(...rates)
        .div(100 * 100)
        .toNumber()
    : undefined;
}

export function useBundleWeightedApr({
  referenceBundleData,
}: {
  referenceBundleData: ReferenceBundle | undefined;
}) {
  const formatPercent = usePercentFormatter();
  const { strategies, isLoading } = useAutoEarnStrategies();
  const autoEarnOf = useAssetAutoEarn();
  const earning = strategies.filter(({ asset }) => autoEarnOf(asset) === 'earning');
  const apr = referenceBundleData && getWeightedApr(referenceBundleData, earning);
  return {
    formattedApr: apr ? formatPercent(apr) : '',
    hasEligibleAssets: apr !== undefined,
    isLoading,
  };
}
