/*
 * Importing this module registers account creation with the app. The definition sits in a callback
 * and hands over the reducer, effects, translations and feature flags together.
 */
import { moduleManager } from '@frontend/app-core';
import { onboardingAccountCreationFlagConfig } from './flags';
import { onboardingAccountsLanguages } from './lang';
import { accountCreationEffects } from './store/effects';
import { onboardingAccountCreationReducer } from './store/reducer';

moduleManager.defineModule('onboardingAccountCreation', () => ({
  reducers: { accountCreation: onboardingAccountCreationReducer },
  effects: accountCreationEffects,
  translations: onboardingAccountsLanguages,
  featureFlags: onboardingAccountCreationFlagConfig,
  experiments: [],
}));
