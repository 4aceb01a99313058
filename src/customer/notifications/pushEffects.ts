import {
  type Effect,
  isAppReadySelector,
  loadOnceOnline,
  type StateWithAppShared,
} from '@frontend/app-core';
import { AppSchemes } from '@frontend/linking';
import { getInitialNotificationURL, notificationLinks$ } from '@frontend/notifications';
import { filter, first, ignoreElements, map, merge, tap } from 'rxjs';

const { urlScheme } = AppSchemes['vorlan-consumer'];

/** The app's own links open with all its other deep links, which can wait for a sign-in. */
const isOwnLink = (link: string) => link.startsWith(urlScheme);

/** A page, or another app of the maker's, opens as from the inbox. */
const openPushedPage$: Effect<StateWithAppShared> = (_action$, state$) =>
  merge(
    state$.pipe(first(isAppReadySelector), map(getInitialNotificationURL)),
    notificationLinks$,
  ).pipe(
    filter((link) => link !== undefined && !isOwnLink(link)),
    tap(async (link) => {
      const { handleDeeplink } = await loadOnceOnline(() => import('./handleDeeplink'));
      handleDeeplink(link);
    }),
    ignoreElements(),
  );

export const pushEffects = [openPushedPage$];
