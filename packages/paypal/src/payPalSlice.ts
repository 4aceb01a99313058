import { isSignOutAction } from '@frontend/monorepo-auth-native-legacy';
import type { FundingMethodV0, PayPalAccount } from '@frontend/zweb-internal-handlers';
import { createAction, createReducer } from '@reduxjs/toolkit';

type Usage = { max: number; used: number; period_hours?: number };

export interface PayPalState {
  accounts: PayPalAccount[];
  depositAddress?: FundingMethodV0 & { direct_funding?: boolean };
  limits: {
    account_limits?: { concurrent?: Usage; rolling?: Usage };
    transaction_limits?: { rolling: Usage };
    deposit_limit?: { max_per_deposit: number; rolling: Usage };
  };
}

export const loadPayPalMethod = createAction<{ asset: string }>('PAYPAL/LOAD_METHOD');
export const setPayPalMethod = createAction<FundingMethodV0 | undefined>('PAYPAL/SET_METHOD');

const initialState: PayPalState = { accounts: [], limits: {} };

export const payPalReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setPayPalMethod, (_, { payload: method }) => {
      const { accounts = [], account_limits } = method?.information?.[0]?.miscellaneous ?? {};
      return { accounts, depositAddress: method, limits: { account_limits } };
    })
    .addMatcher(isSignOutAction, () => initialState),
);
