import type { Effect } from '@frontend/app-core';
import { getLogger } from '@frontend/logger';
import { concat, concatMap, ignoreElements, map, switchMap, takeWhile } from 'rxjs';
import { getAttributionTarget } from './attribution';
import { linkActions$ } from './destinations';
import { incomingLinks$ } from './incomingLinks';
import { type LinkState, momentAfterLostSession, momentsToOpenLink } from './linkState';
import { openDeepLink } from './openDeepLink';

const logger = getLogger('deep-links');

const tryToOpen = (link: string, state: LinkState) =>
  openDeepLink(link, state).catch((error) => {
    logger.warn('A link could not be opened', { error });
    return false;
  });

/**
 * A link that arrives while the app runs is tried at once, and again when the customer has signed
 * in. A newer link takes the place of one that still waits.
 */
const openIncomingLink$: Effect<LinkState> = (_action$, state$) =>
  incomingLinks$.pipe(
    map((link) => getAttributionTarget(link) ?? link),
    switchMap((link) => {
      const open = concatMap((state: LinkState) => tryToOpen(link, state));
      return concat(
        momentsToOpenLink(state$).pipe(
          open,
          takeWhile((isOpened) => !isOpened),
        ),
        momentAfterLostSession(state$).pipe(open),
      );
    }),
    ignoreElements(),
  );

export const linkEffects: Effect[] = [openIncomingLink$, () => linkActions$];
