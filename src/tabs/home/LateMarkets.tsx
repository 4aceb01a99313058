import { appConnectionStatusSelector } from '@frontend/app-core';
import { useVisibleEffect } from '@frontend/hooks';
import { getLogger } from '@frontend/logger';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { waitForIdle } from '../../base/platform';

const logger = getLogger('LateMarkets');

/** The first paint and its fonts go first. */
const DELAY_MS = 500;

const loadMarkets = () => waitForIdle().then(() => import('./explore/VisitorMarkets'));

/** A visitor's markets are no part of the start: they are fetched once the screen stands. */
export function LateMarkets() {
  const [loaded, setLoaded] = useState<Awaited<ReturnType<typeof loadMarkets>>>();
  const isReachable = useSelector(appConnectionStatusSelector) !== 'DISCONNECTED';
  useVisibleEffect(() => {
    if (!isReachable) return;
    const timer = setTimeout(() => {
      loadMarkets().then(setLoaded, (error: unknown) =>
        logger.warn('The markets could not be fetched', { error }),
      );
    }, DELAY_MS);
    return () => clearTimeout(timer);
  }, [isReachable]);
  // While the backend is unreachable the screen says so, and needs no second message.
  return loaded && isReachable ? <loaded.VisitorMarkets /> : null;
}
