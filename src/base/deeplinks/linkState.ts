import { isAppReadySelector, type StateWithAppShared } from '@frontend/app-core';
import type { StateWithAuth } from '@frontend/monorepo-auth-native-legacy';
import {
  accountLoadsSelector,
  type StateWithUserAccount,
} from '@frontend/monorepo-user-account-legacy';
import type { StateWithAccountCreation } from '@frontend/onboarding-accounts-mobile';
import {
  isSigningInSelector,
  type StateWithAppLoading,
  type StateWithAssets,
  type StateWithSecurity,
} from '../appLoading';

/** The store's state that a link is opened against. */
export type LinkState = StateWithAppShared &
  StateWithAccountCreation &
  StateWithAppLoading &
  StateWithAssets &
  StateWithAuth &
  StateWithSecurity &
  StateWithUserAccount;

/** What can't be loaded keeps no link waiting: its screen says what it lacks. */
const hasTriedToLoadAccount = (state: LinkState) => {
  const { settings, preferences, profile } = accountLoadsSelector(state);
  return Boolean(settings && preferences && profile);
};

/** A sign-in ends by going to the home tab, which would undo a link opened before that. */
export const isCustomerReadyForLinks = (state: LinkState): boolean =>
  isAppReadySelector(state) && hasTriedToLoadAccount(state) && !isSigningInSelector(state);
