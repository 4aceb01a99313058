/*
 * Keeps the newest rendered value in a ref and, after each render, lets the pending waits test it.
 */
import { useEffect, useRef } from 'react';

const PATIENCE_MS = 20_000;

/** Lets a task that runs across renders read their latest value, and wait for a certain one. */
export function useNextRender<Value>(value: Value) {
  const latest = useRef(value);
  const waiting = useRef(new Set<() => void>());
  // Without a dependency list this runs after every render. The ref is set first because the
  // checks read it.
  useEffect(() => {
    latest.current = value;
    for (const check of waiting.current) check();
  });

  const waitFor = <Found>(find: (value: Value) => Found | undefined): Promise<Found | undefined> =>
    new Promise((resolve) => {
      const end = (found?: Found) => {
        clearTimeout(timer);
        waiting.current.delete(check);
        resolve(found);
      };
      const check = () => {
        const found = find(latest.current);
        if (found !== undefined) end(found);
      };
      // After 20 seconds the wait resolves with undefined instead of rejecting, so callers must
      // handle that.
      const timer = setTimeout(end, PATIENCE_MS);
      waiting.current.add(check);
      // Must come last: a match ends the wait at once, and `end` reads `timer`.
      check();
    });
  return { latest, waitFor };
}
