import {
  type PtlQuote,
  type SanitizedScheduledAction,
  type ScheduledTrigger,
  toQuoteAsset,
  util,
} from '@frontend/cts-core';
import { type AssetReference, getAssetKey } from '@frontend/trading-utils';
import type { PtlOrder } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import type { AssetInfoMap } from '../../../markets/markets';
import type { FinishedTrade, TradeSuccessOrderType } from '../success/TradeSuccessParams';
import type { ReviewRouteParams } from './params';

export function toOrder(params: ReviewRouteParams): PtlOrder {
  const { spendAsset, receiveAsset, inputAsset, amount } = params;
  return {
    spend_asset: toQuoteAsset(spendAsset),
    receive_asset: toQuoteAsset(receiveAsset),
    amount,
    amount_asset: getAssetKey(inputAsset) === getAssetKey(spendAsset) ? 'spend' : 'receive',
  };
}

/** What the order is about: the other side is money, or what is given in a conversion. */
export const tradedAssetOf = ({ tradeType, spendAsset, receiveAsset }: ReviewRouteParams) =>
  tradeType === 'sell' ? spendAsset : receiveAsset;

export const isBundleOrder = (params: ReviewRouteParams) =>
  tradedAssetOf(params).asset_class === 'bundle';

/**
 * The backend repeats a monthly order on its day of UTC. Where that is still in the month before, or already in the
 * next, an order of the 1st would run on the 29th from then on: so it starts at another hour of the same day.
 */
function inOwnMonth(start: number, now: number): number {
  const date = new Date(start);
  if (date.getMonth() === date.getUTCMonth()) return start;
  const isAhead = date.getTimezoneOffset() < 0;
  const monthOfUtc = Date.UTC(date.getUTCFullYear(), date.getUTCMonth() + (isAhead ? 1 : 0));
  const moved = isAhead ? monthOfUtc : monthOfUtc - 1000;
  return moved < now ? start : moved;
}

type EditedOrder = Pick<SanitizedScheduledAction, 'trigger' | 'nextOccurrence'>;

/** The trigger of a monthly order, where an edit leaves its next run alone. */
const findKeptMonth = (
  start_time: number,
  { trigger, nextOccurrence }: Partial<EditedOrder> = {},
) =>
  trigger?.type === 'time' && trigger.interval === 'month' && nextOccurrence === start_time
    ? trigger
    : undefined;

type ChosenTiming = Pick<
  ReviewRouteParams,
  | 'customSchedule'
  | 'editingScheduledOrderSession'
  | 'recurringInterval'
  | 'recurringOrderStartDate'
>;

/** What the customer asked to wait for. */
export function toChosenTrigger(
  {
    customSchedule,
    editingScheduledOrderSession,
    recurringInterval,
    recurringOrderStartDate,
  }: ChosenTiming,
  now: number,
): ScheduledTrigger | undefined {
  if (customSchedule) {
    const { amount, quoteName, priceCondition } = customSchedule.targetPrice;
    const target_price = new Decimal(amount).toFixed();
    return { type: 'price', target_price, quote_asset: quoteName, condition: priceCondition };
  }
  if (!recurringInterval) return undefined;
  const start = Math.max(recurringOrderStartDate ? Date.parse(recurringOrderStartDate) : now, now);
  const start_time = Math.floor(start / 1000);
  const isNewMonthly =
    recurringInterval === 'month' &&
    !findKeptMonth(start_time, editingScheduledOrderSession?.action);
  return {
    type: 'time',
    interval: recurringInterval,
    start_time: isNewMonthly ? inOwnMonth(start_time * 1000, now) / 1000 : start_time,
  };
}

const dayOfMonth = (seconds: number) => new Date(seconds * 1000).getUTCDate();

/**
 * As it is saved. An order of the 31st that is edited in February keeps its start, or it would run on the 28th
 * from then on. Any other begins with its next run, since no backend needs to take a start that is over.
 */
export function toSavedTrigger(
  trigger: ScheduledTrigger,
  edited: EditedOrder | undefined,
): ScheduledTrigger {
  if (trigger.type !== 'time' || trigger.interval !== 'month') return trigger;
  const kept = findKeptMonth(trigger.start_time, edited);
  return kept && dayOfMonth(kept.start_time) !== dayOfMonth(trigger.start_time) ? kept : trigger;
}

export const SCHEDULED_TYPES = {
  time: 'recurring',
  price: 'custom',
  market_open: 'queued',
} as const;

/** An order with a target price is told at that price, and not at today's. The spread is the same. */
export function atTargetPrice(
  quote: PtlQuote,
  { amount_asset }: Pick<PtlOrder, 'amount_asset'>,
  trigger: ScheduledTrigger | undefined,
): PtlQuote {
  const { asset: priceAsset, amount: current } = util.unitPriceOf(quote);
  if (trigger?.type !== 'price' || new Decimal(current).isZero()) return quote;
  const target = new Decimal(trigger.target_price);
  const reached = trigger.quote_asset === priceAsset ? target : Decimal.div(1, target);
  const afterSpread = Decimal.sub(1, Decimal.div(quote.spread_percent, 100));
  const isPaid = priceAsset === quote.spend.asset;
  const price = isPaid ? reached.div(afterSpread) : reached.mul(afterSpread);
  const openSide = amount_asset === 'spend' ? 'receive' : 'spend';
  const openAsset = quote[openSide].asset;
  const factor = openAsset === priceAsset ? price.div(current) : Decimal.div(current, price);
  const scaled = ({ asset, amount }: PtlQuote['spend']) => ({
    asset,
    amount: asset === openAsset ? factor.mul(amount).toFixed() : amount,
  });
  return {
    ...quote,
    [openSide]: scaled(quote[openSide]),
    fee: quote.fee && scaled(quote.fee),
    payment_fee: quote.payment_fee && scaled(quote.payment_fee),
  };
}

function toOrderType({
  trigger,
  nextRun,
}: Pick<Placed, 'trigger' | 'nextRun'>): TradeSuccessOrderType {
  switch (trigger?.type) {
    case undefined:
      return { type: 'instant' };
    case 'market_open':
      return { type: 'queued' };
    case 'time':
      return {
        type: 'recurring',
        interval: trigger.interval,
        startDateMs: (nextRun ?? trigger.start_time) * 1000,
      };
    case 'price':
      return {
        type: 'custom',
        targetPrice: { amount: trigger.target_price, asset: trigger.quote_asset },
      };
  }
}

interface Placed {
  quote: PtlQuote | undefined;
  trigger?: ScheduledTrigger;
  /** In seconds, of a changed order: one that has run today goes on later than was asked for. */
  nextRun?: number;
  refId?: string;
  /** A stock's order that the backend holds until its market opens. */
  queuedOrder?: { type: string };
}

export function toFinishedTrade(
  params: ReviewRouteParams,
  { quote, refId, queuedOrder, ...timing }: Placed,
  catalogue: AssetInfoMap = {},
): FinishedTrade {
  const toAmount = (side: AssetReference & { subclass?: string }, amount = '') => ({
    amount,
    asset: side.asset,
    asset_class: side.asset_class,
    subclass: side.asset_class === 'currency' ? catalogue[side.asset]?.subclass : side.subclass,
  });
  return {
    refId,
    type: params.tradeType,
    amounts: {
      spend: toAmount(params.spendAsset, quote?.spend.amount),
      receive: toAmount(params.receiveAsset, quote?.receive.amount),
    },
    amountAsset: toOrder(params).amount_asset,
    typedAmount: params.amount,
    orderType: queuedOrder ? { type: 'queued' } : toOrderType(timing),
    wasEdited: params.editingScheduledOrderSession !== undefined,
    isLossProtectionTrade: params.isLossProtectionTrade,
    equityOrderQueued: queuedOrder && { type: queuedOrder.type },
  };
}
