/*
 * Keeps the store supplied with two tokens, one for trading and one for market data. One factory
 * builds both effects: it turns the state into a stream that tells whether a token is needed, and
 * hands that to `fetchTokenWhileNeeded` along with the fetch. The fetched token goes into the
 * store, where its selector finds it and the need ends, until the token is cleared or no longer
 * valid.
 */
import {
  appConnectionStatusSelector,
  type Effect,
  type StateWithAppShared,
} from '@frontend/app-core';
import {
  isAuthenticatedSelector,
  type StateWithAuth,
  type StateWithAuthenticationEncrypted,
} from '@frontend/monorepo-auth-native-legacy';
import type { UnknownAction } from '@reduxjs/toolkit';
import { AppRegistry } from 'react-native';
import { map, skipWhile } from 'rxjs';
import { getMarketDataToken, getTradeWebSocketsToken } from '../operations';
import {
  askForMarketDataToken,
  askForTradeToken,
  fetchTokenWhileNeeded,
  selectConnectionStatus,
} from '../tokenKeeper';
import {
  isNotRehydrated,
  type StateWithWebSocket,
  setAuthToken,
  setEquitiesDataToken,
  validEquitiesWebSocketDataTokenSelector,
  validWebSocketAuthTokenSelector,
} from '../webSocketReducer';

type State = StateWithAppShared &
  StateWithAuth &
  StateWithAuthenticationEncrypted &
  StateWithWebSocket;

const request = {
  options: { headers: { 'x-initiated-through': '@frontend/monorepo-websocket-legacy' } },
};

/** An app under this name brings its own equities data. */
const hasOwnEquitiesData = () => AppRegistry.getAppKeys().includes('Vorlan');

const createTokenEffect =
  (
    validTokenSelector: (state: State) => string | undefined,
    fetchToken: () => Promise<{ data: { result: { token: string } } }>,
    setToken: (token: string) => UnknownAction,
    isIgnored: (state: State) => boolean,
  ): Effect<State> =>
  (_action$, state$) => {
    // `skipWhile` waits only for the first state that isn't ignored and never looks again. From
    // then on each state gives a value, repeats included.
    const isNeeded$ = state$.pipe(
      skipWhile(isIgnored),
      map(
        (state) =>
          !validTokenSelector(state) &&
          isAuthenticatedSelector(state) &&
          appConnectionStatusSelector(state) === 'CONNECTED',
      ),
    );
    // If the fetch fails, the promise rejects and no action is made; what follows is up to
    // `fetchTokenWhileNeeded`.
    return fetchTokenWhileNeeded(
      isNeeded$,
      async () => setToken((await fetchToken()).data.result.token),
      selectConnectionStatus(state$),
    );
  };

export const webSocketAuthToken$ = createTokenEffect(
  validWebSocketAuthTokenSelector,
  () => askForTradeToken(() => getTradeWebSocketsToken(request)),
  setAuthToken,
  isNotRehydrated,
);

/**
 * Where the app has its own equities data, `skipWhile` lets no state through, so this token isn't
 * fetched.
 */
export const webSocketEquitiesAndIndexesDataToken$ = createTokenEffect(
  validEquitiesWebSocketDataTokenSelector,
  () => askForMarketDataToken(() => getMarketDataToken(request)),
  setEquitiesDataToken,
  (state) => isNotRehydrated(state) || hasOwnEquitiesData(),
);
