/*
 * Collects the onboarding screens and panels under their route names, adding the document capture
 * screens by spreading their map. Importing the module also registers the app's own verification
 * actions, so this happens before a screen taken from this map can render.
 */
import {
  KycAutocompletePanel,
  KycDropdownMultiOptionsPanel,
  KycDropdownOptionsPanel,
  OnboardingKycExitFlowPanel,
} from '@frontend/kyc-flows-ui-mobile';
import {
  InfoBottomSheet,
  KycFlowExecutorView,
  OnboardingKycStartQuestionnaire,
  OnboardingKycSubmitSuccessView,
  setOnboardingConfig,
} from '@frontend/onboarding-mobile';
import { FeatureStack } from '../../base/router';
import { documentCaptureScreens } from './documentCapture/screens';
import { FtueFullScreenBanner } from './fullScreenBanners/FtueFullScreenBanner';
import { useKycAppSpecificActions } from './useKycAppSpecificActions';

// Here, with the screens that use them: trading and funding are too heavy for the app's start.
setOnboardingConfig({ useKycAppSpecificActions });

export const screens = {
  ...documentCaptureScreens,
  FtueFullScreenBanner,
  // Opens a nested stack that starts at KycFlowExecutor, the name registered just below; renaming
  // that one means changing it here too.
  Onboarding: () => <FeatureStack initialRouteName="KycFlowExecutor" name="Onboarding" />,
  KycFlowExecutor: KycFlowExecutorView,
  OnboardingKycStartQuestionnaire,
  OnboardingKycSubmitSuccess: OnboardingKycSubmitSuccessView,
  OnboardingKycExitFlowPanel,
  InfoPanel: InfoBottomSheet,
  KycDropdownOptionsPanel,
  KycDropdownMultiOptionsPanel,
  KycAutocompletePanel,
};
