/*
 * Holds the working data of a sign-up while the user moves through its screens. Plain actions fill
 * it in, and the two success actions carry the new session's values, which the effects pick up. A
 * successful creation or activation, like a confirmed sign-in, drops the credentials and keeps the
 * rest. A reset or the loss of authentication puts everything back to the initial state.
 */
import { setAuthenticated } from '@frontend/monorepo-auth-native-legacy';
import { createAction, createReducer, isAnyOf } from '@reduxjs/toolkit';

export interface Credentials {
  email: string;
  password: string;
}

/**
 * Carried by both success actions. The effects save csrfAuth and pass fdtId on to
 * setAuthenticated, which is called even when there is none.
 */
export interface SessionValues {
  csrfAuth: string;
  fdtId?: string;
}

interface EmailViewError {
  notificationTitle: string;
  notificationText: string;
}

/** What the screens collect. It holds a password, so it is never stored or logged. */
interface AccountState {
  credentials?: Credentials;
  country?: string;
  region?: number;
  regionAbbr?: string;
  baselRiskCode: string | null;
  emailViewError?: EmailViewError;
}

export const accountCreationSuccess = createAction<SessionValues>('ACCOUNT_CREATION/SUCCESS');
/**
 * Takes separate arguments but builds the same payload shape as accountCreationSuccess, so one
 * matcher here and one helper in the effects can serve both.
 */
export const activateAccountSuccess = createAction(
  'ACCOUNT_CREATION/ACTIVATE_ACCOUNT_SUCCESS',
  (csrfAuth: string, fdtId?: string) => ({ payload: { csrfAuth, fdtId } }),
);
export const resetAccountCreation = createAction('ACCOUNT_CREATION/RESET');
export const setCredentials = createAction<Credentials>('ACCOUNT_CREATION/SET_CREDENTIALS');
export const setCountry = createAction<string>('ACCOUNT_CREATION/SET_COUNTRY');
/**
 * The type admits an empty choice besides a number, and the reducer turns that into undefined.
 * Leaving out regionAbbr erases the earlier abbreviation, so the two can't drift apart.
 */
export const setRegion = createAction(
  'ACCOUNT_CREATION/SET_REGION',
  (region: number | '', regionAbbr?: string) => ({ payload: { region, regionAbbr } }),
);
export const setAccountBaselRiskCode = createAction<string | null>(
  'ACCOUNT_CREATION/SET_ACCOUNT_BASEL_RISK_CODE',
);
export const setOnboardingEmailViewError = createAction<EmailViewError | undefined>(
  'ACCOUNT_CREATION/SET_EMAIL_VIEW_ERROR',
);
export const profileUpdateSubmitted = createAction('ACCOUNT_CREATION/PROFILE_UPDATE_SUBMITTED');

const initialState: AccountState = { baselRiskCode: null };

/**
 * Builds a new object in which the credentials key is absent, not merely undefined. It ignores
 * further arguments, so it can be used directly as a matcher's reducer, which is also given the
 * action.
 */
const withoutCredentials = ({ credentials, ...rest }: AccountState): AccountState => rest;

export const accountCreationReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(resetAccountCreation, () => initialState)
    .addCase(setCredentials, (state, { payload }) => {
      state.credentials = payload;
    })
    .addCase(setCountry, (state, { payload: country }) => {
      // A region and a risk belong to the country that they were found for.
      if (country === state.country) return state;
      // Going from country A with region 5 to country B leaves B with no region, no abbreviation
      // and a null risk code. The credentials and the e-mail view's error come through the spread
      // unchanged.
      return { ...state, country, region: undefined, regionAbbr: undefined, baselRiskCode: null };
    })
    .addCase(setRegion, (state, { payload }) => {
      // A falsy region is stored as undefined, so regionSelector gives a non-zero number or
      // undefined.
      state.region = payload.region || undefined;
      state.regionAbbr = payload.regionAbbr;
    })
    .addCase(setAccountBaselRiskCode, (state, { payload }) => {
      state.baselRiskCode = payload;
    })
    .addCase(setOnboardingEmailViewError, (state, { payload }) => {
      state.emailViewError = payload;
    })
    .addCase(setAuthenticated, (state, { payload }) =>
      payload.authenticated ? withoutCredentials(state) : initialState,
    )
    .addMatcher(isAnyOf(accountCreationSuccess, activateAccountSuccess), withoutCredentials);
});
