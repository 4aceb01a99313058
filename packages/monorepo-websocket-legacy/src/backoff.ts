import type { ConnectionStatus } from '@frontend/app-core';
import { filter, type Observable, race, skip, take, timer } from 'rxjs';

interface Backoff {
  base: number;
  /** Counted from 1. */
  retryCount: number;
  startingDelay: number;
  maxDelay: number;
}

/** The wait in milliseconds before a retry. */
export const getExponentialBackoff = ({
  base,
  retryCount,
  startingDelay,
  maxDelay,
}: Backoff): number => Math.min(startingDelay * base ** (retryCount - 1), maxDelay);

/**
 * Ends after the delay, or as soon as the network comes back. The stream tells its current status
 * first, which is no news.
 */
export const waitForBackoffOrReconnect = (
  delayMs: number,
  connectionStatus$: Observable<ConnectionStatus>,
): Observable<unknown> =>
  race(
    timer(delayMs),
    connectionStatus$.pipe(
      skip(1),
      filter((status) => status === 'CONNECTED'),
    ),
  ).pipe(take(1));
