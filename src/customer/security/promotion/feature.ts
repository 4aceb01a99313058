/*
 * Declares the routes for promoting passkeys and second factors, the latter as a nested stack of
 * four screens. Screen code is imported on demand, and its keys have to match the route names
 * here.
 */
import { defineFeature, modal, screen, stack } from '../../../base/registry';
import type { GuardedParams } from '../stepUp/params';

export interface PromotionParams {
  /** Where the road ends, in place of its own last screen. */
  onSuccessRedirection?: { name: string; params?: object };
}

interface AuthenticatorParams extends PromotionParams {
  /**
   * Carried from the promotion through both authenticator screens, and used once the code step
   * replaces the old method.
   */
  legacyTfaMethodIdToRemoveOnSuccess?: string;
}

export const routes = {
  root: {
    PasskeyPromotion: modal<GuardedParams | undefined>(),
    PasskeyPromotionAfterDeviceApproval: modal<GuardedParams | undefined>(),
    OnboardingTfaPromotionRouter: stack(),
  },
  OnboardingTfaPromotionRouter: {
    TfaPromotion: screen<(PromotionParams & GuardedParams) | undefined>(),
    TfaPromotionAddAuthenticatorAppQRCode: screen<AuthenticatorParams>(),
    TfaPromotionAddAuthenticatorAppEnterCode: screen<AuthenticatorParams>(),
    TfaPromotionSuccess: screen(),
  },
};

export const feature = defineFeature({ routes, screens: () => import('./screens') });
