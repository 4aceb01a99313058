import { type Persisted, persistSlice } from '@frontend/app-core';
import { createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { KEY_PREFIX } from 'redux-persist';
import { authenticatedSelector, type StateWithAuth, setAuthenticated } from './authReducer';
import { sessionService, sessionStorageService } from './session';

export const AUTHENTICATION_ENCRYPTED_REDUCER_KEY = 'authenticationEncrypted';

const VERSION = 0;

interface AuthenticationEncryptedState {
  csrfAuthToken?: string;
}

export interface StateWithAuthenticationEncrypted {
  authenticationEncrypted: AuthenticationEncryptedState & Persisted;
}

const slice = createSlice({
  name: AUTHENTICATION_ENCRYPTED_REDUCER_KEY,
  initialState: {} as AuthenticationEncryptedState,
  reducers: {
    setCsrfAuthToken(state, { payload }: PayloadAction<string>) {
      state.csrfAuthToken = payload;
    },
  },
  extraReducers: (builder) => {
    builder.addCase(setAuthenticated, (state, { payload }) => {
      if (!payload.authenticated) state.csrfAuthToken = undefined;
    });
  },
});

export const { setCsrfAuthToken } = slice.actions;

/** Stored among the session's metadata, so that the token never outlives its session. */
export const authenticationEncryptedReducer = persistSlice<AuthenticationEncryptedState>(
  {
    key: AUTHENTICATION_ENCRYPTED_REDUCER_KEY,
    version: VERSION,
    fields: ['csrfAuthToken'],
    storage: sessionStorageService,
    timeout: 0,
  },
  slice.reducer,
);

/**
 * Writes a new session's token to the device at once, in the form in which the slice is stored.
 * The slice's own write comes a second later, and a restart before that would lose the session.
 */
export async function saveCsrfAuthToken(token: string): Promise<void> {
  const stored = JSON.stringify({
    csrfAuthToken: JSON.stringify(token),
    _persist: JSON.stringify({ version: VERSION, rehydrated: true }),
  });
  // A failure is logged by the session, which still holds for this run.
  await Promise.allSettled([
    sessionService.setMetadataKey(KEY_PREFIX + AUTHENTICATION_ENCRYPTED_REDUCER_KEY, stored),
    sessionService.persistMetadata(),
  ]);
}

export const csrfAuthTokenSelector = (state: StateWithAuthenticationEncrypted) =>
  state.authenticationEncrypted.csrfAuthToken;

/** Whether the customer is signed in, as the whole app asks it. */
export const isAuthenticatedSelector = createSelector(
  [
    (state: StateWithAuth & StateWithAuthenticationEncrypted) => authenticatedSelector(state),
    csrfAuthTokenSelector,
  ],
  (authenticated, token) => Boolean(token) && authenticated,
);
