import { getMarketDayStartUnixTime } from '@frontend/trading-utils/marketHours';
import type { EquityMarketWindow } from '@frontend/zweb-internal-handlers';
import { Refusal } from '../../core/refusal';
import { type World, worldState } from '../../core/world';
import { type Asset, underlyingOf } from '../../seeds/assets';

const HOUR_S = 3600;
const HOUR_MS = HOUR_S * 1000;
const DAY_S = 24 * HOUR_S;
const SESSION_S = 6.5 * HOUR_S;
const MAX_DAYS = 400;
/** As month and day. */
const HOLIDAYS = ['01-01', '06-19', '07-04', '12-25'];

/** What the regulators take of a sale of shares. */
export const SELL_FEES = {
  sec: { fee_type: 'per_quote', fee: '0.0000278', asset: 'USD', asset_class: 'currency' },
  taf: {
    fee_type: 'per_base',
    fee: '0.000166',
    max: '8.30',
    asset: 'USD',
    asset_class: 'currency',
  },
};

export interface MarketChange {
  state: 'open' | 'closed' | 'holiday';
  opensInMs?: number;
}

/** A time without trades. One that is ended early keeps its place in the past. */
interface Pause {
  from: number;
  until: number;
}

interface StockMarket {
  /** The latest last. */
  closures: (Pause & { reason: string })[];
  halts: (Pause & { asset: Asset })[];
}

/** Whatever the day and the hour, it is open until someone closes it: tests run on weekends too. */
const marketState = worldState<StockMarket>(() => ({ closures: [], halts: [] }));

const haltsOf = (world: World, asset: Asset) =>
  marketState(world).halts.filter((halt) => halt.asset === underlyingOf(asset));

const currentClosure = (world: World) =>
  marketState(world).closures.findLast(({ until }) => until > world.now());

export function setStockMarket(world: World, { state, opensInMs = 14 * HOUR_MS }: MarketChange) {
  if (!['open', 'closed', 'holiday'].includes(state)) {
    throw new Refusal('Invalid arguments', { field: 'state' });
  }
  const reason = state === 'holiday' ? 'holiday' : 'weekend';
  const now = world.now();
  const current = currentClosure(world);
  const until = state === 'open' ? now : now + opensInMs;
  if (current) Object.assign(current, { reason, until });
  else marketState(world).closures.push({ reason, from: now, until });
}

export function setHalted(world: World, asset: Asset, isHalted: boolean): void {
  const now = world.now();
  const current = haltsOf(world, asset).find(({ until }) => until > now);
  const until = isHalted ? Number.POSITIVE_INFINITY : now;
  if (current) current.until = until;
  else marketState(world).halts.push({ asset: underlyingOf(asset), from: now, until });
}

export const isHalted = (world: World, asset: Asset) =>
  haltsOf(world, asset).some(({ until }) => until > world.now());

/** The last moment up to `time` at which the asset traded: its price stands still from then on. */
export function lastTradedAt(world: World, asset: Asset, time: number): number {
  if (asset.assetClass === 'currency') return time;
  const pause = [...marketState(world).closures, ...haltsOf(world, asset)].find(
    (one) => one.from < time && time < one.until,
  );
  return pause ? lastTradedAt(world, asset, pause.from) : time;
}

/** Nothing while the market is open. */
export const nextOpening = (world: World): number | undefined => currentClosure(world)?.until;

export const canTradeNow = (world: World, asset: Asset) =>
  asset.assetClass === 'currency' || (!nextOpening(world) && !isHalted(world, asset));

const open = (from: number, to: number): EquityMarketWindow => ({ status: 'open', from, to });

const closed = (from: number, to: number, reason: string): EquityMarketWindow => ({
  status: 'closed',
  from,
  to,
  'closure-details': { reason },
});

/** Nights between two sessions are left as gaps. */
function calendarDay(from: number, to: number, isOvernight: boolean): EquityMarketWindow {
  const noon = new Date((from + DAY_S / 2) * 1000);
  if (noon.getUTCDay() % 6 === 0) return closed(from, to, 'weekend');
  if (HOLIDAYS.includes(noon.toISOString().slice(5, 10))) return closed(from, to, 'holiday');
  return isOvernight ? open(from, to) : open(from + 9.5 * HOUR_S, from + 16 * HOUR_S);
}

/** Begins before the app's own time, which stays behind when the world's clock is moved. */
function presentWindows(world: World): [EquityMarketWindow, ...EquityMarketWindow[]] {
  const hourOf = (time: number) => Math.floor(time / HOUR_MS) * HOUR_S;
  const from = hourOf(Date.now()) - 2 * HOUR_S;
  const opening = nextOpening(world);
  if (!opening) return [open(from, hourOf(world.now()) + 5 * HOUR_S)];
  const until = Math.ceil(opening / 1000);
  const reason = currentClosure(world)?.reason ?? 'weekend';
  return [closed(from, until, reason), open(until, until + SESSION_S)];
}

/** The exchange's calendar, with the market's present state laid over it. */
export function marketWindows(world: World, query: Record<string, unknown>): EquityMarketWindow[] {
  const start = Number(query.from) * 1000 || world.now();
  const days = Math.min(MAX_DAYS, Math.max(1, Number(query.days) || 7));
  const calendar = Array.from({ length: days }, (_unused, day) =>
    calendarDay(
      getMarketDayStartUnixTime(-day, start),
      getMarketDayStartUnixTime(-day - 1, start),
      query.mode === 'overnight',
    ),
  );
  const present = presentWindows(world);
  const { from } = present[0];
  const to = Math.max(...present.map((window) => window.to));
  return [
    ...calendar.map((window) => ({ ...window, to: Math.min(window.to, from) })),
    ...present,
    ...calendar.map((window) => ({ ...window, from: Math.max(window.from, to) })),
  ].filter((window) => window.from < window.to);
}
