import { parseDecimal } from '@frontend/formatting-core';
import type { BundleQuote } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { useMemo } from 'react';
import type { AssetBreakdownEntry } from './panelParams';

interface Adjustment {
  assetBreakdown: readonly AssetBreakdownEntry[] | undefined;
  type: 'buy' | 'sell';
  /** Of the order, without a fee. Left out, each part counts with its own worth. */
  amount?: string;
}

/** Spreads a difference in the fee over the parts by their weight, at the prices that they have. */
export function adjustBreakdown(
  { assetBreakdown, type, amount }: Adjustment,
  feeDifference: Decimal,
): AssetBreakdownEntry[] | undefined {
  if (!assetBreakdown?.length || type === 'sell' || feeDifference.isZero()) return undefined;
  return assetBreakdown.map((entry) => {
    const shown = parseDecimal(entry.display.amount);
    const bought = parseDecimal(entry.amount);
    // Without a weight or a price there is nothing to go by.
    if (!entry.allocation || !shown?.gt(0) || !bought?.gt(0)) return entry;
    const weight = Decimal.div(entry.allocation, 100);
    const base = amount ? weight.mul(amount) : shown;
    const adjusted = base.plus(feeDifference.mul(weight));
    return {
      ...entry,
      amount: adjusted.div(shown.div(bought)).toFixed(),
      // The order tells the fee that is left.
      display: { ...entry.display, amount: adjusted.toFixed(), fee: undefined },
    };
  });
}

/** An estimate has everybody's fee in it, and tells beside it what a member saves. */
const useFeeCalculation = (feeDetails: Pick<BundleQuote, 'fee_discount'> | undefined) =>
  new Decimal(feeDetails?.fee_discount?.amount ?? 0);

/** Nothing where the breakdown holds as it is. */
export function useAdjustedAssetBreakdown({
  feeDetails,
  isApproximate,
  assetBreakdown,
  type,
  amount,
}: Adjustment & {
  feeDetails: Pick<BundleQuote, 'fee_discount'> | undefined;
  isApproximate: boolean;
}) {
  const difference = useFeeCalculation(isApproximate ? feeDetails : undefined).toFixed();
  return useMemo(
    () => adjustBreakdown({ assetBreakdown, type, amount }, new Decimal(difference)),
    [assetBreakdown, type, amount, difference],
  );
}
