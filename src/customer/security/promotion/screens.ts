/*
 * Maps each route name of the promotion feature to its component. The keys must equal the names in
 * routes, while the components may be called otherwise, as the View suffixes show.
 */
import { PasskeyPromotionAfterDeviceApprovalView, PasskeyPromotionView } from './passkeyViews';
import {
  OnboardingTfaPromotionRouter,
  TfaPromotionAddAuthenticatorAppEnterCode,
  TfaPromotionAddAuthenticatorAppQRCode,
  TfaPromotionSuccessView,
  TfaPromotionView,
} from './tfaViews';

export const screens = {
  PasskeyPromotion: PasskeyPromotionView,
  PasskeyPromotionAfterDeviceApproval: PasskeyPromotionAfterDeviceApprovalView,
  OnboardingTfaPromotionRouter,
  TfaPromotion: TfaPromotionView,
  TfaPromotionAddAuthenticatorAppQRCode,
  TfaPromotionAddAuthenticatorAppEnterCode,
  TfaPromotionSuccess: TfaPromotionSuccessView,
};
