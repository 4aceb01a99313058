import { type Effect, queryClient } from '@frontend/app-core';
import { spotTradeStatusStore$, spotV2WebsocketClient } from '@frontend/monorepo-websocket-legacy';
import {
  getAccountBalanceV2CacheKeys,
  getHistoricalAccountBalancesCacheKeys,
  getOwnedAssetsCacheKeys,
  getPortfolioDetailCacheKeys,
  getPortfolioSummaryCacheKeys,
  listStrategiesCacheKeys,
  operationKeyPrefix,
} from '@frontend/zweb-internal-handlers';
import { EMPTY, filter, ignoreElements, map, switchMap, takeUntil, tap } from 'rxjs';
import { catchCancelledErrors } from '../../../base/catchCancelledErrors';
import { setSystemStatus } from '../../../base/preferences';
import { subscribeTradesFeed, unsubscribeTradesFeed, updateTrades } from '../tradesFeed';
import { isSignedOut$ } from './tokens';

export const tradesFeedMessages$: Effect = (action$) =>
  action$.pipe(
    filter(subscribeTradesFeed.match),
    switchMap(({ payload: { symbols } }) =>
      spotV2WebsocketClient
        .trade({ symbol: symbols, snapshot: true })
        .pipe(takeUntil(action$.pipe(filter(unsubscribeTradesFeed.match)))),
    ),
    map((batch) => updateTrades(batch.flatMap(({ data }) => data))),
  );

export const websocketSystemStatus$: Effect = () =>
  spotV2WebsocketClient.status.pipe(
    map(({ system }) => {
      if (spotTradeStatusStore$.peek() !== system) spotTradeStatusStore$.set(system);
      return setSystemStatus(system);
    }),
  );

/** What a change of the balances makes outdated. */
const BALANCE_KEYS = [
  getPortfolioDetailCacheKeys(),
  getPortfolioSummaryCacheKeys(),
  // It tells what has come in: without that, a deposit would pass for a gain.
  getHistoricalAccountBalancesCacheKeys(),
  getAccountBalanceV2CacheKeys(),
  listStrategiesCacheKeys(),
  getOwnedAssetsCacheKeys(),
].map(operationKeyPrefix);

export const websocketBalances$: Effect = () =>
  isSignedOut$.pipe(
    switchMap((isSignedOut) => (isSignedOut ? EMPTY : spotV2WebsocketClient.balances)),
    filter((batch) => batch.some(({ type }) => type === 'update')),
    tap(() => {
      for (const queryKey of BALANCE_KEYS) {
        queryClient.invalidateQueries({ queryKey }).catch(catchCancelledErrors);
      }
    }),
    ignoreElements(),
  );
