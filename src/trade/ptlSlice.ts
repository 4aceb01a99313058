/*
 * Keeps the tradable assets and the last used payment method in Redux. Only the two setters, a
 * card's deletion and a sign-out change this state. The load and get actions have no case in the
 * reducer, so dispatching them changes nothing here by itself.
 */
import { isSignOutAction } from '@frontend/monorepo-auth-native-legacy';
import type { PtlAsset } from '@frontend/zweb-internal-handlers';
import { createAction, createReducer } from '@reduxjs/toolkit';
import { deleteCreditCardSuccess } from '../funding/creditCard/creditCardActions';

interface UsedPaymentMethod {
  type: string;
  id?: string;
  bankId?: string;
}

interface PtlState {
  /** What the customer may trade instantly; missing until it is loaded. */
  assets?: PtlAsset[];
  /**
   * Missing until a method has been used, and again after its card is deleted or the customer
   * signs out.
   */
  lastUsedPaymentMethod?: UsedPaymentMethod;
}

export const loadPtlAssets = createAction('PTL/LOAD_ASSETS');
/**
 * The prepare callback lets callers pass a bare array while the payload stays an object.
 */
export const setPtlAssets = createAction('PTL/SET_ASSETS', (assets: PtlAsset[]) => ({
  payload: { assets },
}));
/** The ways to pay have changed; they live in the query cache. */
export const getPtlMethods = createAction('PTL/GET_METHODS');
export const getPtlMethodsWithDelay = createAction('PTL/GET_METHODS_WITH_DELAY');
export const setPtlLastUsedPaymentMethod = createAction<UsedPaymentMethod>(
  'PTL/SET_LAST_USED_PAYMENT_METHOD',
);

const initialState: PtlState = {};

export const ptlReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(setPtlAssets, (state, { payload }) => {
      // Replaces the whole list; nothing is merged. Assigning is fine because the reducer gets an
      // Immer draft.
      state.assets = payload.assets;
    })
    .addCase(setPtlLastUsedPaymentMethod, (state, { payload }) => {
      state.lastUsedPaymentMethod = payload;
    })
    .addCase(deleteCreditCardSuccess, (state, { payload }) => {
      // Deleting some other card must leave the remembered method as it is.
      if (state.lastUsedPaymentMethod?.id === payload.cardId)
        state.lastUsedPaymentMethod = undefined;
    })
    .addMatcher(isSignOutAction, () => initialState);
});
