/*
 * Registers onboarding with the app's module manager, bringing its reducer, effects, feature flags
 * and translations together under one name.
 */
import { moduleManager } from '@frontend/app-core';
import { flags } from './flags';
import { onboardingLanguages } from './lang';
import { onboardingEffects } from './store/effects';
import { onboardingReducer } from './store/reducer';

moduleManager.defineModule('onboarding', () => ({
  reducers: { onboarding: onboardingReducer },
  effects: onboardingEffects,
  featureFlags: flags,
  translations: onboardingLanguages,
  experiments: [],
}));
