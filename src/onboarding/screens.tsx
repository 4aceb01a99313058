/*
 * Maps onboarding route names to the components that render them, from this app and from the
 * shared packages.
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
} from '@frontend/onboarding-mobile';
import { FeatureStack } from '../router/FeatureStack';
import { documentCaptureScreens } from './documentCapture/screens';
import { FtueFullScreenBanner } from './fullScreenBanners/FtueFullScreenBanner';
import './useKycAppSpecificActions';

/**
 * The spread comes first, so a key listed below wins over the same key in documentCaptureScreens.
 */
export const screens = {
  ...documentCaptureScreens,
  FtueFullScreenBanner,
  // A nested stack that opens on KycFlowExecutor unless the caller names another screen, as
  // useKycTradeNavigation does for the questionnaire.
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
