import { type Persisted, persistSlice } from '@frontend/app-core';
import { createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { authenticatedSelector, type StateWithAuth, setAuthenticated } from './authReducer';
import { sessionStorageService } from './session';

export const AUTHENTICATION_ENCRYPTED_REDUCER_KEY = 'authenticationEncrypted';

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
    version: 0,
    fields: ['csrfAuthToken'],
    storage: sessionStorageService,
    timeout: 0,
  },
  slice.reducer,
);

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
