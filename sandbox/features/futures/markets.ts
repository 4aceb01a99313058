/*
 * Defines the contracts of the venue and derives their market data from the sandbox's prices. The
 * instruments are built once, while the module loads; `requireInstrument` resolves a symbol to one
 * of them, and the mark price comes from the dollar price of its base asset. Order book, ticker
 * and candles are computed at each call, so an order doesn't use up the book. What is kept for a
 * world is the set of paused contracts.
 */
import type { FuturesCandle, FuturesInstrument } from '@frontend/futures-handlers';
import { Decimal } from 'decimal.js';
import { Refusal } from '../../core/refusal';
import { type World, worldState } from '../../core/world';
import { type Asset, decimalsOf } from '../../seeds/assets';
import { MORE_FUTURES } from '../../seeds/realSize';
import { findMarket } from '../market/pairs';
import { dollarPrice, requireAsset } from '../market/prices';
import { readMarket } from '../market/tickers';
import { isAnybodyIn } from './situations';

/** The venue keeps an old name of bitcoin in its symbols. */
const VENUE_NAMES: Record<string, string> = { BTC: 'XBT' };

const LISTED = [
  'BTC',
  'ETH',
  'SOL',
  'XRP',
  'ADA',
  'DOGE',
  'AVAX',
  'DOT',
  'LINK',
  'LTC',
  'BCH',
  'NEAR',
  ...MORE_FUTURES,
];

/** The largest position of each leverage, in US dollars. */
const POSITION_CAPS: [leverage: number, cap: number][] = [
  [50, 250_000],
  [25, 500_000],
  [20, 750_000],
  [10, 1_000_000],
  [5, 2_000_000],
  [2, 5_000_000],
  [1, 10_000_000],
];

/** Of its first margin, what a position may not fall below. */
const MAINTENANCE_SHARE = 0.4;

/**
 * Rates are in per cent: 0.05 on 1000 dollars is 0.50. The tiers must stay in rising order of
 * volume, because `takerFee` takes the last one that the volume reaches.
 */
export const FEE_SCHEDULES = [
  {
    uid: 'perpetuals',
    tiers: [
      { usdVolume: 0, takerFee: 0.05, makerFee: 0.02 },
      { usdVolume: 100_000, takerFee: 0.04, makerFee: 0.015 },
      { usdVolume: 1_000_000, takerFee: 0.03, makerFee: 0.01 },
    ],
  },
];

/**
 * The levels run from the highest leverage to the lowest, so `initialMargin` rises, and the
 * lookups with `findLast` depend on that. Ten times leverage gives an initial margin of 0.1, a
 * maintenance margin of 0.04 and a cap of 1,000,000. `details` come last and replace what was
 * derived.
 */
const toInstrument = (
  base: string,
  details: Partial<FuturesInstrument> = {},
): FuturesInstrument => ({
  symbol: `PF_${VENUE_NAMES[base] ?? base}USD`,
  base,
  type: 'flexible_futures',
  restricted: false,
  tickSize: new Decimal(10).pow(-decimalsOf(requireAsset(base).price)).toNumber(),
  marginLevels: POSITION_CAPS.map(([leverage, cap]) => ({
    initialMargin: 1 / leverage,
    maintenanceMargin: MAINTENANCE_SHARE / leverage,
    numNonContractUnits: cap,
  })),
  feeScheduleUid: 'perpetuals',
  ...details,
});

export const INSTRUMENTS: readonly FuturesInstrument[] = [
  ...LISTED.map((base) => toInstrument(base)),
  toInstrument('TRX', { restricted: true }),
  // Contracts of other kinds, which the app has to leave out.
  toInstrument('BTC', { symbol: 'PI_XBTUSD', type: 'futures_inverse' }),
  toInstrument('ETH', { symbol: 'PI_ETHUSD', type: 'futures_inverse' }),
];

/** The venue has limits for them like for all others, and doesn't tell them. */
const WITHOUT_LEVELS = ['PF_NEARUSD'];

/** As the venue lists them. */
export const LISTINGS: readonly FuturesInstrument[] = INSTRUMENTS.map((instrument) => {
  // Left out of the listing alone: `INSTRUMENTS` keeps the levels, so orders are still checked
  // against them.
  const { marginLevels: _levels, ...others } = instrument;
  return WITHOUT_LEVELS.includes(instrument.symbol) ? others : instrument;
});

const pausedState = worldState(() => new Set<string>());

/** Holds back what would trade at once, of one contract. */
export function pauseContract(
  world: World,
  { symbol, isPaused = true }: { symbol: string; isPaused?: boolean },
): void {
  const paused = pausedState(world);
  // Looked up first, so that an unknown symbol is refused and one in small letters is stored in
  // its listed spelling.
  if (isPaused) paused.add(requireInstrument(symbol).symbol);
  else paused.delete(requireInstrument(symbol).symbol);
}

export const isPostOnly = (world: World, { symbol }: FuturesInstrument): boolean =>
  pausedState(world).has(symbol) || isAnybodyIn(world, 'futuresPostOnly');

export function requireInstrument(symbol: unknown): FuturesInstrument {
  const name = String(symbol).toUpperCase();
  const found = INSTRUMENTS.find((instrument) => instrument.symbol === name);
  if (!found) throw new Refusal('Order:Unknown instrument', { status: 404 });
  return found;
}

const baseOf = ({ base }: FuturesInstrument): Asset => requireAsset(base);

export const markPrice = (world: World, instrument: FuturesInstrument, time?: number): Decimal =>
  dollarPrice(world, baseOf(instrument), time);

const HALF_SPREAD = 0.0001;
const LEVELS = 40;
const LEVEL_STEP = 0.0025;
/** In US dollars, on each level of the book. */
const DEPTH = { usual: 400_000, thin: 60 };

/**
 * Level 0 is 0.01 per cent from the mark, the last one 9.76 per cent. Forty levels of 400,000
 * dollars make about 16 million on each side, more than the largest position cap. The best price
 * comes first, which `fill` relies on.
 */
export function readOrderBook(world: World, instrument: FuturesInstrument, isThin: boolean) {
  const mark = markPrice(world, instrument);
  const decimals = decimalsOf(baseOf(instrument).price);
  const side = (sign: 1 | -1) =>
    Array.from({ length: LEVELS }, (_unused, index): [number, number] => {
      // Rounded away from the mark, asks up and bids down, so that rounding can't narrow the
      // spread.
      const price = mark
        .mul(1 + sign * (HALF_SPREAD + index * LEVEL_STEP))
        .toDecimalPlaces(decimals, sign === 1 ? Decimal.ROUND_UP : Decimal.ROUND_DOWN);
      const depth = new Decimal(isThin ? DEPTH.thin : DEPTH.usual);
      return [price.toNumber(), depth.div(price).toSignificantDigits(6).toNumber()];
    });
  return { asks: side(1), bids: side(-1) };
}

/** In per cent for each hour, paid by whoever is on the side that the price has moved to. */
export function fundingRate(world: World, instrument: FuturesInstrument): Decimal {
  // A change of 5 per cent gives 0.005 an hour; from 10 per cent either way the rate stays at its
  // limit of 0.01.
  const market = findMarket(`${instrument.base}/USD`);
  const change = market ? readMarket(world, market).changePercent : new Decimal(0);
  return Decimal.max(-0.01, Decimal.min(0.01, change.div(1000))).toDecimalPlaces(5);
}

export function readTicker(world: World, instrument: FuturesInstrument) {
  const market = findMarket(`${instrument.base}/USD`);
  if (!market) throw new Refusal('Order:Unknown instrument', { status: 404 });
  const { last, volume, changePercent } = readMarket(world, market);
  return {
    symbol: instrument.symbol,
    last: last.toNumber(),
    markPrice: markPrice(world, instrument).toNumber(),
    volume: volume.mul(0.4).toDecimalPlaces(0).toNumber(),
    openInterest: volume.mul(0.15).toDecimalPlaces(0).toNumber(),
    fundingRate: fundingRate(world, instrument).toNumber(),
    change: changePercent.toNumber(),
    postOnly: isPostOnly(world, instrument),
  };
}

const SECONDS: Record<string, number> = {
  '1m': 60,
  '5m': 300,
  '15m': 900,
  '30m': 1800,
  '1h': 3600,
  '4h': 14_400,
  '12h': 43_200,
  '1d': 86_400,
  '1w': 604_800,
};
const MAX_CANDLES = 500;
const DEFAULT_CANDLES = 60;
const LOOKS = 5;

/** `from` and `to` are in seconds. */
export function readCandles(
  world: World,
  { tick_type, symbol, resolution }: Record<string, string>,
  { from, to }: Record<string, unknown>,
): FuturesCandle[] {
  const instrument = requireInstrument(symbol);
  const step = SECONDS[resolution ?? ''];
  if (!step) throw new Refusal('Charts:Unknown resolution');
  if (tick_type !== 'trade' && tick_type !== 'mark') throw new Refusal('Charts:Unknown tick type');
  // Number of the last candle, counted in steps since the epoch. A `to` that is missing, zero or
  // not a number means now, and one in the future is cut to now.
  const end = Math.floor(Math.min(Number(to) || world.now() / 1000, world.now() / 1000) / step);
  // Both ends count: at a step of 3600, `from` 7200 is candle 2, and with the end at 5 that makes
  // 4 candles.
  const asked = from ? end - Math.floor(Number(from) / step) + 1 : DEFAULT_CANDLES;
  // Past 500 the oldest are dropped, as the starts are counted back from the end; a `from` after
  // the end still gives one candle.
  const count = Math.max(1, Math.min(MAX_CANDLES, asked));
  return Array.from({ length: count }, (_unused, index) => {
    const start = (end - count + 1 + index) * step;
    // Six looks at the price, from the start to the end of the step. The last one falls on the
    // next start, so a finished candle closes where the next opens; looks beyond now are held at
    // now.
    const prices = Array.from({ length: LOOKS + 1 }, (_look, look) => {
      const time = Math.min(start + (step * look) / LOOKS, world.now() / 1000);
      return markPrice(world, instrument, time * 1000).toNumber();
    });
    const [open = 0] = prices;
    const close = prices.at(-1) ?? open;
    const [high, low] = [Math.max(...prices), Math.min(...prices)];
    const bustle = 1 + ((high - low) / open) * 40 + (Math.abs(Math.sin(start)) % 1);
    const volume = Number(((step * 900 * bustle) / open).toPrecision(5));
    return { time: start * 1000, open, high, low, close, volume };
  });
}
