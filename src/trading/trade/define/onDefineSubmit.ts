/*
 * Decides what a press of the main button leads to and builds the params of the review screen,
 * without React or navigation. `toCustomSchedule` makes the schedule that both halves read:
 * `decideSubmit` asks for a price when it has none, and `toReviewParams` hands it on. Results
 * depend on the arguments alone, except that putting off a recurring buy reads the backend's
 * clock.
 */
import type { PaymentMethod, RecurringInterval, ScheduledOrderType } from '@frontend/cts-core';
import { backendNow } from '@frontend/zweb-request';
import { addDays, max } from 'date-fns';
import { Decimal } from 'decimal.js';
import type {
  CustomSchedule,
  EditingScheduledOrderSession,
  ReviewRouteParams,
} from '../review/params';

export interface SubmitState {
  isDisabled: boolean;
  hasInputError: boolean;
  paymentMethod?: PaymentMethod;
  scheduledOrderType?: ScheduledOrderType;
  hasReachedMaxScheduledActions: boolean;
  isEditing: boolean;
  warnsOfDayTrading: boolean;
  customSchedule?: CustomSchedule;
}

type SubmitStep =
  | { step: 'nothing' | 'shake' | 'limitReached' | 'warnOfDayTrading' | 'askForPrice' | 'review' }
  | { step: 'relinkBank'; itemId: string | undefined };

/** What a press of the main button does. */
export function decideSubmit(state: SubmitState): SubmitStep {
  // The first check that matches wins, so their order is the rule: a wrong amount shakes before a
  // lapsed bank is relinked, and the limit is told before the day-trading warning.
  const { paymentMethod: method, scheduledOrderType } = state;
  if (state.isDisabled) return { step: 'nothing' };
  if (state.hasInputError) return { step: 'shake' };
  if (method?.type === 'achPlaid' && method.status === 'needs_update') {
    return { step: 'relinkBank', itemId: method.item_id };
  }
  // Only a new scheduled order would add to the count. An edit replaces one, and an order without
  // a schedule type isn't counted.
  if (state.hasReachedMaxScheduledActions && scheduledOrderType && !state.isEditing) {
    return { step: 'limitReached' };
  }
  if (state.warnsOfDayTrading) return { step: 'warnOfDayTrading' };
  // A target price of 0 counts as missing too.
  const lacksPrice = scheduledOrderType === 'custom' && !state.customSchedule?.targetPrice.amount;
  return { step: lacksPrice ? 'askForPrice' : 'review' };
}

/** What the typed price stands for. */
export const PRICE_TITLES = {
  buy: 'PTL.CUSTOM.INPUTS.TITLE.BUY',
  sell: 'PTL.CUSTOM.INPUTS.TITLE.SELL',
  convert: 'PTL.CUSTOM.INPUTS.TITLE.CONVERT',
} as const;

/**
 * The condition follows from where the target lies now: against a current price of 100, "101"
 * waits for "gte", while "90" and "100" wait for "lte".
 */
export const toCustomSchedule = (
  price: string,
  quoteName: string,
  currentPrice: number | string,
): CustomSchedule => ({
  targetPrice: {
    amount: Number(price),
    quoteName,
    priceCondition: Number(price) > Number(currentPrice) ? 'gte' : 'lte',
  },
});

/** An edited order that belongs to a buy stays its take-profit or its stop-loss. */
function toAssistantFields(session: EditingScheduledOrderSession | undefined) {
  const trigger = session?.action.trigger;
  if (!session?.parentQuote || trigger?.type !== 'price') return undefined;
  // With a buy at 100, a target of 90 is a stop-loss; a target of 100 or more is a take-profit.
  // Decimal compares the values as numbers, where strings would put "90" above "100".
  const { unit_price, quote_id } = session.parentQuote;
  return {
    tradeAssistantOrderType: new Decimal(unit_price.amount).gt(trigger.target_price) ? 'sl' : 'tp',
    parent: { quote_id, type: 'ptl_quote' },
  } as const;
}

export type DefinedOrder = Pick<
  ReviewRouteParams,
  'tradeType' | 'spendAsset' | 'receiveAsset' | 'inputAsset' | 'amount'
>;

export interface OrderSchedule {
  scheduledOrderType?: ScheduledOrderType;
  editingScheduledOrderSession?: EditingScheduledOrderSession;
  customSchedule?: CustomSchedule;
  recurringInterval?: RecurringInterval;
  /**
   * Wins over `defaultStartDate` when set.
   */
  startDate?: Date;
  defaultStartDate: Date;
  /** The balance doesn't pay for it yet. */
  lacksMoney?: boolean;
}

export function toReviewParams(order: DefinedOrder, schedule: OrderSchedule): ReviewRouteParams {
  const { editingScheduledOrderSession, customSchedule, recurringInterval } = schedule;
  const classes = [order.spendAsset.asset_class, order.receiveAsset.asset_class];
  const shared = {
    ...order,
    editingScheduledOrderSession,
    isTokenizedAsset: classes.includes('tokenized_asset'),
  };
  // A convert leaves here, without the equity, amending, parent and recurring fields.
  if (order.tradeType === 'convert') return { ...shared, customSchedule };

  const params = {
    ...shared,
    isEquity: classes.includes('equity'),
    isAmendingOrder: editingScheduledOrderSession !== undefined,
    ...toAssistantFields(editingScheduledOrderSession),
  };
  // A custom price goes before a recurring interval, and a sell never gets an interval.
  if (customSchedule || order.tradeType === 'sell') return { ...params, customSchedule };
  if (schedule.scheduledOrderType !== 'recurring' || !recurringInterval) return params;
  const start = schedule.startDate ?? schedule.defaultStartDate;
  // Today's run would be skipped, and come again only next time.
  const isPutOff = schedule.lacksMoney && !editingScheduledOrderSession;
  // The later of the two dates counts. If the backend's clock says Monday 10:00, a start on Monday
  // moves to Tuesday 10:00, but one on Friday stays.
  const firstRun = isPutOff ? max([start, addDays(backendNow(), 1)]) : start;
  return { ...params, recurringInterval, recurringOrderStartDate: firstRun.toISOString() };
}
