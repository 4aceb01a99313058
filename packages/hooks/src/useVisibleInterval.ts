import { useLatestCallback } from './useLatestCallback';
import { useVisibleEffect } from './useVisibleEffect';

/** Calls back at this interval while the screen is shown; `null` pauses it. */
export function useVisibleInterval(callback: () => void, intervalMs: number | null): void {
  const tick = useLatestCallback(callback);
  useVisibleEffect(() => {
    if (intervalMs === null) return;
    const timer = setInterval(() => tick(), intervalMs);
    return () => clearInterval(timer);
  }, [intervalMs]);
}
