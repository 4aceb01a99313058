import { feeShareOf, toWaiver } from '../membership/freeTrading';
import { checkTokenizedMarket } from './execution';
import { priceOrder } from './orders';
import type { Trader } from './payment';
import { isEquityTrade, type TradeOrder, toBooked } from './pricing';

/** A member trades a part of each month's volume without our fee. */
export const forMember = (
  trader: Trader,
  order: TradeOrder,
  together: readonly TradeOrder[] = [order],
): TradeOrder => ({
  ...order,
  feeShare: feeShareOf(
    trader,
    ...together.map((one) => ({ asset: one[one.amountSide], amount: one.amount })),
  ),
});

/** What an order comes to now, and the line that the ledger gets for it. */
export function draftTrade(trader: Trader, order: TradeOrder, together?: readonly TradeOrder[]) {
  checkTokenizedMarket(trader.world, order);
  const terms = priceOrder(trader.world, forMember(trader, order, together));
  const { fundingType = 'balance' } = order;
  const fromBalance = isEquityTrade(order) ? 'trade' : 'simple_order';
  const type = fundingType === 'balance' ? fromBalance : 'simple_order_with_deposit';
  const { spend, feeDiscount } = terms;
  const feeWaiver = feeDiscount && toWaiver(trader, spend, feeDiscount);
  const core = order.tradeType && { trade_type: order.tradeType };
  return { terms, draft: { ...toBooked(terms), type, core, feeWaiver, fundingType } as const };
}
