import { getRecoveryDelay } from '@frontend/app-core';
import { waitForBackoffOrReconnect } from '@frontend/monorepo-websocket-legacy';
import { networkStatus$ } from './platform';

/** Ends once the back-off is over or the network is back. */
export const waitForRetry = (retryCount: number) =>
  waitForBackoffOrReconnect(getRecoveryDelay(retryCount), networkStatus$);
