import { appStateSelector, type Effect, type StateWithAppShared } from '@frontend/app-core';
import {
  extendSession,
  isAuthenticatedSelector,
  logout,
  type StateWithAuth,
  type StateWithAuthenticationEncrypted,
  sessionStatus,
} from '@frontend/monorepo-auth-native-legacy';
import {
  distinctUntilChanged,
  EMPTY,
  exhaustMap,
  filter,
  map,
  mergeMap,
  switchMap,
  timer,
} from 'rxjs';
import { failedRequests$ } from '../../queryClient';
import { loadAccountData } from '../reducers/appLoading';
import { sessionEnded } from '../reducers/preferences';

type State = StateWithAppShared & StateWithAuth & StateWithAuthenticationEncrypted;

const EXTENSION_INTERVAL_MS = 300_000;

/**
 * A session ends by itself unless the backend hears of the customer. On the return to the app it
 * may have ended already, which the load of the account data brings to light.
 */
const keepSessionAlive$: Effect<State> = (_action$, state$) =>
  state$.pipe(
    map((state) => isAuthenticatedSelector(state) && appStateSelector(state) !== 'background'),
    distinctUntilChanged(),
    switchMap((isPresent) => (isPresent ? timer(0, EXTENSION_INTERVAL_MS) : EMPTY)),
    mergeMap((tick) => (tick === 0 ? [extendSession(), loadAccountData()] : [extendSession()])),
  );

async function isSessionOver(): Promise<boolean> {
  try {
    const { data } = await sessionStatus();
    return !data.result.authenticated;
  } catch {
    return false;
  }
}

/** One refusal proves little: it may answer a request of the customer before. */
const leaveEndedSession$: Effect<State> = (_action$, state$) =>
  failedRequests$.pipe(
    filter(({ response }) => response?.status === 401 && isAuthenticatedSelector(state$.value)),
    exhaustMap(isSessionOver),
    filter((isOver) => isOver && isAuthenticatedSelector(state$.value)),
    mergeMap(() => [sessionEnded(), logout()]),
  );

export const sessionEffects = [keepSessionAlive$, leaveEndedSession$];
