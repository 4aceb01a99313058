/*
 * Registers the first-buy routes, all at the root and some of them as modals; their screens are
 * imported lazily, and preloading is switched off.
 */
import { defineFeature, modal, screen } from '../../../base/registry';
import type { TradeSuccessParams } from '../../../trading/trade';

export const routes = {
  root: {
    OnboardingPromotedAssetSelection: modal(),
    OnboardingAssetSelection: screen(),
    OnboardingRecurringBuy: screen<{ assetCode: string }>(),
    OnboardingTradeSuccess: modal<TradeSuccessParams>(),
    OnboardingBuyFlowPromotedAssets: modal(),
    OnboardingBuyFlowAssetSelection: screen(),
  },
};

export const feature = defineFeature({
  routes,
  screens: () => import('./screens'),
  preload: false,
});
