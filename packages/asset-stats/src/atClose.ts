import { useEquityMarketStatus } from '@frontend/cts-core';

export interface AtCloseQueryParams {
  interval: number;
  count: number;
  since: number | undefined;
}

const CANDLE_MINUTES = 15;

/** On a day with sessions, the chart starts at this time of day on the day of the last one. */
export function adjustLastOpenWindowTime<Window extends { from: number }>(
  window: Window | undefined,
  hasSessionsToday: boolean,
  nowMs = Date.now(),
): Window | undefined {
  if (!window || !hasSessionsToday) return window;
  const now = new Date(nowMs);
  const from = new Date(window.from * 1000).setHours(now.getHours(), now.getMinutes(), 0, 0);
  return { ...window, from: from / 1000 };
}

export function getAtCloseQueryParams(
  window: { from: number } | undefined,
  hasSessionsToday: boolean,
  nowMs: number,
): AtCloseQueryParams {
  const since = adjustLastOpenWindowTime(window, hasSessionsToday, nowMs)?.from;
  const count = since ? Math.ceil((nowMs / 1000 - since) / 60 / CANDLE_MINUTES) : 0;
  return { interval: CANDLE_MINUTES, count, since };
}

export function useEquityShouldUseAtCloseQueryParams({ enabled = true } = {}) {
  const { data: status } = useEquityMarketStatus({ enabled });
  return status?.shouldUseAtClose
    ? getAtCloseQueryParams(status.lastOpenWindow, status.hasSessionsToday, Date.now())
    : undefined;
}
