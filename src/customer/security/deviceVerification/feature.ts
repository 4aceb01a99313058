/*
 * Declares device verification as a stack of its own that slides up over the root, with its
 * screens and sheets inside. The views are imported on demand.
 */
import { defineFeature, screen, sheet, stack } from '../../../base/registry';

/**
 * The name under root and the group below it have to agree. On the validation screen the back
 * gesture is off, so a swipe doesn't leave it.
 */
export const routes = {
  root: { VerifyDevice: stack({ options: { animation: 'slide_from_bottom' } }) },
  VerifyDevice: {
    VerifyDeviceStart: screen(),
    VerifyDeviceUboSelection: screen(),
    VerifyDevicePersonaFailure: screen<{ uboId?: string }>(),
    VerifyDeviceValidation: screen({ options: { gestureEnabled: false } }),
    VerifyDeviceInfoBottomSheet: sheet(),
    VerifyDeviceVerifiedPasskeysBottomSheet: sheet(),
  },
};

export const feature = defineFeature({
  routes,
  screens: () => import('./screens'),
  preload: false,
});
