import {
  appConnectionStatusSelector,
  type ConnectionStatus,
  type StateWithAppShared,
} from '@frontend/app-core';
import { getAccountMark } from '@frontend/monorepo-auth-native-legacy';
import {
  concat,
  defer,
  distinctUntilChanged,
  EMPTY,
  ignoreElements,
  map,
  type Observable,
  retry,
  switchMap,
  tap,
  timeout,
  timer,
} from 'rxjs';
import { getExponentialBackoff, waitForBackoffOrReconnect } from './backoff';
import type { getMarketDataToken, getTradeWebSocketsToken } from './operations';

const ATTEMPT_MS = 20_000;
const FIRST_RETRY_MS = 3000;
const MAX_RETRY_MS = 30_000;

/** The current status first, then each change. */
export const selectConnectionStatus = (
  state$: Observable<StateWithAppShared>,
): Observable<ConnectionStatus> =>
  state$.pipe(map(appConnectionStatusSelector), distinctUntilChanged());

const tokenFetchingRetrier = (connectionStatus$: Observable<ConnectionStatus>) => ({
  delay: (_error: unknown, retryCount: number) =>
    waitForBackoffOrReconnect(
      getExponentialBackoff({
        base: 2,
        retryCount,
        startingDelay: FIRST_RETRY_MS,
        maxDelay: MAX_RETRY_MS,
      }),
      connectionStatus$,
    ),
});

/** Far shorter than any pause between two attempts. */
const SAME_MOMENT_MS = 1000;

/** Of several clients that need a token as the app starts, the first one asks, and all get its answer. */
function askOnceForAll<Answer>() {
  let latest: { at: number; account: number; answer: Promise<Answer> } | undefined;
  return (ask: () => Promise<Answer>): Promise<Answer> => {
    const [at, account] = [Date.now(), getAccountMark()];
    if (latest && latest.account === account && Math.abs(at - latest.at) < SAME_MOMENT_MS) {
      return latest.answer;
    }
    const asked = { at, account, answer: ask() };
    latest = asked;
    asked.answer.catch(() => {
      if (latest === asked) latest = undefined;
    });
    return asked.answer;
  };
}

export const askForTradeToken =
  askOnceForAll<Awaited<ReturnType<typeof getTradeWebSocketsToken>>>();
export const askForMarketDataToken =
  askOnceForAll<Awaited<ReturnType<typeof getMarketDataToken>>>();

/**
 * Fetches a token whenever one begins to be needed, for as long as it takes, and drops the fetch
 * when none is needed any more.
 */
export function fetchTokenWhileNeeded<Answer>(
  isNeeded$: Observable<boolean>,
  fetchToken: () => Promise<Answer>,
  connectionStatus$: Observable<ConnectionStatus>,
): Observable<Answer> {
  let nextFetchAt = 0;
  // A backend that refuses the very tokens that it gives out must not be asked without a pause.
  const pause = () => {
    // The device's clock may have been set back meanwhile.
    const pauseMs = Math.min(nextFetchAt - Date.now(), FIRST_RETRY_MS);
    return pauseMs > 0 ? timer(pauseMs).pipe(ignoreElements()) : EMPTY;
  };
  const attempts$ = defer(fetchToken).pipe(
    timeout(ATTEMPT_MS),
    retry(tokenFetchingRetrier(connectionStatus$)),
    tap(() => {
      nextFetchAt = Date.now() + FIRST_RETRY_MS;
    }),
  );
  return isNeeded$.pipe(
    distinctUntilChanged(),
    switchMap((isNeeded) => (isNeeded ? concat(defer(pause), attempts$) : EMPTY)),
  );
}
