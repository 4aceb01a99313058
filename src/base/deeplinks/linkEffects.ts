import type { Effect } from '@frontend/app-core';
import { getLogger } from '@frontend/logger';
import {
  concat,
  concatMap,
  ignoreElements,
  map,
  type Observable,
  switchMap,
  takeWhile,
} from 'rxjs';
import { getAttributionTarget } from './attribution';
import { linkActions$ } from './destinations';
import { incomingLinks$ } from './incomingLinks';
import { type LinkState, momentsAfterLostSession, momentsToOpenLink } from './linkState';
import { openDeepLink } from './openDeepLink';

const logger = getLogger('deep-links');

const tryToOpen = (link: string, state: LinkState) =>
  openDeepLink(link, state).catch((error) => {
    logger.warn('A link could not be opened', { error });
    return false;
  });

/** A newer link takes the place of one that still waits. */
const openIncomingLink$: Effect<LinkState> = (_action$, state$) =>
  incomingLinks$.pipe(
    map((link) => getAttributionTarget(link) ?? link),
    switchMap((link) => {
      const openAtOneOf = (moments$: Observable<LinkState>) =>
        moments$.pipe(
          concatMap((state) => tryToOpen(link, state)),
          takeWhile((isOpened) => !isOpened),
        );
      return concat(
        openAtOneOf(momentsToOpenLink(state$)),
        openAtOneOf(momentsAfterLostSession(state$)),
      );
    }),
    ignoreElements(),
  );

export const linkEffects: Effect[] = [openIncomingLink$, () => linkActions$];
