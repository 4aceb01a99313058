/*
 * Decides when futures run. The effect waits for the stored user account, joins the sign-in state
 * with the feature flags, and loads and starts runFutures on demand. It dispatches nothing: a
 * change of either input tears the running futures down and, where they are still offered, starts
 * them again.
 */
import { type Effect, loadOnceOnline } from '@frontend/app-core';
import { getLogger } from '@frontend/logger';
import {
  isAuthenticatedSelector,
  type StateWithAuth,
  type StateWithAuthenticationEncrypted,
} from '@frontend/monorepo-auth-native-legacy';
import { flags$, getBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import {
  type StateWithUserAccount,
  userAccountRehydratedSelector,
} from '@frontend/monorepo-user-account-legacy';
import {
  catchError,
  combineLatest,
  defer,
  distinctUntilChanged,
  EMPTY,
  ignoreElements,
  map,
  Observable,
  skipWhile,
  switchMap,
} from 'rxjs';
import { LOG_PREFIX } from './auth/constants';
import { getCachedFuturesTradingEnabled } from './flagCache';

type State = StateWithAuth & StateWithAuthenticationEncrypted & StateWithUserAccount;

const logger = getLogger(LOG_PREFIX);

/**
 * Either source is enough, so the offer ends only when the cached flag and the live one both say
 * no.
 */
const isOffered = () =>
  getCachedFuturesTradingEnabled() || getBooleanFlag('valmereFuturesTradingEnabled');

/**
 * The first emission comes on subscription, because combineLatest stays silent until each source
 * has given a value.
 */
const flagChanges$ = new Observable<void>((changes) => {
  changes.next();
  return flags$.onChange(() => changes.next());
});

/**
 * What runFutures returns becomes the teardown that switchMap calls on a change. Errors are caught
 * in here, so a failed start ends this run alone and the next change can start another.
 */
const futures$ = defer(() => loadOnceOnline(() => import('./runFutures'))).pipe(
  switchMap(({ runFutures }) => new Observable<never>(() => runFutures())),
  catchError((error) => {
    logger.error('Futures could not be started', { error });
    return EMPTY;
  }),
);

/** Starts futures anew for each customer, and for visitors, where they are offered at all. */
const runWhereOffered$: Effect<State> = (_action$, state$) =>
  combineLatest([
    state$.pipe(
      skipWhile((state) => !userAccountRehydratedSelector(state)),
      map(isAuthenticatedSelector),
      distinctUntilChanged(),
    ),
    flagChanges$,
  ]).pipe(
    map(([isAuthenticated]) => ({ isAuthenticated, isOffered: isOffered() })),
    distinctUntilChanged(
      (before, now) =>
        before.isAuthenticated === now.isAuthenticated && before.isOffered === now.isOffered,
    ),
    switchMap((now) => (now.isOffered ? futures$ : EMPTY)),
    ignoreElements(),
  );

export const futuresEffects = [runWhereOffered$];
