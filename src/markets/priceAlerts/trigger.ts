/*
 * Translates between a price alert as the app sees it and the backend's trigger, which compares a
 * pair's price with a fixed threshold.
 */
import type { MarketAlertTrigger, NewMarketAlertTrigger } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';

/** At or above the threshold; at or below it. */
export type AlertPredicate = 'ge' | 'le';

export interface PriceAlertInput {
  asset: string;
  quote: string;
  price: string;
  predicate: AlertPredicate;
}

/**
 * Only the pair name says which market is watched; the input's asset and quote aren't read, so the
 * caller has to keep them in step.
 */
export const toTrigger = (
  pairName: string,
  { predicate, price }: PriceAlertInput,
): NewMarketAlertTrigger => ({
  condition: {
    left: { pair_name: pairName, is_futures: false, type: 'trading_pair_price' },
    predicate,
    right: { value: price, type: 'threshold' },
    type: 'comparison',
  },
  handlers: [{ type: 'consumerNotification' }],
});

/**
 * The percentage is a fraction: -0.1 on 160 gives 144.
 */
export const calculateTriggerPrice = (price: Decimal.Value, percentage: number): Decimal =>
  Decimal.add(1, percentage).mul(price);

/**
 * A target equal to the current price counts as le.
 */
export const predicateFor = (target: string, currentPrice: number): AlertPredicate =>
  new Decimal(target).gt(currentPrice) ? 'ge' : 'le';

/** The backend knows other kinds of alert, which this app can neither show nor change. */
export const isPriceAlert = ({
  condition: { left, predicate, right },
}: MarketAlertTrigger): boolean =>
  left.type === 'trading_pair_price' &&
  right.type === 'threshold' &&
  (predicate === 'ge' || predicate === 'le');

/**
 * Throws on other kinds of trigger, so filter with isPriceAlert first.
 */
export function readTrigger({ condition: { left, right } }: MarketAlertTrigger) {
  if (left.type !== 'trading_pair_price') {
    throw new Error('left comparison is not trading_pair_price in element');
  }
  if (right.type !== 'threshold') throw new Error('right comparison is not threshold in element');
  const pairName = left.pair_name ?? '';
  // "SOL/USD" gives SOL and USD; a missing name gives empty strings.
  const [base = '', quote = ''] = pairName.split('/');
  return { pairName, base, quote, alertTriggerPrice: Number(right.value) };
}
