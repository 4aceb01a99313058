import { defineFeature, screen } from '../../../base/registry';

export const routes = { FundingModal: { FiatFundingLinkedAccountsList: screen() } };

export const feature = defineFeature({
  routes,
  screens: () => import('./screens'),
  preload: false,
});
