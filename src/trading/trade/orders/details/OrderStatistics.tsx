/*
 * Prepares the figures of a recurring order's statistics cards and supplies the live price hook.
 * Totals and prices are formatted here, and the cards only lay them out. While there are no
 * statistics, the formatters get undefined and the cards are shown as placeholders.
 */
import type { SanitizedScheduledAction } from '@frontend/cts-core';
import { usePtlAssetFormatter } from '@frontend/formatting-core';
import type { ScheduledActionStatistics } from '@frontend/zweb-internal-handlers';
import { useAssetPriceInfo } from '../../../../markets/markets';
import { useFormattedScheduledPrice } from '../useFormattedScheduledPrice';
import { BundleOrderOverview, OrderOverview } from './OrderOverview';
import { useTranslation } from './texts';

/** The live price of the one of an order's assets that isn't `quote`. */
export function useCurrentPrice(action: SanitizedScheduledAction, quote: string): string {
  const { spendAsset, receiveAsset } = action;
  // For an order that spends USD on BTC, the quote USD matches the spent asset, so BTC is priced.
  // A quote that doesn't match makes the spent asset the priced one.
  const base = quote === spendAsset.asset ? receiveAsset : spendAsset;
  return useFormattedScheduledPrice(useAssetPriceInfo(base, quote)?.last?.toString(), quote);
}

/** What a recurring order has traded so far. */
export function OrderStatistics({
  action,
  statistics,
}: {
  action: SanitizedScheduledAction;
  statistics: ScheduledActionStatistics | undefined;
}) {
  const { t } = useTranslation();
  const { type, spendAsset, receiveAsset } = action;
  const isSale = type === 'sell';
  // Without an average price the quote is the money side: what a sale receives, or what any other
  // order spends.
  const quote = statistics?.average_price?.asset ?? (isSale ? receiveAsset : spendAsset).asset;
  const spent = {
    title: usePtlAssetFormatter(spendAsset, { isOwn: true })(statistics?.total_spent.amount),
    subtitle: t(isSale ? 'ORDER_DETAILS.TOTAL_SOLD' : 'ORDER_DETAILS.TOTAL_SPENT'),
  };
  const received = {
    title: usePtlAssetFormatter(receiveAsset, { isOwn: true })(statistics?.total_received.amount),
    subtitle: t(type === 'buy' ? 'ORDER_DETAILS.TOTAL_BOUGHT' : 'ORDER_DETAILS.TOTAL_RECEIVED'),
  };
  const averagePrice = useFormattedScheduledPrice(statistics?.average_price?.amount, quote);
  const currentPrice = useCurrentPrice(action, quote);

  // This return has to come after all the hooks above, even though a bundle shows only what was
  // spent.
  if (receiveAsset.asset_class === 'bundle') {
    return <BundleOrderOverview amount={spent} isFetching={!statistics} />;
  }
  // A sale spends units and receives money, so the two totals swap places to keep units in the
  // first card and money in the second.
  return (
    <OrderOverview
      amount={isSale ? spent : received}
      amountFiat={isSale ? received : spent}
      averagePrice={{ title: averagePrice, subtitle: t('ORDER_DETAILS.AVERAGE_PRICE') }}
      currentPrice={{ title: currentPrice, subtitle: t('ORDER_DETAILS.CURRENT_PRICE') }}
      isFetching={!statistics}
    />
  );
}
