import {
  getExponentialBackoff,
  waitForBackoffOrReconnect,
} from '@frontend/monorepo-websocket-legacy';
import { networkStatus$ } from './platform';

export const BACKOFF = { base: 2, startingDelay: 6000, maxDelay: 60_000 };

/** Ends once the back-off is over or the network is back. */
export const waitForRetry = (retryCount: number) =>
  waitForBackoffOrReconnect(getExponentialBackoff({ ...BACKOFF, retryCount }), networkStatus$);
