/*
 * Converts an amount of bitcoin into the customer's display currency, for both Lightning deposit
 * screens.
 */
import { ASSETS } from '../../../core/constants';
import { getBig } from '../../../core/utils';
import { useAssetRateInDisplayCurrency } from '../shared/useAssetRateInDisplayCurrency';

/** No amount until the rate is known. */
export function useWorthInDisplayCurrency(bitcoin: string | undefined) {
  const { displayCurrency, assetRateInDisplayCurrency: rate } = useAssetRateInDisplayCurrency(
    ASSETS.BTC,
  );
  // At a rate of 60000, '0.5' becomes '30000'. Only an undefined rate counts as unknown.
  const convertedAmount = rate === undefined ? undefined : getBig(bitcoin)?.times(rate).toFixed();
  return { displayCurrency, convertedAmount };
}
