import { isSignOutAction } from '@frontend/monorepo-auth-native-legacy';
import { createAction, createReducer } from '@reduxjs/toolkit';

export interface PlaidUSState {
  /** By institution id. One that is known to be missing is null, and not asked for again. */
  logos: Record<string, string | null>;
}

const addPlaidLogos = createAction<PlaidUSState['logos']>('PLAID_US/ADD_LOGOS');

const initialState: PlaidUSState = { logos: {} };

export const plaidUSReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(addPlaidLogos, ({ logos }, { payload }) => ({ logos: { ...logos, ...payload } }))
    // They tell at which banks the customer is.
    .addMatcher(isSignOutAction, () => initialState),
);
