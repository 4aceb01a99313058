import { isAppReadySelector, type StateWithAppShared } from '@frontend/app-core';
import { countDialogs } from '@frontend/design-system-ui-kit-mobile';
import { type StateWithAuth, signedOutSelector } from '@frontend/monorepo-auth-native-legacy';
import { flagsSynchronized } from '@frontend/monorepo-feature-flags-legacy';
import {
  accountLoadsSelector,
  type StateWithUserAccount,
} from '@frontend/monorepo-user-account-legacy';
import type { StateWithAccountCreation } from '@frontend/onboarding-accounts-mobile';
import {
  concat,
  defer,
  delay,
  filter,
  first,
  map,
  merge,
  type Observable,
  of,
  skipWhile,
  switchMap,
  take,
  takeUntil,
  tap,
  timer,
} from 'rxjs';
import {
  hasLostSession,
  isSigningInSelector,
  type StateWithAppLoading,
  type StateWithAssets,
  type StateWithSecurity,
} from '../appLoading';
import { navigationRef } from '../navigation';
import { getRoutes } from '../registry';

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
  isAppReadySelector(state) && hasTriedToLoadAccount(state) && !isSigningInSelector(state);

const getOpenRoutes = () => navigationRef.current?.getRootState()?.routes ?? [];

/** Those above the tabs, as they are registered. */
const findOpenScreens = () =>
  getRoutes('root').filter(({ name }) => getOpenRoutes().some((route) => route.name === name));

/** The last steps of a sign-up come when the customer is there already. */
const isJoining = () => findOpenScreens().some(({ access }) => access === 'visitor');

/** Whether they still are where a start and a sign-in lead. A sheet may have opened there by itself. */
const hasBegunNothing = () =>
  findOpenScreens().every(({ kind }) => kind === 'sheet') &&
  !getOpenRoutes()[0]?.state?.index &&
  countDialogs() === 0;

/**
 * Once the customer is there, and once more when their flags are, which some routes come with. Nobody
 * who has begun something else by then is taken away from it.
 */
const customerMoments = (state$: Observable<LinkState>): Observable<LinkState> =>
  state$.pipe(
    first((state) => isCustomerReadyForLinks(state) && !isJoining()),
    // The flags are asked for, and routes drawn, in the turn in which the store tells of the customer.
    delay(0),
    switchMap((state) =>
      concat(
        of(state),
        defer(flagsSynchronized).pipe(
          delay(0),
          map(() => state),
        ),
      ),
    ),
    filter(hasBegunNothing),
  );

/** A link is tried at once, and where that is too early again. */
export const momentsToOpenLink = (state$: Observable<LinkState>): Observable<LinkState> =>
  merge(state$.pipe(first<LinkState>(isAppReadySelector)), customerMoments(state$));

const SESSION_IS_CHECKED_MS = 30_000;

/**
 * Whoever comes back to the app by a link may learn only from its page that their session has ended.
 * The page is gone by then, so the link opens once more after the sign-in.
 */
export const momentsAfterLostSession = (
  state$: Observable<LinkState>,
  onLoss = () => {},
): Observable<LinkState> =>
  state$.pipe(
    first(isAppReadySelector),
    switchMap(() => state$.pipe(takeUntil(timer(SESSION_IS_CHECKED_MS)))),
    skipWhile(signedOutSelector),
    filter(signedOutSelector),
    take(1),
    filter(hasLostSession.get),
    tap(onLoss),
    switchMap(() => customerMoments(state$)),
  );
