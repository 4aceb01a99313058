import { moduleManager } from '@frontend/app-core';
import { flags } from './flags';
import { onboardingEffects } from './store/effects';
import { onboardingReducer } from './store/reducer';

moduleManager.defineModule('onboarding', () => ({
  reducers: { onboarding: onboardingReducer },
  effects: onboardingEffects,
  featureFlags: flags,
}));
