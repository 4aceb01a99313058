/*
 * Declares three root sheets and puts their screens and the startup code behind dynamic imports,
 * so neither loads with this module.
 */
import { defineFeature, sheet } from '../../../base/registry';

export const routes = {
  root: {
    UnsettledDepositSheet: sheet(),
    UnsettledWithdrawalSheet: sheet(),
    WithdrawalNoBalance: sheet(),
  },
};

export const feature = defineFeature({
  routes,
  screens: () => import('./screens'),
  startup: () => import('./Startup'),
  // Money comes before any offer.
  promptRank: -1,
});
