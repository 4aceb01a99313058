import { type Persisted, persistSlice } from '@frontend/app-core';
import { isSignOutAction } from '@frontend/monorepo-auth-native-legacy';
import { createAction, createReducer } from '@reduxjs/toolkit';

/** As a duration or an expiry: the dismissal never ends. */
export const FOR_EVER = -1;

interface MessagingState {
  /** For each dismissed id, the time in milliseconds at which it may show again. */
  dismissals: Record<string, number>;
}

export interface StateWithMessaging {
  messaging: MessagingState & Persisted;
}

export const holdsAt = (expiry: number, now: number) => expiry === FOR_EVER || expiry > now;

export const dismissed = createAction('MESSAGING/DISMISSED', (id: string, durationMs: number) => ({
  payload: { id, durationMs, now: Date.now() },
}));

const initialState: MessagingState = { dismissals: {} };

export const messagingReducer = persistSlice<MessagingState>(
  { key: 'messaging', version: 0, fields: ['dismissals'] },
  createReducer(initialState, (builder) => {
    builder
      .addCase(dismissed, (state, { payload: { id, durationMs, now } }) => {
        const holding = Object.entries(state.dismissals).filter(([, expiry]) =>
          holdsAt(expiry, now),
        );
        state.dismissals = Object.fromEntries(holding);
        state.dismissals[id] = durationMs === FOR_EVER ? FOR_EVER : now + durationMs;
      })
      // A notice that one customer has closed is news to the next.
      .addMatcher(isSignOutAction, () => initialState);
  }),
);

export const dismissalsSelector = (state: StateWithMessaging) => state.messaging.dismissals;
