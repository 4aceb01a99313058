import { type FuturesCandle, useGetFuturesMarketCandles } from '@frontend/futures-handlers';
import { useVisibleInterval } from '@frontend/hooks';
import { backendNow } from '@frontend/zweb-request';
import { useState } from 'react';

const HOUR = 3600;

/** Few enough for a phone's width. */
const INTERVALS = {
  '24H': { resolution: '1h', seconds: HOUR, count: 24 },
  '1W': { resolution: '4h', seconds: 4 * HOUR, count: 42 },
  '1M': { resolution: '1d', seconds: 24 * HOUR, count: 30 },
  '6M': { resolution: '1w', seconds: 7 * 24 * HOUR, count: 26 },
} as const;

export type FuturesInterval = keyof typeof INTERVALS;
export const FUTURES_INTERVALS = Object.keys(INTERVALS) as FuturesInterval[];

const REFRESH_MS = 60_000;

/** The price history of a contract. The candle that has not ended yet comes with each refresh. */
export function useCandles(symbol: string, interval: FuturesInterval) {
  const { resolution, seconds, count } = INTERVALS[interval];
  // Those of later come with it too, so that another hour needs no other request.
  const [openedAt] = useState(backendNow);
  const from = Math.floor(openedAt / 1000 / seconds) * seconds - (count - 1) * seconds;
  const query = useGetFuturesMarketCandles({
    params: { path: { tick_type: 'trade', symbol, resolution }, query: { from } },
  });
  useVisibleInterval(() => void query.refetch(), REFRESH_MS);
  const candles: readonly FuturesCandle[] | undefined = query.data?.candles.slice(-count);
  return { ...query, candles };
}
