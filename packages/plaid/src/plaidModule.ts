import { type EffectList, moduleManager } from '@frontend/app-core';
import { createReducer } from '@reduxjs/toolkit';

/** The link service keeps what a running link needs, and the query cache the linked banks. */
export const plaidReducer = createReducer({}, () => {});

export const plaidEffects: EffectList = [];

moduleManager.defineModule('plaid', () => ({
  reducers: { plaid: plaidReducer },
  effects: plaidEffects,
}));
