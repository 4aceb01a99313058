import { backendNow } from '@frontend/zweb-request';
import { useEffect, useState } from 'react';
import { onAppStateChange } from './appInFront';

/** A timer of more than some 24 days would fire at once. */
const LONGEST_WAIT_MS = 86_400_000;

/**
 * Renders once more when the time comes. Without a time, it never does. A time that the device has dated itself
 * takes `Date.now` for its clock.
 */
export function useHasPassed(timeMs: number | undefined, clock = backendNow): boolean {
  const [now, setNow] = useState(clock);
  const isAhead = timeMs !== undefined && timeMs > now;
  useEffect(() => {
    if (!isAhead) return;
    const look = () => setNow(Math.max(clock(), now + 1));
    const timer = setTimeout(look, Math.min(timeMs - clock(), LONGEST_WAIT_MS));
    // A phone's timers stand still while it sleeps.
    const stopWatchingApp = onAppStateChange(look);
    return () => {
      clearTimeout(timer);
      stopWatchingApp();
    };
  }, [isAhead, timeMs, now, clock]);
  return timeMs !== undefined && timeMs <= now;
}
