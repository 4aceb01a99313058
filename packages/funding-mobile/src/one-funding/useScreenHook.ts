import {
  asyncScreenHookMap,
  isAsyncScreenHookDef,
  resolveScreenHook,
  type ScreenHookMap,
} from '@frontend/funding-sdk';
import { getLogger } from '@frontend/logger';
import { useLayoutEffect, useReducer, useState } from 'react';

const logger = getLogger('AsyncScreenHookMap');

/** Null until the map is there. A change of `attempt` asks again after a failure. */
export function useAsyncScreenHookMap(attempt = 0): ScreenHookMap | null {
  const [map, setMap] = useState(asyncScreenHookMap.resolvedMap ?? null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: `attempt` only starts it anew
  useLayoutEffect(() => {
    if (map) return logger.debug('Screen hook map already resolved, skipping resolution');
    let isCancelled = false;
    logger.info('Resolving screen hook map');
    asyncScreenHookMap.resolve().then(
      (resolved) => {
        if (isCancelled)
          return logger.info('Screen hook map resolved, but cancelled, skipping update');
        logger.info('Screen hook map resolved, updating state');
        setMap(resolved);
      },
      () => {},
    );
    return () => {
      isCancelled = true;
    };
  }, [map, attempt]);
  return map;
}

async function loadScreenHook(screenName: string) {
  const entry = (asyncScreenHookMap.resolvedMap ?? (await asyncScreenHookMap.resolve()))[
    screenName
  ];
  return isAsyncScreenHookDef(entry) ? resolveScreenHook(entry) : entry;
}

/** A screen whose code is here already is given in the first render. */
export function useScreenHook(screenName: string) {
  'use no memo';
  const [attempt, retry] = useReducer((count: number) => count + 1, 0);
  const [, setHasLoaded] = useState(false);
  const [failedAttempt, setFailedAttempt] = useState<number>();
  const entry = useAsyncScreenHookMap(attempt)?.[screenName];
  const hook = isAsyncScreenHookDef(entry) ? entry._resolvedHook : entry;
  useLayoutEffect(() => {
    if (hook) return;
    loadScreenHook(screenName).then(
      () => setHasLoaded(true),
      (error) => {
        logger.warn('A funding screen could not be loaded', { error, extra: { screenName } });
        setFailedAttempt(attempt);
      },
    );
  }, [attempt, hook, screenName]);
  // A failure's message stays while it is asked again.
  const hasFailed = failedAttempt !== undefined;
  return { hook, hasFailed, isRetrying: failedAttempt !== attempt, retry };
}
