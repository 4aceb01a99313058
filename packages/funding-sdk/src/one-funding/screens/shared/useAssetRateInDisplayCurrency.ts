/*
 * Gives the customer's display currency and the rate of an asset in it. The preference is turned
 * into a modern asset name first, and the rate is asked for only when both sides of the pair are
 * known.
 */
import { useState } from 'react';
import { legacyToModernAsset } from '../../../core/utils';
import { useAssetRate } from '../../../useAssetRate';
import { useDisplayCurrencyPreference } from '../../../useUserPreference';

export function useAssetRateInDisplayCurrency(
  base: string | undefined,
  baseAssetClass?: string,
  /** Amounts are typed in it, so it stays what it was, whatever another tab changes. */
  { isTypedIn = false } = {},
) {
  const preference = useDisplayCurrencyPreference().data;
  const current = typeof preference === 'string' ? legacyToModernAsset(preference) : undefined;
  const [first, setFirst] = useState(current);
  // Setting state while rendering makes React render again at once. It happens only until the
  // first known currency is stored; later preferences leave `first` alone.
  if (!first && current) setFirst(current);
  const displayCurrency = isTypedIn ? (first ?? current) : current;
  const { data: assetRateInDisplayCurrency } = useAssetRate(
    { base, quote: displayCurrency, baseAssetClass },
    { enabled: Boolean(base && displayCurrency) },
  );
  return { displayCurrency, assetRateInDisplayCurrency };
}
