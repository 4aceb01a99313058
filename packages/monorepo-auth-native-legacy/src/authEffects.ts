import type { Effect } from '@frontend/app-core';
import { getLogger } from '@frontend/logger';
import { sendOnce } from '@frontend/zweb-internal-handlers';
import { isRefusal, isZwebRequestError } from '@frontend/zweb-request';
import {
  concat,
  concatMap,
  defer,
  EMPTY,
  exhaustMap,
  filter,
  first,
  from,
  type Observable,
  of,
  switchMap,
  takeUntil,
} from 'rxjs';
import {
  csrfAuthTokenSelector,
  type StateWithAuthenticationEncrypted,
  setCsrfAuthToken,
} from './authenticationEncryptedSlice';
import {
  approveDeviceLongToken,
  authChecked,
  authRehydratedSelector,
  deviceLongTokenApproved,
  extendSession,
  extendSessionFailed,
  extendSessionSuccess,
  filterSignOutAction,
  logout,
  logoutAll,
  type StateWithAuth,
  setAuthenticated,
  setCheckDeviceApprovalStatus,
  setLoggingOut,
  signOutUnheard,
} from './authReducer';
import {
  approveDevice,
  deleteAllSessions,
  logout as endSession,
  sessionActivity,
  sessionStatus,
} from './operations';
import { sessionService } from './session';

const logger = getLogger('auth-effects');

type State = StateWithAuth & StateWithAuthenticationEncrypted;

const isRehydrated = (state: State) =>
  authRehydratedSelector(state) && state.authenticationEncrypted._persist?.rehydrated === true;

/** Rejects where the backend can't say. */
export async function readHasSessionEnded(): Promise<boolean> {
  try {
    const { data } = await sessionStatus();
    return !data.result.authenticated;
  } catch (error) {
    if (isZwebRequestError(error) && error.response?.status === 401) return true;
    throw error;
  }
}

/** Without an answer the customer stays signed in: the phone may just be offline. */
export const hasSessionEnded = (): Promise<boolean> =>
  readHasSessionEnded().catch((error) => {
    logger.warn('The session could not be checked', { error });
    return false;
  });

const signOutHere = (): Observable<ReturnType<typeof setAuthenticated>> =>
  defer(async () => {
    await sessionService.clearSession().catch((error) => {
      logger.error('The session could not be cleared', { error });
    });
    return setAuthenticated(false);
  });

/**
 * A restored token changes no state that others react to, so it is announced once more: what
 * loads the customer's data then works after a restart as it does after a sign-in.
 */
const checkSession$: Effect<State> = (action$, state$) =>
  state$.pipe(
    first(isRehydrated),
    switchMap((state) => {
      const token = csrfAuthTokenSelector(state);
      if (!token || !state.auth.authenticated) {
        // A customer whose session was lost leaves data behind that only a sign-out clears.
        const cleanUp$ = token || state.auth.authenticated ? signOutHere() : EMPTY;
        return concat(of(authChecked({ hasSession: false })), cleanUp$);
      }
      return concat(
        of(authChecked({ hasSession: true }), setCsrfAuthToken(token)),
        defer(hasSessionEnded).pipe(switchMap((ended) => (ended ? signOutHere() : EMPTY))),
      );
    }),
    takeUntil(filterSignOutAction(action$)),
  );

/** The customer's data stays on the screen for as long as the backend is waited for. */
const SIGN_OUT_TIMEOUT_MS = 5000;

const isAskedTooOften = (error: unknown) =>
  isZwebRequestError(error) && error.response?.status === 429;

/** Whether the backend has heard it. A session that it refuses to end has ended already. */
const tryToEndSession = (): Promise<boolean> =>
  endSession({ options: { timeoutMs: SIGN_OUT_TIMEOUT_MS } }).then(
    () => true,
    (error) => {
      logger.warn('Sign-out not sent', { error });
      return isRefusal(error) && !isAskedTooOften(error);
    },
  );

/** The customer leaves this device whether or not the backend can be told. */
const logout$: Effect = (action$) =>
  action$.pipe(
    filter(logout.match),
    exhaustMap(() =>
      concat(
        of(setLoggingOut(true)),
        defer(tryToEndSession).pipe(
          concatMap((wasHeard) => concat(signOutHere(), wasHeard ? EMPTY : of(signOutUnheard()))),
        ),
        of(setLoggingOut(false)),
      ),
    ),
  );

const logoutAll$: Effect = (action$) =>
  action$.pipe(
    filter(logoutAll.match),
    exhaustMap(() =>
      concat(
        of(setLoggingOut(true)),
        defer(async () => {
          try {
            const endAll = () => deleteAllSessions({ query: { include_current: true } });
            await sendOnce(endAll, readHasSessionEnded);
            return true;
          } catch (error) {
            // Saying "signed out" here would leave the other devices signed in unnoticed.
            logger.error('The other sessions could not be ended', { error });
            return false;
          }
        }).pipe(switchMap((ended) => (ended ? signOutHere() : EMPTY))),
        of(setLoggingOut(false)),
      ),
    ),
  );

const extendSession$: Effect = (action$) =>
  action$.pipe(
    filter(extendSession.match),
    exhaustMap(() =>
      from(
        sessionActivity().then(
          ({ data }) => extendSessionSuccess(data.result),
          (error) => {
            logger.warn('The session could not be extended', { error });
            return extendSessionFailed();
          },
        ),
      ).pipe(takeUntil(filterSignOutAction(action$))),
    ),
  );

const approveDevice$: Effect = (action$) =>
  action$.pipe(
    filter(approveDeviceLongToken.match),
    switchMap(({ payload }) =>
      concat(
        of(setCheckDeviceApprovalStatus('pending')),
        from(
          approveDevice({ payload }).then(
            () => [setCheckDeviceApprovalStatus('approved'), deviceLongTokenApproved()],
            (error) => {
              logger.warn('The device could not be approved', { error });
              return [setCheckDeviceApprovalStatus('failed')];
            },
          ),
        ).pipe(concatMap((actions) => actions)),
      ),
    ),
  );

export const authEffects = [checkSession$, logout$, logoutAll$, extendSession$, approveDevice$];
