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
import type { Query } from '@tanstack/react-query';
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

const JUST_READ_MS = 5000;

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
    map((batch) => batch.filter(({ type }) => type === 'update')),
    filter((updates) => updates.length > 0),
    tap((updates) => {
      // A screen that has just come back has asked by itself.
      const isOnlyGap = updates.every(({ followsGap }) => followsGap);
      const newest = isOnlyGap ? Date.now() - JUST_READ_MS : Number.POSITIVE_INFINITY;
      const predicate = ({ state }: Query) => state.dataUpdatedAt < newest;
      for (const queryKey of BALANCE_KEYS) {
        queryClient.invalidateQueries({ queryKey, predicate }).catch(catchCancelledErrors);
      }
    }),
    ignoreElements(),
  );
