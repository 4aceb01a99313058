/*
 * Importing this registers the account creation reducer with the module manager under
 * accountCreation.
 */
import { moduleManager } from '@frontend/app-core';
import { onboardingAccountCreationReducer } from './store/accountCreationSlice';

moduleManager.defineModule('onboardingAccountCreation', () => ({
  reducers: { accountCreation: onboardingAccountCreationReducer },
}));
