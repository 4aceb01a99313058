/*
 * Shows the price of an order, and the live price of a stock. `PriceRow` first picks an amount and
 * its asset, from the price trigger if there is one and otherwise from the quote through
 * `toShownPrice`. That asset then decides between a money price and a rate of the form "1 A = x
 * B". `LivePriceRow` stands apart and follows the ticker.
 */
import { type PtlQuote, util } from '@frontend/cts-core';
import { usePriceFormatter } from '@frontend/formatting-core';
import { useStackNavigation } from '../../../../base/navigation';
import { EQUITY_QUOTE_ASSET, getEquitySymbol } from '../../../../markets/markets';

import { tradedAssetOf } from '../orderPlan';
import { toShownPrice } from '../shownPrice';
import { useTranslation } from '../texts';
import type { ReviewedOrder } from '../useReviewedOrder';
import { useConvertRateFormatter, useMedianEquityPrice } from './prices';
import { TextRow } from './SimpleTableRow';

/** The quote's price, or the one that the order waits for. */
export function PriceRow({
  order,
  quote,
  isEstimate,
}: {
  order: ReviewedOrder;
  quote: PtlQuote;
  /** The order runs later, at the price of that moment. */
  isEstimate: boolean;
}) {
  const { t } = useTranslation();
  const navigation = useStackNavigation<'Trade'>();
  const { tradeType, spendAsset, receiveAsset, tradeAssistantOrderType } = order.params;
  const target = order.trigger?.type === 'price' ? order.trigger : undefined;
  // The amount and its asset must come from the same source, because both formatters below depend
  // on that asset.
  const { amount, asset } = target
    ? { amount: target.target_price, asset: target.quote_asset }
    : toShownPrice(util.unitPriceOf(quote), order.params);
  const formatPrice = usePriceFormatter(asset);
  const formatRate = useConvertRateFormatter({
    spendAsset: spendAsset.asset,
    receiveAsset: receiveAsset.asset,
    priceAsset: asset,
  });
  // A price written in the traded asset itself reads as a rate. If BTC is bought with USD at a
  // target of 0.02 BTC, the row says "1 USD = 0.02 BTC".
  const isMoneyPrice = tradeType !== 'convert' && asset !== tradedAssetOf(order.params).asset;
  const value = isMoneyPrice ? formatPrice(amount) : formatRate(amount);

  // A target is exact, so it never gets the "≈ " that an estimate has below.
  if (target) {
    return (
      <TextRow
        label={t('PTL.CONFIRM.INFO.TARGET_PRICE', { context: tradeAssistantOrderType })}
        onExplain={() => navigation.navigate('TargetPriceDisclaimer')}
        value={value}
      />
    );
  }
  return (
    <TextRow
      label={t(tradeType === 'convert' ? 'PTL.CONFIRM.INFO.RATE' : 'PTL.CONFIRM.INFO.PRICE')}
      onExplain={() =>
        navigation.navigate('PriceInfoPanel', {
          tradeType,
          spread_percent: quote.spread_percent,
          isEstimate,
        })
      }
      value={isEstimate ? `≈ ${value}` : value}
    />
  );
}

/** Where a stock stands while its order has to wait. */
export function LivePriceRow({ stock }: { stock: string }) {
  const { t } = useTranslation();
  const { price } = useMedianEquityPrice({ symbol: getEquitySymbol(stock) });
  const format = usePriceFormatter(EQUITY_QUOTE_ASSET);
  // Nothing is shown until the ticker has answered.
  if (price === undefined) return null;
  return <TextRow label={t('PTL.CONFIRM.INFO.LIVE_PRICE')} value={format(price)} />;
}
