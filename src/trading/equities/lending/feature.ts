/*
 * Registers the stock lending pages, their link, and the entry on an asset's page. Screens and
 * entry are loaded when needed.
 */
import { deferComponent } from '@frontend/app-core';
import { defineFeature, screen, sheet } from '../../../base/registry';

export const routes = {
  root: {
    StockLendingIntro: screen(),
    StockLendingOverview: screen({ address: '/stock-lending' }),
    StockLendingPayouts: screen(),
    StockLendingStopSheet: sheet(),
  },
};

export const feature = defineFeature({
  routes,
  screens: () => import('./screens'),
  parts: {
    AssetOverview: {
      order: 50,
      // A first, cheap check, made before the entry's code is loaded; the entry itself then looks
      // at the holding and the status.
      when: ({ isAuthenticated, asset }) => isAuthenticated && asset.asset_class === 'equity',
      component: deferComponent(
        () => import('./StockLendingEntry'),
        ({ StockLendingEntry }) => StockLendingEntry,
      ),
    },
  },
  links: { 'stock-lending': { route: 'StockLendingOverview' } },
});
