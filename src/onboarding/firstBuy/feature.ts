/*
 * Declares the root routes for choosing an asset, recurring buys and trade success, and keeps
 * their screens behind a dynamic import that is not preloaded.
 */
import { defineFeature, modal, screen } from '../../registry';
import type { TradeSuccessParams } from '../../trade/success/TradeSuccessParams';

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
