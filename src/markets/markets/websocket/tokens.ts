/*
 * Fetches the sockets' trade and market-data tokens while somebody is signed in, and drops them on
 * sign-out. `shouldUpdateTokenCheck` decides whether a token is needed, and `createTokenEffect`
 * fetches on that answer and writes the result to the token's subject, which feeds the check
 * again. `authenticatedActions$` empties those subjects and publishes the login through
 * `isSignedOut$`.
 */
import type { Effect, StateWithAppShared } from '@frontend/app-core';
import {
  isAuthenticatedSelector,
  isLoggingOutSelector,
  type StateWithAuth,
  type StateWithAuthenticationEncrypted,
} from '@frontend/monorepo-auth-native-legacy';
import {
  type StateWithUserAccount,
  userAccountRehydratedSelector,
} from '@frontend/monorepo-user-account-legacy';
import {
  askForMarketDataToken,
  askForTradeToken,
  clearEquityTickers,
  equitiesWebsocketDisabled$,
  fetchTokenWhileNeeded,
  type SocketToken,
  selectConnectionStatus,
  spotV2MarketDataWebsocketToken$,
  spotV2TradeWebsocketToken$,
  type WebSocketService,
  webSocketAuthV2Service,
  webSocketV2Service,
} from '@frontend/monorepo-websocket-legacy';
import { getTradeWebSocketsToken } from '@frontend/zweb-internal-handlers';
import { backendNow } from '@frontend/zweb-request';
import {
  BehaviorSubject,
  combineLatest,
  distinctUntilChanged,
  ignoreElements,
  map,
  skipWhile,
  tap,
} from 'rxjs';
import { getMarketDataToken } from '../../../base/operations';

type State = StateWithAppShared & StateWithAuth & StateWithAuthenticationEncrypted;

const MINUTE_MS = 60_000;
const DAY_MS = 86_400_000;

/**
 * A token without an expiry counts as missing. The expiry is compared with the backend's clock,
 * not the device's, and a token that expires at this very millisecond has expired.
 */
export const shouldUpdateTokenCheck = (
  state: State,
  token: string | undefined,
  expires: Date | undefined,
): boolean =>
  isAuthenticatedSelector(state) &&
  !isLoggingOutSelector(state) &&
  !(token && expires && expires.getTime() > backendNow());

/** Keeps a valid token in the client's subject for as long as somebody is signed in. */
const createTokenEffect =
  (
    token$: BehaviorSubject<SocketToken>,
    service: WebSocketService,
    fetchToken: () => Promise<Pick<SocketToken, 'token' | 'expires'>>,
  ): Effect<State> =>
  (_action$, state$) =>
    fetchTokenWhileNeeded(
      // A new connection needs a valid token, also when the store has been quiet since it expired.
      combineLatest([token$, state$, service.socketSubject]).pipe(
        map(([{ token, expires }, state]) => shouldUpdateTokenCheck(state, token, expires)),
      ),
      fetchToken,
      selectConnectionStatus(state$),
    ).pipe(
      tap((fetched) => token$.next({ ...token$.value, ...fetched, isLoading: false })),
      ignoreElements(),
    );

export const updateTradeWebsocketToken$ = createTokenEffect(
  spotV2TradeWebsocketToken$,
  webSocketAuthV2Service,
  async () => {
    // `expires` comes in seconds, and a missing one becomes 0, which leaves the token one minute.
    // With the backend's clock at 1,000,000 ms, an `expires` of 1030 means 1,030,000 ms and is
    // raised to 1,060,000.
    const { token, expires = 0 } = (await askForTradeToken(() => getTradeWebSocketsToken())).data
      .result;
    // On a device whose clock is ahead, every token would have expired before it arrives.
    return { token, expires: new Date(Math.max(expires * 1000, backendNow() + MINUTE_MS)) };
  },
);

export const updateMarketDataWebsocketToken$ = createTokenEffect(
  spotV2MarketDataWebsocketToken$,
  webSocketV2Service,
  async () => {
    const { token } = (await askForMarketDataToken(() => getMarketDataToken())).data.result;
    // Only the token is taken from the answer, so its expiry is set here, a day ahead.
    return { token, expires: new Date(backendNow() + DAY_MS) };
  },
);

/** True until a customer is known to be signed in. */
export const isSignedOut$ = new BehaviorSubject(true);

/**
 * Nothing is cleared before the user account is rehydrated; from then on, only the first login
 * state and its changes get through.
 */
export const authenticatedActions$: Effect<State & StateWithUserAccount> = (_action$, state$) =>
  state$.pipe(
    skipWhile((state) => !userAccountRehydratedSelector(state)),
    map(isAuthenticatedSelector),
    distinctUntilChanged(),
    tap((isAuthenticated) => {
      equitiesWebsocketDisabled$.next(!isAuthenticated);
      if (!isAuthenticated) clearEquityTickers();
      isSignedOut$.next(!isAuthenticated);
      if (isAuthenticated) return;
      for (const token$ of [spotV2TradeWebsocketToken$, spotV2MarketDataWebsocketToken$]) {
        // `next` replaces the whole value, so `update` has to be carried over.
        const { update } = token$.value;
        token$.next({ token: undefined, expires: undefined, isLoading: false, update });
      }
    }),
    ignoreElements(),
  );
