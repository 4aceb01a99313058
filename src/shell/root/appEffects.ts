/*
 * Side effects that follow the store's state and actions and emit no actions of their own. They
 * drop stored copies by cache version, forget a customer's queries, reset the account state, and
 * tell the storage whose values it holds. That owner is undefined when signed out, null when
 * signed in with no identifier known yet, and else a digest.
 */
import type { Effect } from '@frontend/app-core';
import { closeAlert } from '@frontend/design-system-ui-kit-mobile';
import { getLogger } from '@frontend/logger';
import { resetAccountState, setAuthenticated } from '@frontend/monorepo-auth-native-legacy';
import { getNumberFlag } from '@frontend/monorepo-feature-flags-legacy';
import {
  accountIibanSelector,
  type StateWithUserAccount,
  userHashSelector,
} from '@frontend/monorepo-user-account-legacy';
import { forgetCardMarks } from '@frontend/notifications';
import { setStorageCustomer } from '@frontend/storage';
import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import {
  concatMap,
  distinctUntilChanged,
  filter,
  ignoreElements,
  map,
  merge,
  pairwise,
  tap,
} from 'rxjs';
import type { LinkState } from '../../base/deeplinks';
import { isSwitchingAccountSelector, type StateWithPreferences } from '../../base/preferences';
import { afterRehydration } from '../../base/store';

import { forgetCustomerQueries } from './customerQueries';
import { setCacheVersion } from './setCacheVersion';

type State = LinkState & StateWithPreferences & StateWithUserAccount;

const logger = getLogger('app-effects');

/**
 * The catch sits on the inner promise: a failed drop is logged and the stream lives on for the
 * next version. With concatMap, one drop ends before the next begins.
 */
const cacheVersion$: Effect<State> = (_action$, state$) =>
  state$.pipe(
    afterRehydration(() => getNumberFlag('cacheVersion')),
    concatMap((version) =>
      setCacheVersion(version).catch((error) =>
        logger.error('The stored copies could not be dropped', { error }),
      ),
    ),
    ignoreElements(),
  );

/**
 * A customer who changes the account keeps the queries until the change is done or given up.
 * Every sign-in clears them as well: the app may have been closed in the middle of a change.
 */
const invalidateCachedUserData$: Effect<State> = (action$, state$) => {
  const signInsAndOuts$ = action$.pipe(filter(setAuthenticated.match));
  // Compares neighbouring states, since a switch that was given up shows only in the step from
  // switching to signed out.
  const abandonedSwitches$ = state$.pipe(
    pairwise(),
    filter(([before, now]) => isSwitchingAccountSelector(before) && !now.auth.authenticated),
  );
  // The current state decides, not the one that triggered: a sign-out in the middle of a switch is
  // skipped, and the step that ends the switch while signed out passes.
  return merge(signInsAndOuts$, abandonedSwitches$).pipe(
    filter(() => !isSwitchingAccountSelector(state$.value)),
    tap(forgetCustomerQueries),
    tap(forgetCardMarks),
    tap(closeAlert),
    ignoreElements(),
  );
};

/**
 * The first value passes distinctUntilChanged too, so the reset runs once at the start and then at
 * each sign-in or sign-out.
 */
const resetAccountState$: Effect<State> = (_action$, state$) =>
  state$.pipe(
    map(({ auth }) => auth.authenticated),
    distinctUntilChanged(),
    tap(resetAccountState),
    ignoreElements(),
  );

/** By a digest, since the keys outlast the sign-out and must not tell who was here. */
const storedValuesOwner$: Effect<State> = (_action$, state$) =>
  state$.pipe(
    map((state) =>
      state.auth.authenticated
        ? (userHashSelector(state) ?? accountIibanSelector(state) ?? null)
        : undefined,
    ),
    distinctUntilChanged(),
    tap((id) => setStorageCustomer(id && bytesToHex(sha256(utf8ToBytes(id))))),
    ignoreElements(),
  );

export const appEffects = [
  cacheVersion$,
  invalidateCachedUserData$,
  resetAccountState$,
  storedValuesOwner$,
];
