/*
 * Shows the number of assets in a bundle order and opens a panel with their breakdown. The quote
 * is mapped to entries, adjusted for the fee where that applies, and the same entries give both
 * the count and the panel's list.
 */
import type { BundleQuote } from '@frontend/cts-core';
import type { AssetReference } from '@frontend/trading-utils';
import { useRootNavigation } from '../../../base/navigation';
import { TextRow } from '../review/rows';
import { useAdjustedAssetBreakdown } from './adjustedBreakdown';
import { useBundleQuoteToAssetBreakdownMapper } from './breakdown';
import { useTranslation } from './texts';
import { useBundleQuoteDetails } from './useBundleQuoteDetails';

interface BundlePartsRowProps {
  symbol: string;
  tradeType: 'buy' | 'sell';
  quote: BundleQuote;
  /** Of a buy that runs later. */
  isEstimate: boolean;
  /** The money of the order. */
  total: { asset: AssetReference; amount: string | undefined };
}

/** How many assets an order moves. Pressing it lists them. */
export function BundlePartsRow({
  symbol,
  tradeType,
  quote,
  isEstimate,
  total,
}: BundlePartsRowProps) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const mapToAssetBreakdown = useBundleQuoteToAssetBreakdownMapper({
    symbol,
    inputAsset: total.asset,
  });
  const details = useBundleQuoteDetails({
    symbol,
    tradeType,
    orderType: isEstimate ? 'recurring' : 'instant',
    displayAmount: total.amount,
    displayAsset: total.asset,
  });
  // A buy lists what the quote receives, a sell what it spends.
  const assetBreakdown = mapToAssetBreakdown({ tradeType, quote });
  const adjusted = useAdjustedAssetBreakdown({
    assetBreakdown,
    feeDetails: quote,
    isApproximate: isEstimate,
    type: tradeType,
  });
  // The adjustment is undefined for a sell, an instant order or a zero fee discount, and then the
  // plain breakdown holds. For an estimated buy with a discount of 5, a part with allocation 40,
  // worth 200 for 4 units, becomes 202 and, at the price of 50, 4.04 units.
  const data = adjusted ?? assetBreakdown;
  // Data and symbol come after the spread, so they win over fields of the same name in the
  // details.
  const open = () =>
    navigation.navigate('Trade', {
      screen: 'BundleQuoteDetailsPanel',
      params: { ...details, data, symbol },
    });
  return (
    <TextRow
      label={t(
        tradeType === 'buy'
          ? 'BUNDLES_V2.QUOTE_DETAILS.ASSETS.BUY'
          : 'BUNDLES_V2.QUOTE_DETAILS.ASSETS.SELL',
      )}
      onExplain={open}
      value={t('BUNDLES.DEFINE.ASSETS_COUNT', { count: data.length })}
    />
  );
}
