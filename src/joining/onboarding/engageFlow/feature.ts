/*
 * Registers two onboarding screens and their flags; the screens and the startup component load
 * through dynamic imports.
 */
import { defineFeature, screen } from '../../../base/registry';
import { flags } from './flags';

export const routes = {
  root: { OnboardingSalesQuestions: screen(), OnboardingWatchList: screen() },
};

export const feature = defineFeature({
  routes,
  flags,
  screens: () => import('./screens'),
  preload: false,
  startup: () => import('./Startup'),
  promptRank: 0,
});
