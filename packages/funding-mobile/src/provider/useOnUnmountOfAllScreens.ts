/*
 * Runs a cleanup once the flow's screens are gone. The flag is shared by the hook's callers: after
 * a mounted watcher has fired, later effects don't subscribe until that watcher is torn down.
 */
import { runOnUnmountOfAllScreens, useOneFundingInternal } from '@frontend/funding-sdk';
import { useLatestCallback } from '@frontend/hooks';
import { getLogger } from '@frontend/logger';
import { useEffect } from 'react';

const logger = getLogger('useOnUnmountOfAllScreens');

let hasCleanedUp = false;

export function useOnUnmountOfAllScreens(cleanup: () => void): void {
  const { routingDriver } = useOneFundingInternal();
  const runCleanup = useLatestCallback(cleanup);
  useEffect(() => watch(routingDriver, runCleanup), [routingDriver, runCleanup]);
}

function watch(driver: Parameters<typeof runOnUnmountOfAllScreens>[1], cleanup: () => void) {
  if (hasCleanedUp) return undefined;
  let isWatching = true;
  const stop = runOnUnmountOfAllScreens(() => {
    // False when the call comes between the teardown and the queued `stop`, so that the next flow
    // can subscribe again.
    hasCleanedUp = isWatching;
    logger.debug('All screens unmounted, executing singleton cleanup');
    cleanup();
  }, driver);
  return () => {
    isWatching = false;
    hasCleanedUp = false;
    // A host goes in the same turn as its screens, but before them, and must still hear of it.
    queueMicrotask(stop);
  };
}
