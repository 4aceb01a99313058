/*
 * Converts amounts between one asset and the display currency at the rate queried for that pair.
 * The memoised result carries the rate and two converters, which share one inner function and
 * differ only in multiplying or dividing. Amounts go in and come out as strings.
 */
import { toPlainText } from '@frontend/formatting-core';
import { useMemo } from 'react';
import { useDisplayCurrency } from '../EarnSDKProvider';
import { useGetSingleAssetRate } from '../queries/singleAsset/assetInfoAndRate';

interface Settings {
  /**
   * USD stands in only when the whole settings argument is left out; passing just `enabled` leaves
   * no fallback.
   */
  fallbackDisplayCurrency?: string;
  enabled?: boolean;
}

/** Amounts between an asset and the display currency; convert once `rate` is there. */
export function useEarnAssetConversionHelpers(
  asset: string,
  { fallbackDisplayCurrency, enabled = true }: Settings = { fallbackDisplayCurrency: 'USD' },
) {
  const displayCurrency = useDisplayCurrency() || fallbackDisplayCurrency;
  // These options replace the rate query's own check for a quote asset, so it is repeated here.
  const { data: rateRow, isLoading } = useGetSingleAssetRate({
    asset,
    quoteAsset: displayCurrency,
    options: { enabled: enabled && Boolean(displayCurrency) },
  });
  const rate = asset === displayCurrency ? '1' : rateRow?.rate;

  return useMemo(() => {
    function convert(amount: string, calculate: (amount: number, rate: number) => number) {
      if (asset === displayCurrency) return amount;
      if (rate === undefined) {
        throw new Error(`Asset rate not found for ${asset} to ${displayCurrency}`);
      }
      // At a rate of 2, 10 of the asset makes 20 of the currency, and 10 of the currency makes 5
      // of the asset.
      return toPlainText(calculate(Number(amount), Number(rate))) ?? '';
    }
    return {
      isLoading,
      displayCurrency,
      rate,
      convertToDefaultCurrency: (amount: string) =>
        convert(amount, (value, price) => value * price),
      convertToAsset: (amount: string) => convert(amount, (value, price) => value / price),
    };
  }, [asset, displayCurrency, rate, isLoading]);
}
