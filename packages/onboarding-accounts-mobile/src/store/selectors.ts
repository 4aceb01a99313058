/*
 * Gives screens, hooks and effects their view of the sign-up. Two private helpers know where each
 * part of the slice sits, so moving one means a change in a single place. The last selector
 * combines both parts to tell which details have been supplied.
 */
import { createSelector } from '@reduxjs/toolkit';
import type { StateWithAccountCreation as State } from './reducer';

const account = (state: State) => state.accountCreation.account;
const persisted = (state: State) => state.accountCreation.persistedOnboarding;

export const countrySelector = (state: State) => account(state).country;
export const regionSelector = (state: State) => account(state).region;
export const regionCodeAbbrSelector = (state: State) => account(state).regionAbbr;
export const baselRiskCodeSelector = (state: State) => account(state).baselRiskCode;
export const emailViewErrorSelector = (state: State) => account(state).emailViewError;
export const credentialsSelector = (state: State) => account(state).credentials;
/**
 * Becomes false as soon as the account is created, activated or signed in, because the account
 * reducer drops the credentials then.
 */
export const hasCredentialsInMemorySelector = (state: State) =>
  credentialsSelector(state) !== undefined;

export const rewardCodeSelector = (state: State) => persisted(state).reward_code;
export const accountCreatedDateSelector = (state: State) => persisted(state).accountCreatedDate;
export const hasSentVerificationStatusSelector = (state: State) =>
  persisted(state).hasSentVerificationStatus;

/** The backend makes the user name up from the address. */
export const accountCreationStatusSelector = createSelector(
  [hasCredentialsInMemorySelector, accountCreatedDateSelector, countrySelector],
  (hasCredentials, createdDate, country) => {
    // Either sign is enough, as the credentials don't survive a restart but the date does. With a
    // date, no credentials and no country, the result is true for email, userName and password,
    // and false for country.
    const isCreated = hasCredentials || createdDate !== undefined;
    // createSelector returns this same object until one of the three inputs changes, so components
    // that select it don't render again over unrelated updates.
    return {
      email: isCreated,
      userName: isCreated,
      password: isCreated,
      country: Boolean(country),
    };
  },
);
