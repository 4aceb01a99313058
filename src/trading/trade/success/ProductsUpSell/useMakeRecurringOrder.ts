/*
 * Turns a buy into the route parameters of a weekly recurring order and opens the trade screen
 * with them. One pure function both decides whether the trade can be repeated and builds the
 * parameters, so the visible offer and the action follow the same rules. A finished trade is first
 * brought into the input shape, with the current time as the date of its first buy.
 */
import { parseDecimal } from '@frontend/formatting-core';
import { useNow } from '@frontend/hooks';
import { backendNow } from '@frontend/zweb-request';
import { useRootNavigation } from '../../../../base/navigation';
import type { HandleSuccessNavigate } from '../../context';
import { getNextOccurrenceDate } from '../../orders/schedule';
import { buildTradeRouteParams, type TradeRouteParams } from '../../router/params';
import type { TradeSuccessParams } from '../TradeSuccessParams';

export interface RecurringOrderInput {
  tradeType: TradeSuccessParams['type'];
  spendAsset?: string;
  receiveAsset?: string;
  receiveAssetClass?: string;
  amount?: string;
  amountAsset?: TradeSuccessParams['amountAsset'];
  /** Of the buy that is repeated: the next one follows a week after it. */
  initialTransactionDate?: Date;
  /**
   * Passed through untouched to the trade screen's parameters.
   */
  UNSAFE_handleSuccessNavigate?: HandleSuccessNavigate;
}

/** For a trade that has just been made, so that it isn't bought a second time today. */
export const toRecurringOrderInput = (
  { type, amounts, amountAsset, typedAmount }: TradeSuccessParams,
  now: number,
) => ({
  tradeType: type,
  spendAsset: amounts.spend.asset,
  receiveAsset: amounts.receive.asset,
  receiveAssetClass: amounts.receive.asset_class,
  amount: typedAmount,
  amountAsset,
  initialTransactionDate: new Date(now),
});

/** Nothing for a trade that can't be repeated. */
export function getRecurringOrderParams(
  order: RecurringOrderInput,
  now: number,
): TradeRouteParams | undefined {
  const { tradeType, spendAsset, receiveAsset, receiveAssetClass, initialTransactionDate } = order;
  const amount = parseDecimal(order.amount);
  // Only buys of a currency qualify: sales, conversions and other asset classes give undefined.
  const isBuy = tradeType === 'buy' && receiveAssetClass === 'currency';
  // The amount is undecided input from a caller, so one that can't be parsed rules the trade out
  // just as a missing asset does.
  if (!isBuy || !amount || !spendAsset || !receiveAsset) return undefined;
  // The typed amount stays on the side where it was typed. With BTC bought for USD, 0.5 typed on
  // the receive side becomes 0.5 BTC, while 50 typed on the spend side becomes 50 USD. Without an
  // amountAsset the spend side is taken. toFixed writes the number out in full, without an
  // exponent.
  return buildTradeRouteParams(
    'buy',
    { receive: { asset: receiveAsset, asset_class: 'currency' } },
    {
      amount: {
        amount: amount.abs().toFixed(),
        asset: order.amountAsset === 'receive' ? receiveAsset : spendAsset,
        asset_class: 'currency',
      },
      preselectRecurringOrderInterval: 'week',
      preselectRecurringOrderStartDate: (initialTransactionDate
        ? getNextOccurrenceDate(initialTransactionDate, 'week', now)
        : new Date(now)
      ).toISOString(),
      UNSAFE_handleSuccessNavigate: order.UNSAFE_handleSuccessNavigate,
    },
  );
}

export function useMakeRecurringOrder(order: RecurringOrderInput) {
  const navigation = useRootNavigation();
  return {
    canMakeItRecurring: getRecurringOrderParams(order, useNow()) !== undefined,
    // The parameters are built afresh at the press, so the start date follows from the backend's
    // time at that moment and not from the last render. If the order no longer qualifies, nothing
    // happens.
    makeItRecurring() {
      const params = getRecurringOrderParams(order, backendNow());
      if (params) navigation.navigate('Trade', params);
    },
  };
}
