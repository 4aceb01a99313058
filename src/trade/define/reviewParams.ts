import type { RecurringInterval, SanitizedScheduledAction } from '@frontend/cts-core';
import type { AssetReference } from '@frontend/trading-utils';

export interface CustomSchedule {
  targetPrice: {
    amount: number;
    /** The asset in whose units the price is written. */
    quoteName: string;
    /** "gte" runs when the price has risen to the target, "lte" when it has fallen to it. */
    priceCondition: 'gte' | 'lte';
  };
}

export interface EditingScheduledOrderSession {
  action: SanitizedScheduledAction;
  /** The trade that a take-profit or stop-loss order is attached to. */
  parentQuote?: SanitizedScheduledAction['parentQuote'];
}

export type ReviewRouteParams = {
  /** The one of the two assets in which `amount` is written. */
  inputAsset: AssetReference;
  spendAsset: AssetReference;
  receiveAsset: AssetReference;
  amount: string;
  tradeType: 'buy' | 'sell' | 'convert';
  isEquity?: boolean;
  isTokenizedAsset?: boolean;
  isAmendingOrder?: boolean;
  editingScheduledOrderSession?: EditingScheduledOrderSession;
  customSchedule?: CustomSchedule;
  recurringInterval?: RecurringInterval;
  recurringOrderStartDate?: Date;
  /** Stop-loss or take-profit, while an order with a parent quote is edited. */
  tradeAssistantOrderType?: 'sl' | 'tp';
  parent?: { quote_id: string; type: 'ptl_quote' };
};
