import { type Effect, queryClient, queryRequestParam } from '@frontend/app-core';
import { type SpotV2Ticker, tickersStore$ } from '@frontend/monorepo-websocket-legacy';
import { isNonNullable } from '@frontend/trade-foundation';
import type { PairTicker } from '@frontend/zweb-internal-handlers';
import { catchError, defer, EMPTY, ignoreElements, tap } from 'rxjs';
import { createGetPairTickersQueryOptions } from '../../../base/operations';
import { waitForIdle } from '../../../base/platform';

const toSpotTicker = (symbol: string, entry: PairTicker): SpotV2Ticker => ({
  symbol,
  bid: Number(entry.bid),
  bid_qty: Number(entry.bid_volume ?? 0),
  ask: 0,
  ask_qty: 0,
  last: Number(entry.last),
  high: Number(entry.high),
  low: Number(entry.low),
  volume: Number(entry.volume),
  vwap: Number(entry.volume_wap ?? 0),
  change: 0,
  change_pct: Number(entry.change_pct_24 ?? 0),
  index: isNonNullable(entry.index) ? Number(entry.index) : undefined,
});

/** Shows prices before the socket has told any. When that fails, those of the last run stay. */
export const websocketCurrencyTickers$: Effect = () =>
  defer(async () => {
    await waitForIdle();
    return queryClient.fetchQuery({
      ...createGetPairTickersQueryOptions({ params: { query: queryRequestParam } }),
      retry: false,
    });
  }).pipe(
    tap(({ data }) => {
      if (!data?.result) return;
      tickersStore$.set({
        tickersUpdated: true,
        lastUpdate: new Date().toISOString(),
        tickers: Object.fromEntries(
          Object.entries(data.result.data).map(([symbol, entry]) => [
            symbol,
            toSpotTicker(symbol, entry),
          ]),
        ),
      });
    }),
    ignoreElements(),
    catchError(() => EMPTY),
  );
