/*
 * Keeps the two tokens that the sockets need, each with the time at which it expires, along with
 * the last errors and a log of messages for debugging. A token and its expiry are written together
 * by one action, and readers should go through the selectors at the end, which hold back a token
 * that has run out. Signing out puts everything back to the initial state, the errors and the log
 * included.
 */
import { type Persisted, persistSlice } from '@frontend/app-core';
import { setAuthenticated } from '@frontend/monorepo-auth-native-legacy';
import { cachePurgingStorageService } from '@frontend/storage';
import { createAction, createReducer } from '@reduxjs/toolkit';
import type { SocketMessage, WebSocketVersion } from './sockets/messages';

const MINUTE_MS = 60_000;
/**
 * 900,000 ms, counted from the moment the token is stored here, not from when it was issued.
 */
const AUTH_TOKEN_LIFETIME_MS = 15 * MINUTE_MS;
const EQUITIES_DATA_TOKEN_LIFETIME_MS = 14 * 60 * MINUTE_MS;
/**
 * A new message is put before the newest 4999 of the old ones, so the log never grows past this.
 */
const MAX_MESSAGES = 5000;

export interface LoggedMessage {
  version: WebSocketVersion;
  isIncoming: boolean;
  message: SocketMessage;
}

export interface WebSocketReducerState {
  /** The last error of each action, by the action's name. */
  errors: Record<string, unknown>;
  /** Opens the private spot socket's channels. */
  authToken: string | null;
  /**
   * In milliseconds since the epoch; null whenever there is no token.
   */
  authTokenExpires: number | null;
  /** Opens the market data of signed-in customers. */
  equitiesDataToken: string | null;
  equitiesDataTokenExpires: number | null;
  /** Newest first. */
  messagesLogged: LoggedMessage[];
}

export interface StateWithWebSocket {
  /**
   * `Persisted` adds the `_persist` field that `isNotRehydrated` reads.
   */
  webSocketReducer: WebSocketReducerState & Persisted;
}

/**
 * Must equal the property name in `StateWithWebSocket`, since the selectors look the slice up
 * under it.
 */
export const WEBSOCKET_REDUCER_KEY = 'webSocketReducer';

export const INITIAL_STATE: WebSocketReducerState = {
  errors: {},
  authToken: null,
  authTokenExpires: null,
  equitiesDataToken: null,
  equitiesDataTokenExpires: null,
  messagesLogged: [],
};

/**
 * Null takes the token away, and its expiry with it.
 */
export const setAuthToken = createAction('WEBSOCKET/SET_AUTH_TOKEN', (token: string | null) => ({
  payload: { authToken: token },
}));
export const setEquitiesDataToken = createAction(
  'WEBSOCKET/SET_EQUITIES_DATA_TOKEN',
  (token: string | null) => ({ payload: { equitiesDataToken: token } }),
);
export const setError = createAction<{ action: string; error: unknown }>('WEBSOCKET/SET_ERROR');
export const clearErrors = createAction('WEBSOCKET/CLEAR_ERRORS');
export const addWebSocketDebugMessage = createAction(
  'WEBSOCKET/ADD_DEBUG_MESSAGE',
  (version: WebSocketVersion, isIncoming: boolean, message: SocketMessage) => ({
    payload: { version, isIncoming, message },
  }),
);
export const clearWebSocketDebugMessages = createAction('WEBSOCKET/CLEAR_DEBUG_MESSAGES');

/**
 * An empty token has no expiry either, just like null.
 */
const expiryOf = (token: string | null, lifetimeMs: number) =>
  token ? Date.now() + lifetimeMs : null;

/** Nothing is stored: every run fetches tokens of its own. */
export const webSocketReducer = persistSlice<WebSocketReducerState>(
  {
    key: WEBSOCKET_REDUCER_KEY,
    version: 0,
    fields: [],
    storage: cachePurgingStorageService,
    timeout: 0,
  },
  createReducer(INITIAL_STATE, (builder) => {
    // A case either changes the Immer draft or returns a new state; doing both in one case makes
    // Immer throw.
    builder
      .addCase(setAuthToken, (state, { payload: { authToken } }) => {
        state.authToken = authToken;
        state.authTokenExpires = expiryOf(authToken, AUTH_TOKEN_LIFETIME_MS);
      })
      .addCase(setEquitiesDataToken, (state, { payload: { equitiesDataToken } }) => {
        state.equitiesDataToken = equitiesDataToken;
        state.equitiesDataTokenExpires = expiryOf(
          equitiesDataToken,
          EQUITIES_DATA_TOKEN_LIFETIME_MS,
        );
      })
      .addCase(setError, (state, { payload: { action, error } }) => {
        // A later error of the same action replaces the earlier one.
        state.errors[action] = error;
      })
      .addCase(clearErrors, (state) => {
        state.errors = {};
      })
      .addCase(addWebSocketDebugMessage, (state, { payload }) => ({
        ...state,
        messagesLogged: [payload, ...state.messagesLogged.slice(0, MAX_MESSAGES - 1)],
      }))
      .addCase(clearWebSocketDebugMessages, (state) => {
        state.messagesLogged = [];
      })
      .addCase(setAuthenticated, (state, { payload }) =>
        payload.authenticated ? state : INITIAL_STATE,
      );
  }),
);

/**
 * A token stops counting at the very millisecond of its expiry: one stored at 0 with a lifetime of
 * 900,000 is still given out at 899,999, but not at 900,000.
 */
const validToken = (token: string | null, expires: number | null): string | undefined =>
  token && expires !== null && expires > Date.now() ? token : undefined;

/**
 * The result depends on the clock as well as the state. No action is dispatched when a token runs
 * out, so a subscriber to the store learns of it only when the selector is next run.
 */
export const validWebSocketAuthTokenSelector = ({ webSocketReducer: state }: StateWithWebSocket) =>
  validToken(state.authToken, state.authTokenExpires);
export const validEquitiesWebSocketDataTokenSelector = ({
  webSocketReducer: state,
}: StateWithWebSocket) => validToken(state.equitiesDataToken, state.equitiesDataTokenExpires);
/**
 * Also true while the slice has no `_persist` field yet.
 */
export const isNotRehydrated = ({ webSocketReducer: state }: StateWithWebSocket): boolean =>
  state._persist?.rehydrated !== true;
