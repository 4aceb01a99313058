import {
  appStateSelector,
  type Effect,
  loadOnceOnline,
  type StateWithAppShared,
} from '@frontend/app-core';
import {
  extendSession,
  extendSessionFailed,
  filterSignOutAction,
  hasSessionEnded,
  isAuthenticatedSelector,
  logout,
  type StateWithAuth,
  type StateWithAuthenticationEncrypted,
  sessionService,
  setAuthenticated,
  signedOutSelector,
  signOutUnheard,
} from '@frontend/monorepo-auth-native-legacy';
import {
  accountLoadFailed,
  accountProfileSelector,
  accountSettingsSelector,
  type StateWithUserAccount,
  userAccountRehydratedSelector,
} from '@frontend/monorepo-user-account-legacy';
import { setStepUpToken } from '@frontend/security-mobile';
import { isAnyOf } from '@reduxjs/toolkit';
import {
  delay,
  distinctUntilChanged,
  EMPTY,
  exhaustMap,
  filter,
  first,
  from,
  ignoreElements,
  map,
  merge,
  mergeMap,
  pairwise,
  skip,
  startWith,
  switchMap,
  takeUntil,
  tap,
  throttleTime,
} from 'rxjs';
import { hasLostSession, loadAccountData } from '../../base/appLoading';
import { customerActivity$ } from '../../base/platform';
import { failedRequests$ } from '../../base/queryClient';

type State = StateWithAppShared &
  StateWithAuth &
  StateWithAuthenticationEncrypted &
  StateWithUserAccount;

const EXTENSION_INTERVAL_MS = 300_000;

const isInForeground = (state: State) => appStateSelector(state) !== 'background';

/**
 * A session ends by itself unless the backend hears of the customer, who may have left the app open
 * and gone away.
 */
const keepSessionAlive$: Effect<State> = (_action$, state$) =>
  state$.pipe(
    map((state) => isAuthenticatedSelector(state) && isInForeground(state)),
    distinctUntilChanged(),
    switchMap((isPresent) => {
      if (!isPresent) return EMPTY;
      const rhythm = { leading: true, trailing: true };
      return customerActivity$.pipe(
        startWith(undefined),
        throttleTime(EXTENSION_INTERVAL_MS, undefined, rhythm),
      );
    }),
    map(() => extendSession()),
  );

const loadAccountDataOnReturn$: Effect<State> = (_action$, state$) =>
  state$.pipe(
    map(isInForeground),
    distinctUntilChanged(),
    skip(1),
    filter(Boolean),
    map(() => loadAccountData()),
  );

/** One refusal proves little: it may answer a request of the customer before. */
const leaveEndedSession$: Effect<State> = (action$, state$) =>
  merge(
    failedRequests$.pipe(filter(({ response }) => response?.status === 401)),
    action$.pipe(filter(isAnyOf(accountLoadFailed, extendSessionFailed))),
  ).pipe(
    filter(() => isAuthenticatedSelector(state$.value)),
    exhaustMap(() => from(hasSessionEnded()).pipe(takeUntil(filterSignOutAction(action$)))),
    // The backend ends the session of a customer who signs out a moment before the app does.
    filter((isOver) => isOver && !state$.value.auth.loggingOut),
    tap(() => hasLostSession.set(true)),
    map(() => logout()),
  );

/** A session that ended between two launches is left without anybody having asked for it. */
const noticeLostSession$: Effect<State> = (_action$, state$) =>
  state$.pipe(
    pairwise(),
    filter(([before, now]) => isAuthenticatedSelector(before) && !now.auth.authenticated),
    filter(([, now]) => !now.auth.loggingOut),
    tap(() => hasLostSession.set(true)),
    ignoreElements(),
  );

const forgetLostSession$: Effect = (action$) =>
  action$.pipe(
    filter((action) => setAuthenticated.match(action) && action.payload.authenticated),
    tap(() => hasLostSession.reset()),
    ignoreElements(),
  );

/**
 * When the stored mark of being signed in is lost or damaged, the app starts signed out with the
 * customer's account still on the device. Only a sign-out clears all of it.
 */
const signOutLostCustomer$: Effect<State> = (_action$, state$) =>
  state$.pipe(
    first((state) => state.auth.checkedAuth && userAccountRehydratedSelector(state)),
    // On a busy device this hears of the start only once the next customer has signed in.
    delay(0),
    map(() => state$.value),
    filter<State>(signedOutSelector),
    filter((state) => Boolean(accountProfileSelector(state) ?? accountSettingsSelector(state))),
    mergeMap(() => Promise.allSettled([sessionService.clearSession()])),
    map(() => setAuthenticated(false)),
  );

/** A session also ends without the sign-out button, which drops the proof at once. */
const forgetStepUpToken$: Effect = (action$) =>
  filterSignOutAction(action$).pipe(
    tap(() => setStepUpToken(null)),
    ignoreElements(),
  );

const forgetWallets$: Effect = (action$) =>
  filterSignOutAction(action$).pipe(
    mergeMap(() => loadOnceOnline(() => import('./forgetWallets'))),
    tap(({ forgetWallets }) => void forgetWallets()),
    ignoreElements(),
  );

const tellUnheardSignOut$: Effect = (action$) =>
  action$.pipe(
    filter(signOutUnheard.match),
    mergeMap(() => loadOnceOnline(() => import('./unheardSignOut'))),
    tap(({ tellUnheardSignOut }) => tellUnheardSignOut()),
    ignoreElements(),
  );

export const sessionEffects = [
  keepSessionAlive$,
  loadAccountDataOnReturn$,
  leaveEndedSession$,
  noticeLostSession$,
  forgetLostSession$,
  signOutLostCustomer$,
  forgetStepUpToken$,
  forgetWallets$,
  tellUnheardSignOut$,
];
