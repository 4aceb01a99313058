import { useDisplayCurrency, useEarnAssetConversionHelpers } from '@frontend/earn-sdk';
import { type FormattableValue, parseDecimal, useAssetFormatter } from '@frontend/formatting-core';

/** An amount of an asset without its ticker, with it, and in the display currency. */
export function useAmountTexts(asset: string) {
  // What is confirmed is what moves, to the last digit.
  const formatBare = useAssetFormatter(asset, { decimals: 'asset', noCurrencyCode: true });
  const formatNative = useAssetFormatter(asset, { decimals: 'asset' });
  const formatDisplay = useAssetFormatter(useDisplayCurrency());
  const { rate } = useEarnAssetConversionHelpers(asset);
  return {
    formatBare,
    formatNative,
    /** Nothing until the rate is known. */
    formatInDisplay: (amount: FormattableValue) =>
      rate === undefined ? undefined : formatDisplay(parseDecimal(amount)?.mul(rate) ?? 0),
  };
}
