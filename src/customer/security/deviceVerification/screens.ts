/*
 * Maps the route names of the verification flow to their views.
 */
import {
  VerifyDeviceInfoBottomSheetView,
  VerifyDevicePersonaFailureView,
  VerifyDeviceRouter,
  VerifyDeviceUboSelectionView,
  VerifyDeviceValidationView,
  VerifyDeviceVerifiedPasskeysBottomSheetView,
  VerifyDeviceView,
} from './views';

/**
 * Two names are easily mixed up: VerifyDevice is the router that hosts the rest, and
 * VerifyDeviceStart is the first screen inside it, drawn by VerifyDeviceView.
 */
export const screens = {
  VerifyDevice: VerifyDeviceRouter,
  VerifyDeviceStart: VerifyDeviceView,
  VerifyDeviceUboSelection: VerifyDeviceUboSelectionView,
  VerifyDevicePersonaFailure: VerifyDevicePersonaFailureView,
  VerifyDeviceValidation: VerifyDeviceValidationView,
  VerifyDeviceInfoBottomSheet: VerifyDeviceInfoBottomSheetView,
  VerifyDeviceVerifiedPasskeysBottomSheet: VerifyDeviceVerifiedPasskeysBottomSheetView,
};
