import { isAppReadySelector, type StateWithAppShared } from '@frontend/app-core';
import { type StateWithAuth, signedOutSelector } from '@frontend/monorepo-auth-native-legacy';
import {
  accountLoadsSelector,
  type StateWithUserAccount,
} from '@frontend/monorepo-user-account-legacy';
import type { StateWithAccountCreation } from '@frontend/onboarding-accounts-mobile';
import {
  filter,
  first,
  merge,
  type Observable,
  skipWhile,
  switchMap,
  take,
  takeUntil,
  timer,
} from 'rxjs';
import {
  hasLostSession,
  isSigningInSelector,
  type StateWithAppLoading,
  type StateWithAssets,
  type StateWithSecurity,
} from '../appLoading';

/** The store's state that a link is opened against. */
export type LinkState = StateWithAppShared &
  StateWithAccountCreation &
  StateWithAppLoading &
  StateWithAssets &
  StateWithAuth &
  StateWithSecurity &
  StateWithUserAccount;

/** What can't be loaded keeps no link waiting: its screen says what it lacks. */
const hasTriedToLoadAccount = (state: LinkState) => {
  const { settings, preferences, profile } = accountLoadsSelector(state);
  return Boolean(settings && preferences && profile);
};

/** A sign-in ends by going to the home tab, which would undo a link opened before that. */
export const isCustomerReadyForLinks = (state: LinkState): boolean =>
  hasTriedToLoadAccount(state) && !isSigningInSelector(state);

/** A link that needs the customer is refused once the app is ready, and opens once they are. */
export const momentsToOpenLink = (state$: Observable<LinkState>): Observable<LinkState> =>
  merge(
    state$.pipe(first<LinkState>(isAppReadySelector)),
    state$.pipe(first(isCustomerReadyForLinks)),
  );

const SESSION_IS_CHECKED_MS = 30_000;

/**
 * Whoever comes back to the app by a link may learn only from its page that their session has ended.
 * The page is gone by then, so the link opens once more after the sign-in.
 */
export const momentAfterLostSession = (state$: Observable<LinkState>): Observable<LinkState> =>
  state$.pipe(
    skipWhile(signedOutSelector),
    filter(signedOutSelector),
    take(1),
    takeUntil(timer(SESSION_IS_CHECKED_MS)),
    filter(hasLostSession.get),
    switchMap(() => state$.pipe(first(isCustomerReadyForLinks))),
  );
