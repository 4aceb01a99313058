import { ASSETS } from '../../../core/constants';
import { getBig } from '../../../core/utils';
import { useAssetRate } from '../../../useAssetRate';
import { DISPLAY_CURRENCY_PREFERENCE_KEY, useUserPreference } from '../../../useUserPreference';

/** No amount until the rate is known. */
export function useWorthInDisplayCurrency(bitcoin: string | undefined) {
  const displayCurrency = String(
    useUserPreference(DISPLAY_CURRENCY_PREFERENCE_KEY).data ?? ASSETS.USD,
  );
  const rate = useAssetRate({ base: ASSETS.BTC, quote: displayCurrency }).data;
  const convertedAmount = rate === undefined ? undefined : getBig(bitcoin)?.times(rate).toFixed();
  return { displayCurrency, convertedAmount };
}
