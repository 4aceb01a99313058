/*
 * Gathers the first-buy screens into one object whose keys match the route names in the feature,
 * so a renamed route has to change in both places.
 */
import { OnboardingRecurringBuy } from './OnboardingRecurringBuy';
import { OnboardingTradeSuccess } from './OnboardingTradeSuccess';
import {
  OnboardingAssetSelection,
  OnboardingBuyFlowAssetSelection,
  OnboardingBuyFlowPromotedAssets,
  OnboardingPromotedAssetSelection,
} from './selectionScreens';

export const screens = {
  OnboardingPromotedAssetSelection,
  OnboardingAssetSelection,
  OnboardingRecurringBuy,
  OnboardingTradeSuccess,
  OnboardingBuyFlowPromotedAssets,
  OnboardingBuyFlowAssetSelection,
};
