import { type Effect, isAppReadySelector } from '@frontend/app-core';
import { getLogger } from '@frontend/logger';
import { authenticatedSelector, signedOutSelector } from '@frontend/monorepo-auth-native-legacy';
import { flagsSynchronized } from '@frontend/monorepo-feature-flags-legacy';
import {
  concat,
  concatMap,
  defer,
  delay,
  filter,
  first,
  ignoreElements,
  map,
  merge,
  type Observable,
  of,
  skipWhile,
  startWith,
  switchMap,
  take,
  takeUntil,
  takeWhile,
  timer,
  withLatestFrom,
} from 'rxjs';
import { hasLostSession, isSigningInSelector } from '../appLoading';
import { navigationRef } from '../navigation';
import { customerActivity$ } from '../platform';
import { getRoutes } from '../registry';
import { linkActions$ } from './destinations';
import { incomingLinks$ } from './incomingLinks';
import { isCustomerReadyForLinks, type LinkState } from './linkState';
import { openDeepLink } from './openDeepLink';
import { openInitialURL } from './openInitialURL';

type State$ = Observable<LinkState>;

const logger = getLogger('deep-links');

/** The last steps of a sign-in and of a sign-up come when the customer is there already. */
function isJoining(): boolean {
  const { routes = [] } = navigationRef.current?.getRootState() ?? {};
  return getRoutes('root').some(
    ({ name, access }) => access === 'visitor' && routes.some((route) => route.name === name),
  );
}

/** Whoever has yet to sign in for the link presses a lot on the way. */
const pressesOfCustomer = (state$: State$) =>
  customerActivity$.pipe(
    withLatestFrom(state$),
    filter(
      ([, state]) =>
        isAppReadySelector(state) &&
        authenticatedSelector(state) &&
        !isSigningInSelector(state) &&
        !isJoining(),
    ),
  );

/** Once the customer is there, and once more when their flags are, which some routes come with. */
const customerMoments = (state$: State$): State$ =>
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
  );

/** A link is tried at once, and where that is too early again. */
const momentsToOpenLink = (state$: State$): State$ =>
  merge(state$.pipe(first<LinkState>(isAppReadySelector)), customerMoments(state$));

const SESSION_IS_CHECKED_MS = 30_000;

/**
 * Whoever comes back to the app by a link may learn only from its page that their session has ended.
 * The page is gone by then, so the link opens once more after the sign-in.
 */
const momentsAfterLostSession = (state$: State$): State$ =>
  state$.pipe(
    takeUntil(timer(SESSION_IS_CHECKED_MS)),
    skipWhile(signedOutSelector),
    filter(signedOutSelector),
    take(1),
    filter(hasLostSession.get),
    switchMap(() => customerMoments(state$)),
  );

/**
 * One link waits, at first that of the launch: until it opens, a newer one comes, or the customer
 * presses anything and so has begun something else.
 */
const openLink$: Effect<LinkState> = (_action$, state$) =>
  incomingLinks$.pipe(
    map((link) => (state: LinkState) => openDeepLink(link, state)),
    startWith(openInitialURL),
    switchMap((open) => {
      async function tryToOpen(state: LinkState): Promise<boolean> {
        try {
          return await open(state);
        } catch (error) {
          logger.warn('A link could not be opened', { error });
          return false;
        }
      }
      const openAtOneOf = (moments$: State$) =>
        moments$.pipe(
          concatMap(tryToOpen),
          takeWhile((isOpened) => !isOpened),
        );
      return concat(
        openAtOneOf(momentsToOpenLink(state$)),
        openAtOneOf(momentsAfterLostSession(state$)),
      ).pipe(takeUntil(pressesOfCustomer(state$)));
    }),
    ignoreElements(),
  );

export const linkEffects: Effect[] = [openLink$, () => linkActions$];
