/*
 * Holds the assets that can be traded, the payment method chosen for the current trade and the one
 * last used. Only the last used method is named for persistence, so the others have to be set anew
 * in each session. Signing out puts the whole slice back to its initial state.
 */
import { persistSlice } from '@frontend/app-core';
import { isSignOutAction } from '@frontend/monorepo-auth-native-legacy';
import type { PtlAsset } from '@frontend/zweb-internal-handlers';
import { createAction, createReducer } from '@reduxjs/toolkit';
import { deleteCreditCardSuccess } from './payment/creditCardActions';

export interface UsedPaymentMethod {
  type: string;
  id?: string;
  bankId?: string;
}

/** Names a method; its figures are in the query cache. A balance's `id` is its asset's code. */
export interface StoredPaymentMethod {
  /**
   * Tells which field identifies the method: `currency` is read for a 'balance', and an 'achPlaid'
   * account is stored with its `id`.
   */
  type: string;
  currency?: string;
  id?: string;
}

interface PtlState {
  /** What the customer may trade instantly; missing until it is loaded. */
  assets?: PtlAsset[];
  paymentMethod?: StoredPaymentMethod;
  lastUsedPaymentMethod?: UsedPaymentMethod;
}

export const setPtlAssets = createAction('PTL/SET_ASSETS', (assets: PtlAsset[]) => ({
  payload: { assets },
}));
/** The ways to pay have changed; they live in the query cache. */
export const getPtlMethods = createAction('PTL/GET_METHODS');
/**
 * Leads to `getPtlMethods` after a wait, and only if the customer is signed in; see
 * `ptlEffects.ts`.
 */
export const getPtlMethodsWithDelay = createAction('PTL/GET_METHODS_WITH_DELAY');
export const setPtlLastUsedPaymentMethod = createAction<UsedPaymentMethod>(
  'PTL/SET_LAST_USED_PAYMENT_METHOD',
);
/**
 * Undefined is a valid payload and clears the choice, as `resetPtlPaymentMethod` does.
 */
export const setPtlPaymentMethod = createAction<StoredPaymentMethod | undefined>(
  'PTL/SET_PAYMENT_METHOD',
);
export const resetPtlPaymentMethod = createAction('PTL/RESET_PAYMENT_METHOD');

const initialState: PtlState = {};

export const ptlReducer = persistSlice<PtlState>(
  { key: 'ptl', version: 0, fields: ['lastUsedPaymentMethod'] },
  createReducer(initialState, (builder) => {
    builder
      .addCase(setPtlAssets, (state, { payload }) => {
        state.assets = payload.assets;
      })
      .addCase(setPtlPaymentMethod, (state, { payload }) => {
        // Stored as the same object, not a copy: `useDefaultPaymentMethod` compares it by
        // reference to tell whether its own substitute is still in place.
        state.paymentMethod = payload;
      })
      .addCase(resetPtlPaymentMethod, (state) => {
        state.paymentMethod = undefined;
      })
      .addCase(setPtlLastUsedPaymentMethod, (state, { payload }) => {
        state.lastUsedPaymentMethod = payload;
      })
      .addCase(deleteCreditCardSuccess, (state, { payload }) => {
        // Forgets the last used method only if it is the deleted card; any other stays.
        if (state.lastUsedPaymentMethod?.id === payload.cardId)
          state.lastUsedPaymentMethod = undefined;
      })
      .addMatcher(isSignOutAction, () => initialState);
  }),
);

type State = { ptl: PtlState };

export const ptlPaymentMethodSelector = ({ ptl }: State) => ptl.paymentMethod;
export const ptlLastUsedPaymentMethodSelector = ({ ptl }: State) => ptl.lastUsedPaymentMethod;
