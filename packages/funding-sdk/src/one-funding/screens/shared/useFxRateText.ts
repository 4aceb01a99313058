/*
 * Words an exchange rate as translated text, with both asset names normalized and the price
 * formatted for the quote asset.
 */
import { usePriceFormatter } from '@frontend/formatting-core';
import { normalizeOneFundingAssetName } from '../../../core/utils';
import { useTranslation } from './amountTexts';

interface ExchangeRate {
  base: string | undefined;
  quote: string | undefined;
  /** Of one `base`, in `quote`. */
  price: string | number | undefined;
}

/** As "1 USD = 5.4321 BRL". */
export function useFxRateText({ base = '', quote = '', price }: ExchangeRate): string {
  const { t } = useTranslation();
  const asset = normalizeOneFundingAssetName(quote);
  // The price is formatted without its currency code because the text receives the asset
  // separately; otherwise the code would appear twice.
  const formatPrice = usePriceFormatter(asset, { noCurrencyCode: true });
  return t('OneFunding.FxRate', {
    base: normalizeOneFundingAssetName(base),
    price: formatPrice(price),
    asset,
  });
}
