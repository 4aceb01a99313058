/*
 * Turns what the spot socket sends into store actions and outdated queries. Trades and the system
 * status go out as actions, while balances emit none and only invalidate cached queries, and that
 * only while a customer is signed in.
 */
import { type Effect, queryClient } from '@frontend/app-core';
import { spotTradeStatusStore$, spotV2WebsocketClient } from '@frontend/monorepo-websocket-legacy';
import { EMPTY, filter, ignoreElements, map, switchMap, takeUntil, tap } from 'rxjs';
import { catchCancelledErrors } from '../../../base/catchCancelledErrors';
import { setSystemStatus } from '../../../base/preferences';
import { subscribeTradesFeed, unsubscribeTradesFeed, updateTrades } from '../tradesFeed';
import { isSignedOut$ } from './tokens';

/**
 * A new subscription replaces the running one through `switchMap`, and an unsubscribe action ends
 * it whichever symbols it names.
 */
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
      // The store is written only on a difference, while the action goes out for each message.
      if (spotTradeStatusStore$.peek() !== system) spotTradeStatusStore$.set(system);
      return setSystemStatus(system);
    }),
  );

/** What a change of the balances makes outdated. The operations' own keys would be part of the start. */
const BALANCE_KEYS = [
  ['GET', 'portfolio', 'detail'],
  ['GET', 'portfolio', 'summary'],
  // It tells what has come in: without that, a deposit would pass for a gain.
  ['GET', 'portfolio', 'history'],
  ['GET', 'account', 'balance', 'v2'],
  ['GET', 'earn', 'strategies'],
  ['GET', 'portfolio', 'assets'],
];

/**
 * `EMPTY` lets go of the balances on sign-out. A batch without an entry of type 'update'
 * invalidates nothing.
 */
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
