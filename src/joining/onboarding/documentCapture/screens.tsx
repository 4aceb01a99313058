/*
 * Configures the packages behind the document capture and exports its screens by route name. Both
 * setters run when the module loads, before a screen from the map can render. The components that
 * they receive draw the package's buttons, corners and navigation bar.
 */
import { KycFlowDocumentCapturePanel, setKycFlowsUiConfig } from '@frontend/kyc-flows-ui-mobile';
import {
  KycFlowCameraDocumentCaptureView,
  KycFlowGalleryDocumentCaptureView,
  setOnboardingConfig,
} from '@frontend/onboarding-mobile';
import type { ComponentProps } from 'react';
import { DarkTheme } from '../../../base/theme';
import {
  CameraButton,
  OnboardingDocumentUploadNavigation,
  ScanAreaCorner,
  SwitchCameraIcon,
} from './cameraParts';
import { OnboardingNoCameraPermissionScreen } from './OnboardingNoCameraPermissionScreen';
import { ExitPanel, ProofOfResidencePanelView } from './panels';

// Here, with the only screens that draw them, so that they stay out of the app's start.
setOnboardingConfig({
  noCameraPermissionsView: OnboardingNoCameraPermissionScreen,
  cameraSwitch: SwitchCameraIcon,
});
setKycFlowsUiConfig({
  cameraButton: CameraButton,
  scanAreaCorner: ScanAreaCorner,
  documentUploadNavigation: OnboardingDocumentUploadNavigation,
});

/**
 * Defined once at module level so that its identity is stable; a wrapper created during a render
 * would remount the camera each time. Only the camera view is wrapped in the dark theme here, the
 * gallery is registered as it is.
 */
const CameraScreen = (props: ComponentProps<typeof KycFlowCameraDocumentCaptureView>) => (
  <DarkTheme lightStatusBar>
    <KycFlowCameraDocumentCaptureView {...props} />
  </DarkTheme>
);

export const documentCaptureScreens = {
  KycFlowCameraDocumentCapture: CameraScreen,
  KycFlowGalleryDocumentCapture: KycFlowGalleryDocumentCaptureView,
  KycFlowDocumentCapturePanel,
  ProofOfResidencePanel: ProofOfResidencePanelView,
  ExitPanel,
};
