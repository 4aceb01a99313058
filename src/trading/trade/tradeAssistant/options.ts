import { limitSignificantDigits } from '@frontend/formatting-core';
import { Decimal } from 'decimal.js';
import type { ReviewRouteParams } from '../review/params';
import type { TradeSuccessParams } from '../success/TradeSuccessParams';

/** Take profit, or stop loss. */
export type TradeAssistantOrderType = 'tp' | 'sl';

export type TradeAssistantParams = {
  orderType: TradeAssistantOrderType;
  /** The types to switch between. */
  offered?: readonly TradeAssistantOrderType[];
  /** The quote of the buy that the order belongs to. */
  refId: string;
  amounts: TradeSuccessParams['amounts'];
};

const PRICE_CHANGES = { tp: [0.1, 0.5, 1], sl: [-0.1, -0.25, -0.5] } as const;

/** Per unit and with the fees, so that "10%" is a tenth of what the customer really paid. */
export const getPaidPrice = ({ spend, receive }: TradeAssistantParams['amounts']) =>
  Decimal.div(spend.amount, receive.amount);

export const getTriggerPrices = ({ orderType, amounts }: TradeAssistantParams) =>
  PRICE_CHANGES[orderType].map((change) => ({
    price: limitSignificantDigits(getPaidPrice(amounts).mul(Decimal.add(1, change)).toFixed()),
    percentageChange: Decimal.mul(change, 100).toNumber(),
  }));

/** Sells all that was bought, for what paid for it. */
export function toReviewParams(
  { orderType, refId, amounts: { spend, receive } }: TradeAssistantParams,
  price: string,
): ReviewRouteParams {
  const bought = { asset: receive.asset, asset_class: receive.asset_class };
  return {
    tradeType: 'sell',
    spendAsset: bought,
    receiveAsset: { asset: spend.asset, asset_class: spend.asset_class },
    inputAsset: bought,
    amount: receive.amount,
    customSchedule: {
      targetPrice: {
        amount: Number(price),
        quoteName: spend.asset,
        priceCondition: orderType === 'tp' ? 'gte' : 'lte',
      },
    },
    tradeAssistantOrderType: orderType,
    parent: { quote_id: refId, type: 'ptl_quote' },
  };
}
