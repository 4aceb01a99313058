/*
 * Works out extra query parameters for the day's chart of a stock. It fetches market hours and, if
 * these and the current time call for data as of the close, builds the parameters from the last
 * open window. In other cases, and while the hours are loading, the result is undefined.
 */
import { type AssetChartIntervalKey, getAtCloseQueryParams } from '@frontend/asset-stats';
import {
  getLastOpenWindow,
  hasSessionsToday,
  MARKET_WINDOWS_CONFIG,
  shouldUseAtCloseMarketData,
} from '@frontend/cts-core';
import { useNow } from '@frontend/hooks';
import { getMarketDayStartUnixTime } from '@frontend/trading-utils';
import { useGetEquityMarketHours } from '@frontend/zweb-internal-handlers';
import { keepPreviousData } from '@tanstack/react-query';
import { useMemo } from 'react';

const HOUR_MS = 3_600_000;

/** What makes the day's chart of a closed market show its last session; nothing while it is open. */
export function useEquityMarketPriceChartQueryParams({
  intervalKey,
  enabled = true,
}: {
  intervalKey: AssetChartIntervalKey;
  enabled?: boolean;
}) {
  const now = useNow();
  const from = getMarketDayStartUnixTime(MARKET_WINDOWS_CONFIG.LOOKBACK_DAYS, now);
  const isAsked = enabled && intervalKey === '24H';
  const { data } = useGetEquityMarketHours({
    params: { query: { days: 10, from, detailed: true } },
    options: { enabled: isAsked, staleTime: HOUR_MS, placeholderData: keepPreviousData },
  });
  // A disabled query can still return cached data, so the condition is applied again; otherwise a
  // 1W chart could receive the day's parameters.
  const windows = isAsked ? data?.['market-windows'] : undefined;
  // Keeps the same object until the windows or the time change, as it becomes part of the history
  // request.
  return useMemo(
    () =>
      windows && shouldUseAtCloseMarketData(windows, now)
        ? getAtCloseQueryParams(
            getLastOpenWindow(windows, now),
            hasSessionsToday(windows, now),
            now,
          )
        : undefined,
    [windows, now],
  );
}
