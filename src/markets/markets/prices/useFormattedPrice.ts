/*
 * Formats a price in its asset, and its distance from a comparable price as a percentage. The
 * price goes through a hook that writes USDG as USD while the flag is on, unless the caller
 * disables that.
 */
import {
  type FormattableAsset,
  type OwnAssetFormatterOptions,
  type PercentFormatterOptions,
  useAssetFormatter,
  usePercentFormatter,
} from '@frontend/formatting-core';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { Decimal } from 'decimal.js';
import { isUSDG } from './usdg';

/** Where sales pay out into USDG, its amounts are written as dollars. */
export function useAutoConvertFormatter(
  asset: FormattableAsset | null | undefined,
  { disableUSDG, ...options }: OwnAssetFormatterOptions & { disableUSDG?: boolean } = {},
) {
  const isAsDollars = useBooleanFlag('autoConvertInSell') && isUSDG(asset) && !disableUSDG;
  return useAssetFormatter(isAsDollars ? 'USD' : asset, options);
}

interface Price {
  /** The asset in which the price is told. */
  assetName: FormattableAsset | undefined;
  price: number | undefined;
  comparablePrice?: number;
  /** Of the percentage. */
  decimals?: PercentFormatterOptions['decimals'];
}

export function useFormattedPrice({ assetName, price, comparablePrice, decimals = 'long' }: Price) {
  const format = useAutoConvertFormatter(assetName ?? '', { decimals: 'price' });
  const formatPercent = usePercentFormatter({ decimals, sign: 'exceptZero', fallback: '' });
  if (price === undefined || !Number.isFinite(price)) return undefined;
  // A fraction of the comparable price: 110 against 100 gives 0.1, and 90 gives -0.1. A missing or
  // zero comparable price gives 0, which avoids the division and, like an unchanged price, leaves
  // both percentage fields undefined.
  const change = comparablePrice
    ? Decimal.sub(price, comparablePrice).div(comparablePrice).toNumber()
    : 0;
  return {
    formattedPrice: format(price),
    percentChange: change ? formatPercent(change) : undefined,
    percentChangeValue: change || undefined,
  };
}
