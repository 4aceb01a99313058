/*
 * Joins the working data and the persisted part into one slice, which the selectors expect under
 * the key accountCreation in the app's state.
 */
import { combineReducers } from '@reduxjs/toolkit';
import { accountCreationReducer } from './account';
import { persistedOnboardingReducer } from './persistedOnboarding';

export const onboardingAccountCreationReducer = combineReducers({
  account: accountCreationReducer,
  persistedOnboarding: persistedOnboardingReducer,
});

export interface StateWithAccountCreation {
  accountCreation: ReturnType<typeof onboardingAccountCreationReducer>;
}
