/*
 * Connects the sockets and disconnects them as the app leaves the foreground or the network drops,
 * restarts the private one on sign-out, and marks tickers outdated in the background. The effects
 * only act and dispatch nothing, which is what `ignoreElements` is for.
 */
import { appStateSelector, type Effect, type StateWithAppShared } from '@frontend/app-core';
import { filterSignOutAction } from '@frontend/monorepo-auth-native-legacy';
import { distinctUntilChanged, filter, ignoreElements, map, merge, tap } from 'rxjs';
import { connectToWebSockets, disconnectFromWebSockets, privateSocket } from '../sockets/services';
import { markTickersOutdated } from '../tickers/tickersStore';
import { selectConnectionStatus } from '../tokenKeeper';

/** Each report of the platform acts by itself, whatever the other one last said. */
export const webSocketConnectionManagement$: Effect<StateWithAppShared> = (_action$, state$) =>
  merge(
    state$.pipe(
      map(appStateSelector),
      distinctUntilChanged(),
      map((appState) => appState !== 'background'),
    ),
    selectConnectionStatus(state$).pipe(map((status) => status === 'CONNECTED')),
  ).pipe(
    tap((isOn) => (isOn ? connectToWebSockets() : disconnectFromWebSockets())),
    ignoreElements(),
  );

/** What the backend knows of the connection belongs to the customer who leaves. */
export const leavePrivateSocketOnSignOut$: Effect = (action$) =>
  filterSignOutAction(action$).pipe(
    tap(() => {
      if (privateSocket.isAvailable()) privateSocket.service.restart();
    }),
    ignoreElements(),
  );

/**
 * `distinctUntilChanged` has to stand before the filter. The other way round it would see
 * 'background' again and again, and let only the first move there through.
 */
export const outdateTickersInBackground$: Effect<StateWithAppShared> = (_action$, state$) =>
  state$.pipe(
    map(appStateSelector),
    distinctUntilChanged(),
    filter((appState) => appState === 'background'),
    tap(markTickersOutdated),
    ignoreElements(),
  );
