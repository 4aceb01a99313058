import type { PairTicker } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { type World, worldState } from '../../core/world';
import { keyOf } from '../../seeds/assets';
import { type Market, priceOf } from './pairs';
import { lastTradedAt } from './stockMarket';

const DAY_MS = 86_400_000;
const SAMPLE_MS = 60 * 60_000;
/** Half of the difference between the best bid and the best ask, as a fraction of the price. */
const HALF_SPREAD = 0.0002;
/** The share of an asset's units that changes hands in a day. */
const TURNOVER = 0.002;

interface Day {
  sampledAt: number;
  high: Decimal;
  low: Decimal;
  average: Decimal;
}

const daysState = worldState(() => new Map<string, Day>());

/** The last day's range; read anew every hour, not for every ticker. */
function dayOf(world: World, market: Market, now: number): Day {
  const days = daysState(world);
  const sampledAt = now - ((now - world.startedAt) % SAMPLE_MS);
  const key = keyOf(market.base) + market.name;
  const known = days.get(key);
  if (known?.sampledAt === sampledAt) return known;
  const prices = Array.from({ length: DAY_MS / SAMPLE_MS }, (_unused, index) =>
    priceOf(world, market, sampledAt - index * SAMPLE_MS),
  );
  const day = {
    sampledAt,
    high: Decimal.max(...prices),
    low: Decimal.min(...prices),
    average: Decimal.sum(...prices).div(prices.length),
  };
  days.set(key, day);
  return day;
}

/** What lists of the whole market tell. The day's range of each would take them seconds. */
export function readLast(world: World, market: Market, now = world.now()) {
  const { base } = market;
  const last = priceOf(world, market, now);
  const opening = priceOf(world, market, lastTradedAt(world, base, now) - DAY_MS);
  const change = last.minus(opening);
  return {
    last,
    change,
    changePercent: change.div(opening).mul(100).toDecimalPlaces(2),
    volume: new Decimal(base.supply || 1_000_000_000).mul(TURNOVER).toDecimalPlaces(0),
  };
}

export function readMarket(world: World, market: Market, now = world.now()) {
  const { decimals, base } = market;
  const { high, low, average } = dayOf(world, market, now);
  const reading = readLast(world, market, now);
  const { last } = reading;
  // The quantities on offer breathe with the seconds; nothing is traded against them.
  const quantity = new Decimal(20_000)
    .div(base.price)
    .mul(1 + (Math.floor((now - world.startedAt) / 1000) % 7) / 10)
    .toSignificantDigits(4);
  return {
    ...reading,
    high: Decimal.max(high, last),
    low: Decimal.min(low, last),
    vwap: average.toDecimalPlaces(decimals),
    bid: last.mul(1 - HALF_SPREAD).toDecimalPlaces(decimals, Decimal.ROUND_DOWN),
    ask: last.mul(1 + HALF_SPREAD).toDecimalPlaces(decimals, Decimal.ROUND_UP),
    quantity,
  };
}

/** As the tickers list gives a market: decimal text. */
export function toPairTicker(world: World, market: Market): PairTicker {
  const reading = readMarket(world, market);
  return {
    bid: reading.bid.toFixed(),
    last: reading.last.toFixed(),
    high: reading.high.toFixed(),
    low: reading.low.toFixed(),
    volume: reading.volume.toFixed(),
    bid_volume: reading.quantity.toFixed(),
    volume_wap: reading.vwap.toFixed(),
    change_pct_24: reading.changePercent.toFixed(),
  };
}

/** As the public socket gives a market: numbers. */
export function toSocketTicker(world: World, market: Market, symbol: string) {
  const reading = readMarket(world, market);
  return {
    symbol,
    bid: reading.bid.toNumber(),
    bid_qty: reading.quantity.toNumber(),
    ask: reading.ask.toNumber(),
    ask_qty: reading.quantity.toNumber(),
    last: reading.last.toNumber(),
    high: reading.high.toNumber(),
    low: reading.low.toNumber(),
    volume: reading.volume.toNumber(),
    vwap: reading.vwap.toNumber(),
    change: reading.change.toNumber(),
    change_pct: reading.changePercent.toNumber(),
  };
}
