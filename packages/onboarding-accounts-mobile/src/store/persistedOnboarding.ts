/*
 * Keeps the small part of the sign-up that has to outlive a restart, apart from the working data
 * in the account reducer. Actions change single fields or reset them all, and persistSlice wraps
 * the finished reducer with the list of fields to store. That list repeats the keys of the state,
 * so a new field belongs in both places.
 */
import { persistSlice } from '@frontend/app-core';
import { createAction, createReducer } from '@reduxjs/toolkit';

/** What a sign-up must still know after a restart. */
interface PersistedOnboardingState {
  hasSentVerificationStatus: boolean;
  userHasCreatedAccount: boolean;
  /** Anything that `Date` reads. */
  accountCreatedDate?: string | number;
  /** The referral code that the sign-up will apply. */
  reward_code?: string;
  /** The code of a referral link proved invalid. */
  rewardCodeInvalidated?: boolean;
}

/**
 * Without an argument the payload holds an undefined date, which overwrites the stored one. The
 * effects use this to forget a stale sign-up.
 */
export const setAccountCreatedDate = createAction(
  'ACCOUNT_CREATION/SET_ACCOUNT_CREATED_DATE',
  (accountCreatedDate?: string | number) => ({ payload: { accountCreatedDate } }),
);
export const setHasSentVerificationStatus = createAction(
  'ACCOUNT_CREATION/SET_HAS_SENT_VERIFICATION_STATUS',
);
export const setUserHasCreatedAccount = createAction(
  'ACCOUNT_CREATION/SET_USER_HAS_CREATED_ACCOUNT',
);
/**
 * The payload says rewardCode while the state says reward_code. The reducer therefore assigns it
 * by hand, where other actions can spread their payload.
 */
export const setRewardCode = createAction(
  'ACCOUNT_CREATION/SET_REWARD_CODE',
  (rewardCode?: string) => ({ payload: { rewardCode } }),
);
export const setRewardCodeInvalidated = createAction(
  'ACCOUNT_CREATION/SET_REWARD_CODE_INVALIDATED',
  (rewardCodeInvalidated: boolean) => ({ payload: { rewardCodeInvalidated } }),
);
/**
 * Affects this part only; the data in the account reducer has its own resetAccountCreation.
 */
export const resetPersistedOnboarding = createAction('ACCOUNT_CREATION/RESET_PERSISTED_ONBOARDING');

/**
 * The optional fields start out absent. A missing accountCreatedDate counts as not stale, so a
 * fresh install triggers no reset.
 */
const initialState: PersistedOnboardingState = {
  hasSentVerificationStatus: false,
  userHasCreatedAccount: false,
};

export const persistedOnboardingReducerFunction = createReducer(initialState, (builder) => {
  builder
    .addCase(setAccountCreatedDate, (state, { payload }) => ({ ...state, ...payload }))
    .addCase(setHasSentVerificationStatus, (state) => {
      // Within this reducer, only resetPersistedOnboarding sets the flag back to false. The same
      // holds for userHasCreatedAccount.
      state.hasSentVerificationStatus = true;
    })
    .addCase(setUserHasCreatedAccount, (state) => {
      state.userHasCreatedAccount = true;
    })
    .addCase(setRewardCode, (state, { payload }) => {
      state.reward_code = payload.rewardCode;
    })
    .addCase(setRewardCodeInvalidated, (state, { payload }) => ({ ...state, ...payload }))
    .addCase(resetPersistedOnboarding, () => initialState);
});

/**
 * The names in the list are keys of the state, hence reward_code and not the payload's rewardCode.
 * The unwrapped reducer stays exported on its own.
 */
export const persistedOnboardingReducer = persistSlice<PersistedOnboardingState>(
  {
    key: 'persistedOnboardingReducer',
    version: 0,
    fields: [
      'hasSentVerificationStatus',
      'userHasCreatedAccount',
      'accountCreatedDate',
      'reward_code',
      'rewardCodeInvalidated',
    ],
    timeout: 0,
  },
  persistedOnboardingReducerFunction,
);
