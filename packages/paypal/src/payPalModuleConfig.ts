import { moduleManager } from '@frontend/app-core';
import { payPalEffects } from './payPalEffects';
import { payPalReducer } from './payPalSlice';

/** The words of PayPal's screens come with the funding flow. */
const payPalLanguages = {};

export const payPalModuleConfig = moduleManager.defineModule('payPal', () => ({
  reducers: { payPal: payPalReducer },
  effects: payPalEffects,
  translations: payPalLanguages,
}));
