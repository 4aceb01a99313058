import { useEquityMarketStatus } from '@frontend/cts-core';
import { useNow } from '@frontend/hooks';

export interface AtCloseQueryParams {
  interval: number;
  count: number;
  since: number | undefined;
}

const CANDLE_MINUTES = 15;
const CANDLE_S = CANDLE_MINUTES * 60;

/**
 * Before a day's first session, the chart starts at this time of day on the day of the last one.
 * Later that would be after its opening, which it never leaves out.
 */
export function adjustLastOpenWindowTime<Window extends { from: number }>(
  window: Window | undefined,
  hasSessionsToday: boolean,
  nowMs: number,
): Window | undefined {
  if (!window || !hasSessionsToday) return window;
  const now = new Date(nowMs);
  const from = new Date(window.from * 1000).setHours(now.getHours(), now.getMinutes(), 0, 0);
  return { ...window, from: Math.min(from / 1000, window.from) };
}

/** By whole candles: they stand in cache keys, and must seldom change. */
export function getAtCloseQueryParams(
  window: { from: number } | undefined,
  hasSessionsToday: boolean,
  nowMs: number,
): AtCloseQueryParams {
  const from = adjustLastOpenWindowTime(window, hasSessionsToday, nowMs)?.from;
  if (!from) return { interval: CANDLE_MINUTES, count: 0, since: undefined };
  const since = Math.floor(from / CANDLE_S) * CANDLE_S;
  const count = Math.ceil((nowMs / 1000 - since) / CANDLE_S);
  return { interval: CANDLE_MINUTES, count, since };
}

export function useEquityShouldUseAtCloseQueryParams({ enabled = true } = {}) {
  const { data: status } = useEquityMarketStatus({ enabled });
  const now = useNow();
  return status?.shouldUseAtClose
    ? getAtCloseQueryParams(status.lastOpenWindow, status.hasSessionsToday, now)
    : undefined;
}
