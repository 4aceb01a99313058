import { useIsVisible, useNow } from '@frontend/hooks';
import { getMarketDayStartUnixTime, getMarketStatus } from '@frontend/trading-utils';
import { type EquityMarketWindow, selectResult } from '@frontend/zweb-internal-handlers';
import { backendNow, toBackendTime } from '@frontend/zweb-request';
import { keepPreviousData } from '@tanstack/react-query';
import { useMemo } from 'react';
import { useGetEquityMarketHours } from './operations';
import { asTradeRequest } from './request';

/** Both reach beyond the longest weekend with a holiday. */
export const MARKET_WINDOWS_CONFIG = { LOOKBACK_DAYS: 5, LOOKAHEAD_DAYS: 7 } as const;

const LONGEST_WAIT_MS = 60_000;
const SHORTEST_WAIT_MS = 1000;

type Windows = readonly EquityMarketWindow[];

const openWindows = (windows: Windows) => windows.filter(({ status }) => status === 'open');

export const getLastOpenWindow = (windows: Windows, nowMs: number) =>
  openWindows(windows).findLast(({ from }) => from * 1000 <= nowMs);

export function hasSessionsToday(windows: Windows, nowMs: number): boolean {
  const start = getMarketDayStartUnixTime(0, nowMs);
  const end = getMarketDayStartUnixTime(-1, nowMs);
  return openWindows(windows).some(({ from, to }) => from < end && to > start);
}

/** While nothing trades, a day's chart shows the last session instead of a flat line. */
export const shouldUseAtCloseMarketData = (windows: Windows, nowMs: number): boolean =>
  getMarketStatus(windows, nowMs).currentStatus !== 'open' &&
  getLastOpenWindow(windows, nowMs) !== undefined;

function describeMarket(windows: Windows, nowMs: number) {
  const { currentStatus: marketStatus = 'closed' } = getMarketStatus(windows, nowMs);
  const now = nowMs / 1000;
  const current = windows.find(({ from, to }) => from <= now && now < to);
  return {
    marketStatus,
    isMarketOpen: marketStatus === 'open',
    isMarketHoliday: current?.['closure-details']?.reason === 'holiday',
    nextOpenWindow: openWindows(windows).find(({ from }) => from > now),
    lastOpenWindow: getLastOpenWindow(windows, nowMs),
    hasSessionsToday: hasSessionsToday(windows, nowMs),
    shouldUseAtClose: shouldUseAtCloseMarketData(windows, nowMs),
  };
}

function untilNextReading(windows: Windows | undefined): number {
  const { nextStatusStart = Number.POSITIVE_INFINITY } = getMarketStatus(windows, backendNow());
  return Math.max(
    SHORTEST_WAIT_MS,
    Math.min(LONGEST_WAIT_MS, nextStatusStart * 1000 - backendNow()),
  );
}

function useMarketStatus(mode: 'overnight' | undefined, enabled: boolean) {
  const { LOOKBACK_DAYS, LOOKAHEAD_DAYS } = MARKET_WINDOWS_CONFIG;
  const now = useNow();
  const from = getMarketDayStartUnixTime(LOOKBACK_DAYS, now);
  const isVisible = useIsVisible();
  const hours = useGetEquityMarketHours({
    params: asTradeRequest({
      query: { from, days: LOOKBACK_DAYS + LOOKAHEAD_DAYS, detailed: true, mode },
    }),
    options: {
      enabled,
      // Another day asks for other windows, and those of yesterday tell until they are there.
      placeholderData: keepPreviousData,
      select: (answer) => selectResult(answer)['market-windows'],
      refetchInterval: ({ state }) =>
        isVisible && untilNextReading(state.data && selectResult(state.data)['market-windows']),
    },
  });
  // The same windows say something else once the bell has rung.
  const { data: windows, dataUpdatedAt, errorUpdatedAt } = hours;
  const readAt = Math.max(toBackendTime(Math.max(dataUpdatedAt, errorUpdatedAt)), now);
  const data = useMemo(() => windows && describeMarket(windows, readAt), [windows, readAt]);
  return { ...hours, data };
}

export const useEquityMarketStatus = ({ enabled = true } = {}) =>
  useMarketStatus(undefined, enabled);

/** Tokenized stocks also trade through the nights of the week. */
export const useTokenizedAssetsMarketStatus = ({ enabled = true } = {}) =>
  useMarketStatus('overnight', enabled);
