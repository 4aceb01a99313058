/*
 * Decides which automatic sell orders to offer after an instant purchase of a coin whose price
 * moves. The decision is a plain function of trade and price, and the hook only supplies the last
 * known price of the spent asset.
 */
import { parseDecimal } from '@frontend/formatting-core';
import { useAssetPriceInfoObservable } from '../../../../markets/markets';
import type { TradeSuccessParams } from '../TradeSuccessParams';

type Trade = Pick<TradeSuccessParams, 'orderType' | 'type'> & TradeSuccessParams['amounts'];

const CLASSES_WITHOUT_ASSISTANT = ['equity', 'tokenized_asset', 'bundle'];
/** Less than this would be too little to sell once the price has fallen. */
const LEAST_VALUE_FOR_STOP_LOSS = 5;

export function getTradeAssistantOffer(
  { orderType, type, spend, receive }: Trade,
  spendAssetPrice: number | undefined,
) {
  const isVolatileCoin =
    !CLASSES_WITHOUT_ASSISTANT.includes(receive.asset_class) && receive.subclass !== 'stable_coin';
  const isOffered =
    orderType.type === 'instant' && type === 'buy' && isVolatileCoin && Boolean(spendAssetPrice);
  // Spending 0.002 of an asset priced at 2000 makes 4, below the limit of 5, so only the stop loss
  // is left out. An amount that does not parse leaves it out too.
  const value = parseDecimal(spend.amount)?.mul(spendAssetPrice ?? 0);
  return {
    showTradeAssistant: isOffered,
    showTakeProfit: isOffered,
    showStopLoss: isOffered && Boolean(value?.gte(LEAST_VALUE_FOR_STOP_LOSS)),
  };
}

export const useShowTradeAssistant = (trade: Trade) =>
  getTradeAssistantOffer(trade, useAssetPriceInfoObservable(trade.spend.asset).peek()?.last);
