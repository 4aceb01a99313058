import type { Effect } from '@frontend/app-core';
import { getLogger } from '@frontend/logger';
import { isMoneyMoving } from '@frontend/money-action';
import { authenticatedSelector, filterSignOutAction } from '@frontend/monorepo-auth-native-legacy';
import {
  concatMap,
  delay,
  filter,
  ignoreElements,
  map,
  merge,
  startWith,
  switchMap,
  take,
  takeUntil,
  timer,
} from 'rxjs';
import { hasLostSession } from '../appLoading';
import { navigationChanges$, navigationRef } from '../navigation';
import { linkActions$ } from './destinations';
import { incomingLinks$ } from './incomingLinks';
import { findPlace, isFreeForLink } from './isFreeForLink';
import type { LinkState } from './linkState';
import { openDeepLink } from './openDeepLink';
import { openInitialURL } from './openInitialURL';

const logger = getLogger('deep-links');

const SESSION_IS_CHECKED_MS = 30_000;

/**
 * One link waits, at first that of the launch: until it opens, a newer one comes, or the customer has
 * begun something else.
 */
const openLink$: Effect<LinkState> = (action$, state$) => {
  /** The page of a link may be the first to learn that the session has ended, and is gone with it. */
  const signInAfterLoss$ = filterSignOutAction(action$).pipe(
    takeUntil(timer(SESSION_IS_CHECKED_MS)),
    take(1),
    // The mark is set by an effect that hears of it later.
    delay(0),
    filter(hasLostSession.get),
    switchMap(() => state$),
    filter(authenticatedSelector),
    take(1),
  );
  return incomingLinks$.pipe(
    map((link) => (state: LinkState) => openDeepLink(link, state)),
    startWith(openInitialURL),
    switchMap((open) => {
      let foundAt: string | undefined;
      async function tryToOpen(): Promise<boolean | undefined> {
        // Nobody leaves an order before it has told how it ends.
        if (isMoneyMoving()) return false;
        const root = navigationRef.current?.getRootState();
        foundAt ??= findPlace(root)?.key;
        try {
          return isFreeForLink(state$.value, root, foundAt) && (await open(state$.value));
        } catch (error) {
          logger.warn('A link could not be opened', { error });
          return false;
        }
      }
      const opened$ = merge(state$, navigationChanges$).pipe(
        concatMap(tryToOpen),
        filter((isOpened) => isOpened !== undefined),
        take(1),
        filter(Boolean),
      );
      return opened$.pipe(
        switchMap(() => signInAfterLoss$),
        switchMap(() => opened$),
      );
    }),
    ignoreElements(),
  );
};

export const linkEffects: Effect[] = [openLink$, () => linkActions$];
