import type { UnknownAction } from '@reduxjs/toolkit';
import { filter, type MonoTypeOperatorFunction, type Observable, race, retry, timer } from 'rxjs';
import { connectionStatusChanged } from '../appShared/appSharedSlice';

const FIRST_WAIT_MS = 2000;
const LONGEST_WAIT_MS = 300_000;

/**
 * For what the backend has to hear sooner or later: tries again after ever longer pauses, and at once
 * when the network is back.
 */
export function retryUntilHeard<Value>(
  action$: Observable<UnknownAction>,
  onFailure: (error: unknown) => void,
): MonoTypeOperatorFunction<Value> {
  const reconnects$ = action$.pipe(
    filter(connectionStatusChanged.match),
    filter(({ payload }) => payload.status === 'CONNECTED'),
  );
  return retry({
    delay: (error, failures) => {
      onFailure(error);
      const waitMs = Math.min(FIRST_WAIT_MS * 2 ** (failures - 1), LONGEST_WAIT_MS);
      return race(timer(waitMs), reconnects$);
    },
  });
}
