import {
  appStateSelector,
  type Effect,
  mayPass,
  queryClient,
  queryRequestParam,
  type StateWithAppShared,
  waitUntilOutdated,
} from '@frontend/app-core';
import {
  getTickerToldAt,
  isTickerFollowed,
  type SpotV2Ticker,
  tickersStore$,
} from '@frontend/monorepo-websocket-legacy';
import { isNonNullable } from '@frontend/trade-foundation';
import type { PairTicker } from '@frontend/zweb-internal-handlers';
import {
  defer,
  filter,
  ignoreElements,
  map,
  type Observable,
  pairwise,
  race,
  repeat,
  retry,
  take,
} from 'rxjs';
import { createGetPairTickersQueryOptions } from '../../../base/operations';
import { waitForIdle } from '../../../base/platform';

import { waitForRetry } from '../../../base/waitForRetry';
import { allPricesReadAt$, areAllPricesFailing$, retryAllPrices$ } from '../prices/allPricesRead';

const LIFETIME_MS = 300_000;
/** So many failures in a row are none that pass unseen. */
const FAILURES_TO_TELL = 3;

const toSpotTicker = (symbol: string, entry: PairTicker): SpotV2Ticker => ({
  symbol,
  bid: Number(entry.bid),
  bid_qty: Number(entry.bid_volume ?? 0),
  ask: 0,
  ask_qty: 0,
  last: Number(entry.last),
  high: Number(entry.high ?? entry.last),
  low: Number(entry.low ?? entry.last),
  volume: Number(entry.volume ?? 0),
  vwap: Number(entry.volume_wap ?? 0),
  change: 0,
  change_pct: isNonNullable(entry.change_pct_24) ? Number(entry.change_pct_24) : undefined,
  index: isNonNullable(entry.index) ? Number(entry.index) : undefined,
});

/**
 * What the socket has told of a market's day, for a list of all prices that says nothing of it. On a
 * market that is followed, silence means that nothing has changed; else, and after a sleep, it gets old.
 */
function getToldDay(symbol: string, { change_pct_24 }: PairTicker): Partial<SpotV2Ticker> {
  const { tickers, tickersUpdated } = tickersStore$.peek();
  const told = tickers[symbol];
  const isCurrent =
    (tickersUpdated && isTickerFollowed(symbol)) ||
    Date.now() - getTickerToldAt(symbol) < LIFETIME_MS;
  return told && isCurrent && change_pct_24 === undefined ? { change_pct: told.change_pct } : {};
}

async function readAllPrices(): Promise<void> {
  await waitForIdle();
  const askedAt = Date.now();
  const { data } = await queryClient.fetchQuery({
    ...createGetPairTickersQueryOptions({ params: { query: queryRequestParam } }),
    retry: false,
  });
  if (!data?.result) return;
  const listed = data.result.data;
  const { tickers } = tickersStore$.peek();
  // Those of tokenized stocks, for example, stand in no list.
  const toldBySocketAlone = Object.entries(tickers).filter(
    ([symbol]) => !Object.hasOwn(listed, symbol) && getTickerToldAt(symbol) > 0,
  );
  tickersStore$.set({
    tickersUpdated: true,
    lastUpdate: new Date().toISOString(),
    tickers: Object.fromEntries([
      ...toldBySocketAlone,
      ...Object.entries(listed).map(([symbol, entry]): [string, SpotV2Ticker] => {
        // What the socket has told meanwhile is younger than the list.
        const live = getTickerToldAt(symbol) >= askedAt ? tickers[symbol] : undefined;
        return [symbol, live ?? { ...toSpotTicker(symbol, entry), ...getToldDay(symbol, entry) }];
      }),
    ]),
  });
  allPricesReadAt$.set(Date.now());
  areAllPricesFailing$.set(false);
}

/** Since no price counts as current once the app has slept. */
const waitForReturn = (appState$: Observable<string>) =>
  appState$.pipe(
    map((state) => state === 'background'),
    pairwise(),
    filter(([wasAway, isAway]) => wasAway && !isAway),
  );

/**
 * The sockets tell only of the markets on show. The others have their prices from here, and so have all
 * before a socket has told any. While this fails, the last ones stay.
 */
export const websocketCurrencyTickers$: Effect<StateWithAppShared> = (_action$, state$) => {
  const appState$ = state$.pipe(map(appStateSelector));
  const waitForNext = () =>
    race(waitUntilOutdated(appState$, LIFETIME_MS), waitForReturn(appState$)).pipe(take(1));
  return defer(readAllPrices).pipe(
    retry({
      delay(error, failures) {
        if (!mayPass(error) || failures >= FAILURES_TO_TELL) areAllPricesFailing$.set(true);
        return race(mayPass(error) ? waitForRetry(failures - 1) : waitForNext(), retryAllPrices$);
      },
    }),
    repeat({ delay: waitForNext }),
    ignoreElements(),
  );
};
