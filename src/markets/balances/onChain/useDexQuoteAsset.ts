import { getQuoteAssetFromDisplayCurrency } from '@frontend/dex-trading';
import { useDisplayCurrency } from '../../markets';

/** The customer's currency, or dollars where the tokens have no prices in it. */
export const useDexQuoteAsset = () => getQuoteAssetFromDisplayCurrency(useDisplayCurrency());
