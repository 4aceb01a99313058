/*
 * Registers the onboarding screens, sheets and modals with the app's registry, along with the
 * effects and the provider that go with them. A route's type argument fixes the params it is
 * opened with, and many of the KYC routes take theirs from the KYC package instead of restating
 * them. The config module is imported for its side effects alone, so it runs as this module loads,
 * before the feature is defined.
 */
import type { KycPanelParams } from '@frontend/kyc-flows-ui-mobile';
import {
  type KycFlowExecutorParams,
  type KycSuccessParams,
  OnboardingUIProvider,
} from '@frontend/onboarding-mobile';
import { defineFeature, modal, screen, sheet, stack } from '../../base/registry';
import type { FtueBannerType } from '../../tabs/home';

import './onboardingConfig';
import { onboardingEffects } from './onboardingEffects';

/**
 * The second group bears the name of the stack declared in `root`, so renaming one means renaming
 * the other.
 */
export const routes = {
  root: {
    ExitPanel: sheet<{ section: 'VERIFICATION_TIER_3' }>(),
    FtueFullScreenBanner: modal<{ ftueBannerType: FtueBannerType }>(),
    // A swipe would lose what was typed, and get past a flow that offers no way out.
    Onboarding: stack({ options: { animation: 'slide_from_bottom', gestureEnabled: false } }),
  },
  Onboarding: {
    KycFlowExecutor: screen<KycFlowExecutorParams>(),
    OnboardingKycStartQuestionnaire: screen<{ flowName?: string }>(),
    OnboardingKycSubmitSuccess: screen<KycSuccessParams>({ options: { gestureEnabled: false } }),
    OnboardingKycExitFlowPanel: sheet<KycPanelParams['OnboardingKycExitFlowPanel']>(),
    KycFlowDocumentCapturePanel: sheet<KycPanelParams['KycFlowDocumentCapturePanel']>(),
    KycFlowCameraDocumentCapture: screen<KycPanelParams['KycFlowCameraDocumentCapture']>(),
    KycFlowGalleryDocumentCapture: screen<KycPanelParams['KycFlowGalleryDocumentCapture']>(),
    ProofOfResidencePanel: sheet(),
    InfoPanel: sheet<KycPanelParams['InfoPanel']>(),
    KycDropdownOptionsPanel: modal<KycPanelParams['KycDropdownOptionsPanel']>(),
    KycDropdownMultiOptionsPanel: modal<KycPanelParams['KycDropdownMultiOptionsPanel']>(),
    KycAutocompletePanel: modal<KycPanelParams['KycAutocompletePanel']>(),
  },
};

export const feature = defineFeature({
  routes,
  // The dynamic import puts off loading the screen modules until this function is called.
  screens: () => import('./screens'),
  effects: { onboardingEffects },
  providers: [OnboardingUIProvider],
});
