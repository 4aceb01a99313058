/*
 * Gathers the screens and sheets under the names of their routes, for feature.ts to load on
 * demand. AutoEarnSettings and EarnOptIn are the keys whose components are named differently.
 */
import { AutoEarnPausePanel } from './AutoEarnPausePanel';
import { AutoEarnProgramsActivation } from './AutoEarnProgramsActivation';
import { AutoEarnSettingsScreen } from './AutoEarnSettingsScreen';
import {
  AutoEarnProgramDetailsPanel,
  EarnOptInOnboardingPromotion,
  EarnOptInView,
  OptInSuccessSheet,
} from './optInScreens';

export const screens = {
  AutoEarnSettings: AutoEarnSettingsScreen,
  AutoEarnPausePanel,
  AutoEarnProgramsActivation,
  AutoEarnProgramDetailsPanel,
  EarnOptIn: EarnOptInView,
  EarnOptInOnboardingPromotion,
  OptInSuccessSheet,
};
