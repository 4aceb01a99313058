/*
 * Reads the body of a save request into a plan, or throws for the first thing that doesn't fit.
 * Bundles branch off early, since they have fixed rules and no single asset to receive; both ways
 * then check restrictions, pricing and payment method before the trigger is read. Nothing is
 * stored here, and the prices worked out are dropped, because each run prices the order anew.
 */
import type { RecurringInterval, ScheduledTrigger } from '@frontend/zweb-internal-handlers';
import { asRecord, findIn } from '../../../core/input';
import { invalid } from '../../../core/refusal';
import { isTokenized } from '../../../seeds/assets';
import { priceBundleBuy } from '../../bundles/pricing';
import { checkRestrictions } from '../execution';
import { priceOrder, readAmount, readAsset, readOrder, readTradeType } from '../orders';
import { checkMethod, readPayment, type Trader } from '../payment';
import { isEquityTrade, type Pair } from '../pricing';
import { findQuote } from '../quotes';
import { INTERVALS, type Plan } from './actions';

const PRICE_DECIMALS = 18;
/** In 2100: a later start was written in milliseconds. */
const LAST_START = 4_102_444_800;

function readTrigger(value: unknown, pair: Pair): ScheduledTrigger {
  const { type, interval, start_time, target_price, quote_asset, condition } = asRecord(value);
  if (type === 'time') {
    if (!findIn(INTERVALS, interval)) throw invalid('interval');
    // In seconds. A start in the past is accepted, as the next run is counted on from it.
    if (typeof start_time !== 'number' || start_time <= 0 || start_time > LAST_START) {
      throw invalid('start_time');
    }
    return { type, interval: interval as RecurringInterval, start_time };
  }
  // A stock's order that is placed after hours waits by itself.
  if (type === 'market_open' && [pair.spend, pair.receive].some(isTokenized)) return { type };
  // Also refuses market_open for a pair without a tokenized asset, which falls through from the
  // line above.
  if (type !== 'price' || isEquityTrade(pair)) throw invalid('trigger');
  if (condition !== 'gte' && condition !== 'lte') throw invalid('condition');
  // The quote asset decides which way round the rate is read when the order is checked, so it has
  // to be one of the pair.
  if (quote_asset !== pair.spend.asset && quote_asset !== pair.receive.asset) {
    throw invalid('quote_asset');
  }
  // `toFixed` writes the target without an exponent, so it goes out and is later compared as a
  // plain decimal string.
  return {
    type,
    condition,
    quote_asset: String(quote_asset),
    target_price: readAmount(target_price, PRICE_DECIMALS, 'target_price').toFixed(),
  };
}

/** Only a buy that went through can be protected, and only by selling what it bought. */
function readParent(trader: Trader, value: unknown, { spend }: Pair): Plan['parent'] {
  if (!value) return undefined;
  const { id, status, terms } = findQuote(trader, asRecord(value).quote_id);
  // A quote that bought BTC with EUR can be the parent of an order that spends BTC, not of one
  // that spends EUR.
  if (status.status !== 'OrderComplete' || terms?.receive.asset !== spend) throw invalid('parent');
  return { type: 'ptl_quote', quote_id: id };
}

/** A bundle is bought again and again, for a sum of money. */
function readBundlePlan(trader: Trader, body: unknown): Plan {
  const { action, trigger, payment_data } = asRecord(body);
  const { type, spend_asset, receive_asset, amount, amount_asset } = asRecord(action);
  if (type !== 'buy' || amount_asset !== 'spend') throw invalid('type');
  if (asRecord(trigger).type !== 'time') throw invalid('trigger');
  const payment = readPayment(payment_data);
  const money = readAsset(spend_asset);
  const bundle = String(asRecord(receive_asset).asset);
  // Money stands on both sides, since a bundle is no asset. Code that uses such an order must look
  // at `bundle` before it looks at `receive`.
  const order = {
    spend: money,
    receive: money,
    amount: readAmount(amount, money.decimals),
    amountSide: 'spend',
    fundingType: payment.method,
  } as const;
  const { parts } = priceBundleBuy(trader, { ...order, symbol: bundle, money });
  // One restricted part is enough to refuse the whole bundle.
  for (const { leg } of parts) checkRestrictions(trader, { spend: money, receive: leg.asset });
  checkMethod(trader, payment, money.asset);
  return { type, order, bundle, payment, trigger: readTrigger(trigger, order) };
}

/** Whether there is the money is asked only when the order runs. */
export function readPlan(trader: Trader, body: unknown): Plan {
  const { action, trigger, payment_data, parent } = asRecord(body);
  if (asRecord(asRecord(action).receive_asset).class === 'bundle') {
    return readBundlePlan(trader, body);
  }
  const type = readTradeType(asRecord(action).type);
  if (!type) throw invalid('type');
  // Read before the order, because the order carries the funding type into its pricing.
  const payment = readPayment(payment_data);
  const order = { ...readOrder(action), tradeType: type, fundingType: payment.method };
  checkRestrictions(trader, order);
  // Called for its refusals alone; the terms are not kept.
  priceOrder(trader.world, order);
  checkMethod(trader, payment, order.spend.asset);
  return {
    type,
    order,
    payment,
    trigger: readTrigger(trigger, order),
    parent: readParent(trader, parent, order),
  };
}
