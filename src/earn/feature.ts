/*
 * Gathers what earn adds to the app: its routes, screens, startup, reducer, provider and flags.
 */
import { defineFeature, sheet } from '../registry';
import { EarnProvider } from './EarnProvider';
import { earnReducer } from './earnSlice';
import { flags } from './flags';

export const routes = {
  root: {
    BtcVaultUpsellSheet: sheet(),
  },
};

export const feature = defineFeature({
  routes,
  // Imported on call, which keeps the screens' code out of the initial load.
  screens: () => import('./screens'),
  startup: () => import('./Startup'),
  promptRank: 30,
  reducers: { earn: earnReducer },
  providers: [EarnProvider],
  flags,
});
