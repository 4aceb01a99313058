/*
 * Turns a finished trade into the formatted words that its headings and descriptions are filled
 * with. One hook gives amounts, names and a share count, and the other gives the target price of a
 * custom order. Both call their formatter hooks on every render, whatever the order is.
 */
import { useNumberFormatter, usePtlAssetFormatter } from '@frontend/formatting-core';
import { useAssetName, useAutoConvertFormatter } from '../../../markets/markets';
import { useConvertRateFormatter } from '../review/rows/prices';
import { tradedSideOf } from './describeTrade';
import type { TradeSuccessParams } from './TradeSuccessParams';
import { useTranslation } from './texts';

/** What the texts about a trade may name. Amounts keep every digit that the review showed. */
export function useTradeWords(trade: TradeSuccessParams) {
  const { t } = useTranslation();
  const { spend, receive } = trade.amounts;
  // The share count comes from the traded side, not from the money. Its number form only selects
  // singular or plural, and the shown figure is formatted from the original string.
  const { amount } = trade.amounts[tradedSideOf(trade)];
  const formatNumber = useNumberFormatter();
  return {
    spend: usePtlAssetFormatter(spend, { decimals: 'asset' })(spend.amount),
    receive: usePtlAssetFormatter(receive, { decimals: 'asset' })(receive.amount),
    spendName: useAssetName(spend) ?? spend.asset,
    receiveName: useAssetName(receive) ?? receive.asset,
    shares: t('PTL.SUCCESS.SHARES', { count: Number(amount), amount: formatNumber(amount) }),
  };
}

/** The price that a price-target order waits for; empty for any other order. */
export function useTargetPriceText({
  orderType,
  amounts,
  type,
}: Pick<TradeSuccessParams, 'amounts' | 'orderType' | 'type'>): string {
  const target = orderType.type === 'custom' ? orderType.targetPrice : undefined;
  const format = useAutoConvertFormatter(target?.asset, { decimals: 'price' });
  // Without a target the spend asset stands in, because the hook must run before the early return
  // below.
  const formatRate = useConvertRateFormatter({
    spendAsset: amounts.spend.asset,
    receiveAsset: amounts.receive.asset,
    priceAsset: target?.asset ?? amounts.spend.asset,
    handleAutoConvert: false,
  });
  if (!target) return '';
  // A conversion has its target expressed as a rate between its two assets, other trades as a
  // price.
  return type === 'convert' ? formatRate(target.amount) : format(target.amount);
}
