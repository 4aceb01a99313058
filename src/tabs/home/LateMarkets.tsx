import { appConnectionStatusSelector, deferComponent } from '@frontend/app-core';
import { useVisibleEffect } from '@frontend/hooks';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { waitForIdle } from '../../base/platform';

/** The first paint and its fonts go first. */
const DELAY_MS = 500;

const VisitorMarkets = deferComponent(
  () => waitForIdle().then(() => import('./explore/VisitorMarkets')),
  (module) => module.VisitorMarkets,
);

/** A visitor's markets are no part of the start: they are fetched once the screen stands. */
export function LateMarkets() {
  const [isDue, setIsDue] = useState(false);
  const isReachable = useSelector(appConnectionStatusSelector) !== 'DISCONNECTED';
  useVisibleEffect(() => {
    if (!isReachable) return;
    const timer = setTimeout(() => setIsDue(true), DELAY_MS);
    return () => clearTimeout(timer);
  }, [isReachable]);
  // While the backend is unreachable the screen says so, and needs no second message.
  return isDue && isReachable ? <VisitorMarkets /> : null;
}
