import { moduleManager } from '@frontend/app-core';
import { onboardingAccountCreationFlagConfig } from './flags';
import { accountCreationEffects } from './store/effects';
import { onboardingAccountCreationReducer } from './store/reducer';

/** By language. So far every text reads in English. */
const onboardingAccountsLanguages = {};

moduleManager.defineModule('onboardingAccountCreation', () => ({
  reducers: { accountCreation: onboardingAccountCreationReducer },
  effects: accountCreationEffects,
  translations: onboardingAccountsLanguages,
  featureFlags: onboardingAccountCreationFlagConfig,
  experiments: [],
}));
