/*
 * Maps the step-up's route names to components; the keys match the routes in `feature.ts`.
 */
import { GlobalSecurityLockInfoSheet } from './GlobalSecurityLockInfoSheet';
import { SlotTfaView, StepUpOtherTfaMethodsPanel, StepUpTfaView } from './views';

export const screens = {
  StepUpTfaView,
  StepUpOtherTfaMethodsPanel,
  SlotTfaView,
  GlobalSecurityLockInfoSheet,
};
