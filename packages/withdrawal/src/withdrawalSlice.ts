import { isSignOutAction } from '@frontend/monorepo-auth-native-legacy';
import type { FundingStatusEntry } from '@frontend/zweb-internal-handlers';
import { createAction, createReducer } from '@reduxjs/toolkit';

export const loadWithdrawalStatuses = createAction<{ asset: string }>('WITHDRAWAL/LOAD_STATUSES');
export const setWithdrawalStatuses = createAction<FundingStatusEntry[]>('WITHDRAWAL/SET_STATUSES');

const initialState = { statuses: [] as FundingStatusEntry[] };

export const withdrawalReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setWithdrawalStatuses, (_, { payload }) => ({ statuses: payload }))
    .addMatcher(isSignOutAction, () => initialState),
);
