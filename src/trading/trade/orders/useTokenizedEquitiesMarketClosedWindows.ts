/*
 * Fetches equity market hours for a span of days and keeps only the windows closed for a weekend
 * or a holiday.
 */
import { MARKET_WINDOWS_CONFIG, useGetEquityMarketHours } from '@frontend/cts-core';
import { getMarketDayStartUnixTime } from '@frontend/trading-utils';
import { type EquityMarketWindow, selectResult } from '@frontend/zweb-internal-handlers';
import { fromUnixTime, isValid } from 'date-fns';
import { useState } from 'react';

/**
 * One day: 24 × 60 × 60 × 1000 ms.
 */
const FRESH_FOR_MS = 86_400_000;

/**
 * A window closed for another reason, or without closure details, is left out.
 */
const isWholeDayOff = ({ status, 'closure-details': closure }: EquityMarketWindow) =>
  status === 'closed' && (closure?.reason === 'holiday' || closure?.reason === 'weekend');

/** The weekends and holidays on which no tokenized stock trades. `from` is in seconds. */
export function useTokenizedEquitiesMarketClosedWindows({
  enabled,
  days = 365,
  from,
}: {
  enabled: boolean;
  days?: number;
  from?: number;
}) {
  // Held in state so that the start, and with it the query's parameters, stays the same across
  // renders.
  const [defaultFrom] = useState(() =>
    getMarketDayStartUnixTime(MARKET_WINDOWS_CONFIG.LOOKBACK_DAYS),
  );
  // Zero, undefined and an invalid time all fall back to the default.
  const start = from && isValid(fromUnixTime(from)) ? from : defaultFrom;
  return useGetEquityMarketHours({
    params: { query: { days, from: start, mode: 'overnight', detailed: true } },
    options: {
      enabled,
      staleTime: FRESH_FOR_MS,
      select: (answer) => selectResult(answer)['market-windows'].filter(isWholeDayOff),
    },
  });
}
