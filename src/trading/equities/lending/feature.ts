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
  links: { 'stock-lending': { route: 'StockLendingOverview' } },
});
