import { useEffect, useState } from 'react';

/** A timer of more than some 24 days would fire at once. */
const LONGEST_WAIT_MS = 86_400_000;

/** Renders once more when the time comes. Without a time, it never does. */
export function useHasPassed(timeMs: number | undefined): boolean {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    if (timeMs === undefined || timeMs <= now) return;
    const wait = Math.min(timeMs - Date.now(), LONGEST_WAIT_MS);
    const timer = setTimeout(() => setNow(Math.max(Date.now(), now + 1)), wait);
    return () => clearTimeout(timer);
  }, [timeMs, now]);
  return timeMs !== undefined && timeMs <= now;
}
