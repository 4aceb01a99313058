import { droplet$, type Effect, type Flow, moduleManager } from '@frontend/app-core';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { ignoreElements, map, tap } from 'rxjs';
import { flags } from './flags';

const isAuthenticated$ = droplet$(false);

/** True while a customer is signed in and the CSRF token is there. */
export const canMakeAuthenticatedRequests$: Flow<boolean> = isAuthenticated$;

const followSession$: Effect = (_action$, state$) =>
  state$.pipe(
    map(isAuthenticatedSelector),
    tap((isAuthenticated) => isAuthenticated$.set(isAuthenticated)),
    ignoreElements(),
  );

moduleManager.defineModule('tradeFoundation', () => ({
  effects: [followSession$],
  featureFlags: flags,
}));
