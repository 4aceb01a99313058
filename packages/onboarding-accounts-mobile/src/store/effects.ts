/*
 * Does the asynchronous work that follows a sign-up. After a creation or an activation, the
 * session and its token are saved first, and only then do actions go out that mark the user as
 * signed in and trigger what comes next. Separately, a return to the app discards a sign-up that
 * has grown too old. A failed save is only logged, so useEnterAccount learns of it through the
 * timeout of waitForState.
 */
import { appStateChanged, type Effect } from '@frontend/app-core';
import { getLogger } from '@frontend/logger';
import {
  saveCsrfAuthToken,
  sessionService,
  setAuthenticated,
  setCsrfAuthToken,
} from '@frontend/monorepo-auth-native-legacy';
import {
  DEFAULT_ACCOUNT_PREFERENCES_KEYS,
  loadAccountPreferences,
  loadAccountProfile,
  loadAccountSettings,
} from '@frontend/monorepo-user-account-legacy';
import { backendNow } from '@frontend/zweb-request';
import type { UnknownAction } from '@reduxjs/toolkit';
import { catchError, defer, EMPTY, filter, mergeMap, switchMap } from 'rxjs';
import {
  accountCreationSuccess,
  activateAccountSuccess,
  resetAccountCreation,
  type SessionValues,
} from './account';
import {
  setAccountCreatedDate,
  setRewardCode,
  setUserHasCreatedAccount,
} from './persistedOnboarding';
import type { StateWithAccountCreation } from './reducer';
import { accountCreatedDateSelector } from './selectors';

/**
 * Two hours: 2 × 60 × 60 × 1000 = 7,200,000. The comparison is strict, so a sign-up of exactly
 * that age is not stale yet.
 */
const SIGN_UP_LIFETIME_MS = 7_200_000;

/** False for no date, and for one that can't be read. */
export const isSignUpStale = (createdDate: string | number | undefined): boolean =>
  createdDate !== undefined && backendNow() - new Date(createdDate).getTime() > SIGN_UP_LIFETIME_MS;

/**
 * Shared by creation and activation. The further actions come last, after the sign-in and the
 * token have been sent to the store.
 */
const enterSession = ({ csrfAuth, fdtId }: SessionValues, further: UnknownAction[]) =>
  defer(async () => {
    // The two saves run one after the other, and nothing is emitted until both are done. If this
    // one rejects, the token isn't saved either.
    await sessionService.saveSession();
    await saveCsrfAuthToken(csrfAuth);
  }).pipe(
    // The customer's data loads on the token, but only for someone who is signed in by then.
    mergeMap(() => [setAuthenticated(true, fdtId), setCsrfAuthToken(csrfAuth), ...further]),
    catchError((error) => {
      getLogger('onboarding-accounts').error('The new session could not be saved', { error });
      // Ends just this inner stream. The outer effect keeps listening, so another attempt can
      // still be handled.
      return EMPTY;
    }),
  );

/**
 * The reward code is cleared here after setAuthenticated. That is why useEnterAccount reads the
 * code before it dispatches, and puts it back once the user is authenticated.
 */
const accountCreated$: Effect = (action$) =>
  action$.pipe(
    filter(accountCreationSuccess.match),
    switchMap(({ payload }) =>
      enterSession(payload, [
        setRewardCode(''),
        loadAccountPreferences(DEFAULT_ACCOUNT_PREFERENCES_KEYS),
        loadAccountProfile(),
        loadAccountSettings(),
      ]),
    ),
  );

/**
 * An activation leaves the reward code alone and requests no account data here; it only records
 * that the account exists.
 */
const accountActivated$: Effect = (action$) =>
  action$.pipe(
    filter(activateAccountSuccess.match),
    switchMap(({ payload }) => enterSession(payload, [setUserHasCreatedAccount()])),
  );

/**
 * Runs each time the app becomes active. Calling setAccountCreatedDate without an argument erases
 * the date, so the next return finds nothing stale. The reward code and the other persisted flags
 * are not touched.
 */
const checkAccountCreationValidityOnRefocus$: Effect<StateWithAccountCreation> = (
  action$,
  state$,
) =>
  action$.pipe(
    filter(appStateChanged.match),
    filter(({ payload }) => payload.appState === 'active'),
    filter(() => isSignUpStale(accountCreatedDateSelector(state$.value))),
    mergeMap(() => [setAccountCreatedDate(), resetAccountCreation()]),
  );

export const accountCreationEffects = [
  accountCreated$,
  accountActivated$,
  checkAccountCreationValidityOnRefocus$,
];
