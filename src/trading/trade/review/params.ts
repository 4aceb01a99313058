import type { PtlQuote, RecurringInterval, SanitizedScheduledAction } from '@frontend/cts-core';
import type { AssetReference } from '@frontend/trading-utils';

export interface CustomSchedule {
  targetPrice: {
    amount: number;
    /** The code of the asset in which the price is written. */
    quoteName: string;
    priceCondition: 'gte' | 'lte';
  };
}

export interface EditingScheduledOrderSession {
  action: SanitizedScheduledAction;
  /** Of the buy that the order belongs to. */
  parentQuote?: PtlQuote;
}

/** A buy pays with the selected payment method. */
export type ReviewRouteParams = {
  tradeType: 'buy' | 'sell' | 'convert';
  spendAsset: AssetReference;
  receiveAsset: AssetReference;
  /** The one of the two in which `amount` is written. */
  inputAsset: AssetReference;
  amount: string;
  isEquity?: boolean;
  isTokenizedAsset?: boolean;
  isAmendingOrder?: boolean;
  editingScheduledOrderSession?: EditingScheduledOrderSession;
  customSchedule?: CustomSchedule;
  recurringInterval?: RecurringInterval;
  /** In ISO form, as in all parameters. */
  recurringOrderStartDate?: string;
  isLossProtectionTrade?: boolean;
  tradeAssistantOrderType?: 'sl' | 'tp';
  parent?: { quote_id: string; type: 'ptl_quote' };
};
