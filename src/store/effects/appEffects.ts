import { type Effect, isAppReadySelector, type StateWithAppShared } from '@frontend/app-core';
import { getLogger } from '@frontend/logger';
import {
  isAuthenticatedSelector,
  type StateWithAuth,
  type StateWithAuthenticationEncrypted,
} from '@frontend/monorepo-auth-native-legacy';
import { getNumberFlag } from '@frontend/monorepo-feature-flags-legacy';
import {
  type StateWithUserAccount,
  userAccountRehydratedSelector,
} from '@frontend/monorepo-user-account-legacy';
import {
  concatMap,
  distinctUntilChanged,
  first,
  ignoreElements,
  map,
  merge,
  pairwise,
  skipWhile,
  startWith,
  tap,
} from 'rxjs';
import { openInitialURL } from '../../deeplinks';
import { hasAppDataLoadedSelector } from '../reducers/appLoading';
import { isSwitchingAccountSelector, type StateWithPreferences } from '../reducers/preferences';
import { forgetCustomerQueries } from './customerQueries';
import { setCacheVersion } from './setCacheVersion';

type State = StateWithAppShared &
  StateWithAuth &
  StateWithAuthenticationEncrypted &
  StateWithUserAccount &
  StateWithPreferences;

const logger = getLogger('app-effects');

const isNotRehydrated = (state: State) => !userAccountRehydratedSelector(state);

/** A link that needs the customer's data is refused at first and opened once they are there. */
const INITIAL_LINK_MOMENTS: ((state: State) => boolean)[] = [
  isAppReadySelector,
  hasAppDataLoadedSelector,
];

const initialDeepLink$: Effect<State> = (_action$, state$) =>
  merge(...INITIAL_LINK_MOMENTS.map((isDue) => state$.pipe(first((state) => isDue(state))))).pipe(
    tap((state) => void openInitialURL({ state })),
    ignoreElements(),
  );

const cacheVersion$: Effect<State> = (_action$, state$) =>
  state$.pipe(
    skipWhile(isNotRehydrated),
    map(() => getNumberFlag('cacheVersion')),
    distinctUntilChanged(),
    concatMap((version) =>
      setCacheVersion(version).catch((error) =>
        logger.error('The stored copies could not be dropped', { error }),
      ),
    ),
    ignoreElements(),
  );

interface Presence {
  isAuthenticated: boolean;
  isSwitching: boolean;
}

const NOBODY: Presence = { isAuthenticated: false, isSwitching: false };

const isSamePresence = (a: Presence, b: Presence) =>
  a.isAuthenticated === b.isAuthenticated && a.isSwitching === b.isSwitching;

/**
 * A customer who changes the account keeps the queries until the other account is in, which ends
 * the change; they are gone before that account's screens read them.
 */
const hasCustomerLeft = ([before, now]: [Presence, Presence]): boolean =>
  !now.isAuthenticated && !now.isSwitching && (before.isAuthenticated || before.isSwitching);

const invalidateCachedUserData$: Effect<State> = (_action$, state$) =>
  state$.pipe(
    skipWhile(isNotRehydrated),
    map((state) => ({
      isAuthenticated: isAuthenticatedSelector(state),
      isSwitching: isSwitchingAccountSelector(state),
    })),
    distinctUntilChanged(isSamePresence),
    startWith(NOBODY),
    pairwise(),
    tap((presences) => {
      if (hasCustomerLeft(presences)) forgetCustomerQueries();
    }),
    ignoreElements(),
  );

export const appEffects = [initialDeepLink$, cacheVersion$, invalidateCachedUserData$];
