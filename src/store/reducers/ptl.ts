import { isSignOutAction } from '@frontend/monorepo-auth-native-legacy';
import type { PtlAsset } from '@frontend/zweb-internal-handlers';
import { createAction, createReducer } from '@reduxjs/toolkit';

interface PtlState {
  /** What the customer may trade instantly; missing until it is loaded. */
  assets?: PtlAsset[];
}

export const loadPtlAssets = createAction('PTL/LOAD_ASSETS');
export const setPtlAssets = createAction('PTL/SET_ASSETS', (assets: PtlAsset[]) => ({
  payload: { assets },
}));

const initialState: PtlState = {};

export const ptlReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(setPtlAssets, (state, { payload }) => {
      state.assets = payload.assets;
    })
    .addMatcher(isSignOutAction, () => initialState);
});
