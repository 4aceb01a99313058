import { defineFeature, modal, sheet } from '../../../base/registry';
import type { OtherMethodsParams, SlotCodeParams, StepUpParams } from './params';

/** A stack whose screens ask for a step-up holds these too, so that the way back stays within it. */
const stepUpRoutes = {
  StepUpTfaView: modal<StepUpParams>(),
  StepUpOtherTfaMethodsPanel: sheet<OtherMethodsParams>(),
};

export const routes = {
  root: {
    ...stepUpRoutes,
    SlotTfaView: modal<SlotCodeParams>(),
    GlobalSecurityLockInfoSheet: sheet(),
  },
  SecuritySettings: stepUpRoutes,
  OnboardingTfaPromotionRouter: stepUpRoutes,
};

export const feature = defineFeature({ routes, screens: () => import('./screens') });
