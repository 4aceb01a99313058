/** Start and end in UTC, as hours × 100 + minutes; from 2400 on it is the next day. */
type TradingHours = readonly [start: number, end: number];

export const REGULAR_HOURS_DST: TradingHours = [1330, 2000];
export const REGULAR_HOURS_STANDARD: TradingHours = [1430, 2100];
export const PRE_MARKET_HOURS_DST: TradingHours = [800, 1330];
export const PRE_MARKET_HOURS_STANDARD: TradingHours = [900, 1430];
export const AFTER_HOURS_DST: TradingHours = [2000, 2400];
export const AFTER_HOURS_STANDARD: TradingHours = [2100, 2500];
export const ALL_HOURS_DST: TradingHours = [PRE_MARKET_HOURS_DST[0], AFTER_HOURS_DST[1]];
export const ALL_HOURS_STANDARD: TradingHours = [
  PRE_MARKET_HOURS_STANDARD[0],
  AFTER_HOURS_STANDARD[1],
];

/** In seconds since the epoch; it holds `from` and ends before `to`. */
export interface MarketStatusWindow {
  status: string;
  from: number;
  to: number;
}

export interface MarketStatus {
  currentStatus?: string;
  nextStatus?: string;
  nextStatusStart?: number;
}

const DAY_MS = 86_400_000;

let newYorkClock: Intl.DateTimeFormat | undefined;

/** What a clock in New York shows at that instant, read as if it were UTC. */
function wallClockAt(time: number): number {
  newYorkClock ??= new Intl.DateTimeFormat('en-US', {
    timeZone: 'America/New_York',
    hourCycle: 'h23',
    year: 'numeric',
    month: 'numeric',
    day: 'numeric',
    hour: 'numeric',
  });
  const parts = newYorkClock.formatToParts(time);
  const read = (name: string) => Number(parts.find(({ type }) => type === name)?.value);
  return Date.UTC(read('year'), read('month') - 1, read('day'), read('hour'));
}

/** When the day begins in New York that lies so many days before the moment's. */
export function getMarketDayStartUnixTime(daysBack: number, moment: Date | number = Date.now()) {
  const midnight = (Math.floor(wallClockAt(Number(moment)) / DAY_MS) - daysBack) * DAY_MS;
  return Math.floor((midnight - (wallClockAt(midnight) - midnight)) / 1000);
}

/** Before the first window and between two, the market is closed. */
export function getMarketStatus(
  windows: readonly MarketStatusWindow[] = [],
  nowMs: number,
): MarketStatus {
  const now = Math.floor(nowMs / 1000);
  const filled = windows.flatMap((window, index) => {
    const gapStart = windows[index - 1]?.to ?? Math.min(now, window.from);
    return gapStart === window.from
      ? [window]
      : [{ status: 'closed', from: gapStart, to: window.from }, window];
  });
  const current = filled.findIndex(({ from, to }) => from <= now && now < to);
  const next = current < 0 ? undefined : filled[current + 1];
  return {
    currentStatus: filled[current]?.status,
    nextStatus: next?.status,
    nextStatusStart: next?.from,
  };
}
