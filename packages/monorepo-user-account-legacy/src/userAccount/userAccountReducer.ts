/*
 * Keeps the account slice: loaded profile, settings and preferences, preference changes still on
 * their way, and the state of two submissions. Each successful load stores its part, marks it
 * 'loaded' and stamps the time that the three parts share; a failed load changes only the mark, so
 * older data stays. A preference change waits in unsavedPreferences until a saved or refused
 * action with its id ends it. Signing out puts back the initial state, which also drops pending
 * changes.
 */
import { persistSlice } from '@frontend/app-core';
import { isSignOutAction } from '@frontend/monorepo-auth-native-legacy';
import { isZwebRequestError } from '@frontend/zweb-request';
import { createReducer } from '@reduxjs/toolkit';
import {
  accountLoadFailed,
  accountPreferencesRefused,
  accountPreferencesSaved,
  canadaClientCertificationSubmitted,
  marginEligibilityDeclarationSubmitted,
  resetCanadaClientCertificationSuccess,
  resetMarginElibilityDeclarationSuccess,
  setAccountBaselRisk,
  setAccountPreferences,
  setAccountProfile,
  setAccountSettings,
  setCanadaClientCertificationError,
  setCanadaClientCertificationStatus,
  setMarginElibilityDeclarationError,
  submitCanadaClientCertification,
  submitMarginEligibilityDeclaration,
  updateAccountPreferences,
} from './actions';
import { withChange } from './preferenceChanges';
import type { PreferenceChange, StoredAccountProfile, UserAccountState } from './types';

export const USER_ACCOUNT_REDUCER_KEY = 'userAccount';

/**
 * Sign-out returns to this object, so whatever is added here is reset with the session.
 */
const initialState: UserAccountState = {
  loads: {},
  arePreferencesKnown: false,
  unsavedPreferences: [],
  preferenceSaves: {},
  marginEligibilityDeclaration: { isLoading: false, success: false },
  canadaClientCertification: { success: false },
};

/**
 * A request that got no response has no status and counts as an ordinary failure.
 */
const isSessionRefused = (error: unknown) =>
  isZwebRequestError(error) && error.response?.status === 401;

/**
 * Provinces are compared by name, since a new payload brings a new province object. A profile with
 * a country also counts as a move when there was none before.
 */
const livesElsewhere = (old: StoredAccountProfile | undefined, next: StoredAccountProfile) =>
  old?.country !== next.country || old?.province?.name !== next.province?.name;

/**
 * Matches by id, because several changes, even of the same key, can be pending at once; the others
 * keep their order.
 */
function endChange(state: UserAccountState, ended: PreferenceChange): void {
  state.unsavedPreferences = state.unsavedPreferences.filter(({ id }) => id !== ended.id);
}

const accountReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(setAccountProfile, (state, { payload }) => {
      // The comparison needs the old profile, so it must come before the assignment. A risk found
      // for the former residence does not hold for the new one.
      if (livesElsewhere(state.accountProfile, payload)) state.baselRisk = undefined;
      state.accountProfile = payload;
      state.loads.profile = 'loaded';
      state.lastAccountFetch = Date.now();
    })
    .addCase(setAccountSettings, (state, { payload }) => {
      state.accountSettings = payload;
      state.loads.settings = 'loaded';
      state.lastAccountFetch = Date.now();
    })
    .addCase(setAccountPreferences, (state, { payload }) => {
      // Merged, not replaced: a load may bring only some keys, and those loaded earlier must stay.
      // Loading { b } after { a } leaves both.
      state.accountPreferences = { ...state.accountPreferences, ...payload };
      state.loads.preferences = 'loaded';
      state.arePreferencesKnown = true;
      state.lastAccountFetch = Date.now();
    })
    .addCase(updateAccountPreferences, (state, { payload: values, meta: { id } }) => {
      // The saved preferences stay untouched, so a refusal only has to drop this entry to bring
      // the old value back.
      state.unsavedPreferences.push({ id, values });
    })
    .addCase(accountPreferencesSaved, (state, { payload }) => {
      // Leaves the queue and enters the saved preferences in one action, so no reader sees the old
      // value in between.
      endChange(state, payload);
      state.accountPreferences = withChange(state.accountPreferences, payload);
      // Counted per key: saving { a, b } and then { a } leaves a at 2 and b at 1.
      for (const key of Object.keys(payload.values)) {
        state.preferenceSaves[key] = (state.preferenceSaves[key] ?? 0) + 1;
      }
    })
    .addCase(accountPreferencesRefused, (state, { payload }) => endChange(state, payload))
    .addCase(accountLoadFailed, (state, { payload }) => {
      // Without a session there is nothing to load: whoever signs in next asks again.
      state.loads[payload.part] = isSessionRefused(payload.error) ? undefined : 'failed';
    })
    .addCase(setAccountBaselRisk, (state, { payload }) => {
      state.baselRisk = payload;
    })
    .addCase(submitMarginEligibilityDeclaration, (state) => {
      // The new object has no error, so the message of an earlier try disappears.
      state.marginEligibilityDeclaration = { isLoading: true, success: false };
    })
    .addCase(marginEligibilityDeclarationSubmitted, (state) => {
      state.marginEligibilityDeclaration = { isLoading: false, success: true };
    })
    .addCase(setMarginElibilityDeclarationError, (state, { payload }) => {
      // An undefined payload clears the message and leaves isLoading alone; a real error also ends
      // the loading.
      state.marginEligibilityDeclaration.error = payload;
      if (payload) state.marginEligibilityDeclaration.isLoading = false;
    })
    .addCase(resetMarginElibilityDeclarationSuccess, (state) => {
      state.marginEligibilityDeclaration.success = false;
    })
    .addCase(setCanadaClientCertificationStatus, (state, { payload }) => {
      state.canadaClientCertification.status = payload;
    })
    .addCase(submitCanadaClientCertification, ({ canadaClientCertification }) => {
      // Reset field by field, since status lives in the same object and must outlast a new
      // submission.
      canadaClientCertification.error = undefined;
      canadaClientCertification.success = false;
    })
    .addCase(canadaClientCertificationSubmitted, (state) => {
      state.canadaClientCertification.success = true;
    })
    .addCase(setCanadaClientCertificationError, (state, { payload }) => {
      state.canadaClientCertification.error = payload;
    })
    .addCase(resetCanadaClientCertificationSuccess, (state) => {
      state.canadaClientCertification.success = false;
    })
    .addMatcher(isSignOutAction, () => initialState);
});

/**
 * Only the three loaded parts are named as fields; load marks, pending changes and submission
 * states are not.
 */
export const userAccountReducer = persistSlice<UserAccountState>(
  {
    key: USER_ACCOUNT_REDUCER_KEY,
    version: 0,
    fields: ['accountProfile', 'accountSettings', 'accountPreferences'],
  },
  accountReducer,
);
