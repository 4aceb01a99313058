/*
 * Gets the device's push token, tells the backend whose device it is, and takes that back once the
 * customer has left. A token travels as a registerDeviceToken action from obtainDeviceToken$ to
 * registerDeviceToken$, which notes the owner and then sends it. The owner in the store drives the
 * rest: 'customer' turns into 'formerCustomer' when the session is gone, and into 'nobody' when
 * the release has succeeded. Registrations and releases share one queue and the last token sent,
 * both held in module variables.
 */
import { connectionStatusChanged, type Effect } from '@frontend/app-core';
import {
  isAuthenticatedSelector,
  type StateWithAuth,
  type StateWithAuthenticationEncrypted,
  signedOutSelector,
} from '@frontend/monorepo-auth-native-legacy';
import { registerPushToken, releasePushToken } from '@frontend/zweb-internal-handlers';
import type { UnknownAction } from '@reduxjs/toolkit';
import {
  catchError,
  concat,
  defer,
  distinctUntilChanged,
  EMPTY,
  filter,
  first,
  ignoreElements,
  map,
  merge,
  type Observable,
  of,
  race,
  retry,
  switchMap,
  timer,
} from 'rxjs';
import { logger } from './logger';
import {
  deviceTokenOwnerSelector,
  notificationPermissionsGranted,
  notificationsRehydratedSelector,
  notificationsStatusSelector,
  registerDeviceToken,
  type StateWithNotifications,
  setDeviceTokenOwner,
  setNotificationsPermission,
} from './notificationsSlice';
import { VorlanNotificationsModule } from './VorlanNotificationsModule';

type State = StateWithAuth & StateWithAuthenticationEncrypted & StateWithNotifications;

/**
 * The wait doubles with each failure in a row: 2 s, 4 s, 8 s, up to 256 s after the eighth. The
 * ninth would give 512 s and is cut to 300 s.
 */
const FIRST_WAIT_MS = 2000;
const LONGEST_WAIT_MS = 300_000;

/**
 * Kept in memory alone, so after a restart release() has to ask the device instead.
 */
let lastSentToken: string | undefined;
let lastRequest: Promise<unknown> = Promise.resolve();

/** Requests wait for each other: a registration that overtook its release would undo it. */
function sendUntilHeard(request: () => Promise<unknown>, action$: Observable<UnknownAction>) {
  const reconnects$ = action$.pipe(
    filter(connectionStatusChanged.match),
    filter(({ payload }) => payload.status === 'CONNECTED'),
  );
  // Deferred so that each retry queues a new request; without it, a retry would get the same
  // rejected promise again.
  return defer(() => {
    // Passed for both outcomes, so a failed request does not block those behind it. Unsubscribing
    // ends the retries, but a request already in the queue still runs.
    lastRequest = lastRequest.then(request, request);
    return lastRequest;
  }).pipe(
    retry({
      delay: (error, failures) => {
        logger.warn('The backend was not told whose device this is', { error });
        const waitMs = Math.min(FIRST_WAIT_MS * 2 ** (failures - 1), LONGEST_WAIT_MS);
        // Whichever comes first: a restored connection cuts even a five-minute wait short.
        return race(timer(waitMs), reconnects$);
      },
    }),
    ignoreElements(),
  );
}

/** Runs `work$` afresh each time that the condition turns true, and stops it when it ends. */
const whileTrue = (
  state$: Observable<State>,
  condition: (state: State) => boolean,
  work$: Observable<UnknownAction>,
) =>
  state$.pipe(
    map((state) => condition(state)),
    distinctUntilChanged(),
    switchMap((isTrue) => (isTrue ? work$ : EMPTY)),
  );

/**
 * The error is caught inside this inner stream, so a failed reading ends alone and the next
 * trigger can still read. An undefined token, as in a browser, is dropped without a warning.
 */
const readDeviceToken = (source: string) =>
  defer(VorlanNotificationsModule.refreshDeviceToken).pipe(
    filter(Boolean),
    map((token) => registerDeviceToken(token, source)),
    catchError((error) => {
      logger.warn('The device gave no push token', { error });
      return EMPTY;
    }),
  );

/** Each look at the permission asks again, which makes up for a device that gave no token. */
const obtainDeviceToken$: Effect<State> = (action$, state$) =>
  whileTrue(
    state$,
    (state) => isAuthenticatedSelector(state) && notificationsStatusSelector(state) === 'ALLOWED',
    merge(
      of('signIn'),
      action$.pipe(
        filter(setNotificationsPermission.match),
        map(() => 'permissionCheck'),
      ),
      action$.pipe(
        filter(notificationPermissionsGranted.match),
        map(() => 'permissionGranted'),
      ),
    ).pipe(switchMap(readDeviceToken)),
  );

/**
 * Until the stored state is loaded, the owner reads 'nobody' even if a release is still owed, so
 * both conditions are needed before a new customer may claim the token.
 */
const isTokenFree = (state: State) =>
  notificationsRehydratedSelector(state) && deviceTokenOwnerSelector(state) !== 'formerCustomer';

/**
 * The comparison of tokens starts afresh with each sign-in, so the next customer registers even an
 * unchanged token, while repeated permission checks within one session send nothing new. A
 * different token replaces the running work, retries included. Because of concat, nothing is sent
 * before the owner has been noted.
 */
const registerDeviceToken$: Effect<State> = (action$, state$) =>
  whileTrue(
    state$,
    isAuthenticatedSelector,
    action$.pipe(
      filter(registerDeviceToken.match),
      map(({ payload }) => payload),
      distinctUntilChanged((before, now) => before.token === now.token),
      switchMap((payload) =>
        concat(
          // Noted before it is sent: the backend may take the token and its answer be lost.
          state$.pipe(
            first(isTokenFree),
            map(() => setDeviceTokenOwner('customer')),
          ),
          sendUntilHeard(() => {
            // Set when the request's turn comes, not when it is queued, so a release that runs
            // earlier still sees the token before it.
            lastSentToken = payload.token;
            return registerPushToken({ payload });
          }, action$),
        ),
      ),
    ),
  );

/** Goes by the state, not by the sign-out: a session is also lost between two launches. */
const noticeOwnerLeft$: Effect<State> = (_action$, state$) =>
  whileTrue(
    state$,
    (state) => signedOutSelector(state) && deviceTokenOwnerSelector(state) === 'customer',
    of(setDeviceTokenOwner('formerCustomer')),
  );

/**
 * Resolves without a request if the device has no token either, which counts as released. A
 * failure to read the token rejects and is retried like a failed request.
 */
async function release(): Promise<void> {
  const token = lastSentToken ?? (await VorlanNotificationsModule.refreshDeviceToken());
  if (token) await releasePushToken({ payload: { token } });
}

/**
 * sendUntilHeard completes only after a success, so 'nobody' is never set while the backend is
 * still unaware. That change also lets a waiting registration go on. As the owner is persisted, a
 * release cut off by closing the app starts again at the next launch.
 */
const releaseDeviceToken$: Effect<State> = (action$, state$) =>
  whileTrue(
    state$,
    (state) => deviceTokenOwnerSelector(state) === 'formerCustomer',
    concat(sendUntilHeard(release, action$), of(setDeviceTokenOwner('nobody'))),
  );

export const deviceTokenEffects = [
  obtainDeviceToken$,
  registerDeviceToken$,
  noticeOwnerLeft$,
  releaseDeviceToken$,
];
