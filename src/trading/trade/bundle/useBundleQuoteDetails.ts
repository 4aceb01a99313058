/*
 * Puts together the title, the navigation title and the subtitle shown with a bundle's order. The
 * trade's side chooses the title's wording and the order type chooses the disclaimer, while the
 * name and the amount are worked out first, because the title takes both.
 */
import type { AssetReference } from '@frontend/trading-utils';
import { useAssetName, useAutoConvertFormatter } from '../../../markets/markets';
import { useTranslation } from './texts';

interface BundleOrderFacts {
  symbol: string;
  tradeType: 'buy' | 'sell';
  orderType?: 'instant' | 'recurring';
  displayAmount: string | undefined;
  displayAsset: AssetReference;
}

/** The words over the list of an order's assets. */
export function useBundleQuoteDetails({
  symbol,
  tradeType,
  orderType = 'instant',
  displayAmount,
  displayAsset,
}: BundleOrderFacts) {
  const { t } = useTranslation();
  // Without a known name the symbol stands in, so the title still says which bundle is meant.
  const name = useAssetName({ asset: symbol, asset_class: 'bundle' }) ?? symbol;
  const amount = useAutoConvertFormatter(displayAsset, { decimals: 'asset' })(displayAmount);
  return {
    title: t(
      tradeType === 'buy'
        ? 'BUNDLES_V2.QUOTE_DETAILS.SUMMARY.BUY'
        : 'BUNDLES_V2.QUOTE_DETAILS.SUMMARY.SELL',
      { amount, name },
    ),
    navbarTitle: t('BUNDLES_V2.QUOTE_DETAILS.ORDER_DETAILS', { symbol }),
    subtitle: t(
      orderType === 'recurring'
        ? 'BUNDLES_V2.QUOTE_DETAILS.RECURRING_BUY_DISCLAIMER'
        : 'BUNDLES_V2.QUOTE_DETAILS.INSTANT_BUY_DISCLAIMER',
    ),
  };
}
