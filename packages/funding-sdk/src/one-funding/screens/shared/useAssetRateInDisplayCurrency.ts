import { legacyToModernAsset } from '../../../core/utils';
import { useAssetRate } from '../../../useAssetRate';
import { useDisplayCurrencyPreference } from '../../../useUserPreference';

export function useAssetRateInDisplayCurrency(base: string | undefined, baseAssetClass?: string) {
  const preference = useDisplayCurrencyPreference().data;
  const displayCurrency =
    typeof preference === 'string' ? legacyToModernAsset(preference) : undefined;
  const { data: assetRateInDisplayCurrency } = useAssetRate(
    { base, quote: displayCurrency, baseAssetClass },
    { enabled: Boolean(base && displayCurrency) },
  );
  return { displayCurrency, assetRateInDisplayCurrency };
}
