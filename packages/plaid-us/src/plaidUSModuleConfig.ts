import { type EffectList, moduleManager } from '@frontend/app-core';
import { plaidUSReducer } from './plaidUSSlice';

interface PlaidUSSettings {
  androidPackageName?: string;
  /** Where a bank's own page hands the customer back to Plaid. */
  plaidRedirectUrl?: string;
}

/** The words of linking a bank come with the funding flow. */
const plaidUSLanguages = {};
/** Logos come from the public asset host, so nothing has to be loaded for them. */
const plaidUSEffects: EffectList = [];

export const plaidUSModuleConfig = moduleManager.defineModule(
  'plaidUS',
  ({ androidPackageName, plaidRedirectUrl }: PlaidUSSettings = {}) => ({
    androidPackageName,
    plaidRedirectUrl,
    reducers: { plaidUS: plaidUSReducer },
    translations: plaidUSLanguages,
    effects: plaidUSEffects,
  }),
);
