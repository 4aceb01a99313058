/*
 * Repeats an action through a chain of timeouts, with waits of 400, 320, 256 ms and so on down to
 * 50. Unmounting ends the chain.
 */
import { useCallback, useEffect, useRef } from 'react';

const FIRST_DELAY_MS = 400;
const SHORTEST_DELAY_MS = 50;
const SPEED_UP = 0.8;

/** Runs the action when a press starts, and ever more often until it stops. */
export function useLongPress(action: () => void): [start: () => void, stop: () => void] {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // A running chain outlives renders, so it reads the newest action from here rather than the one
  // from the start of the press.
  const latest = useRef(action);
  useEffect(() => {
    latest.current = action;
  });

  const stop = useCallback(() => clearTimeout(timer.current), []);
  useEffect(() => stop, [stop]);

  function repeat(delay: number) {
    stop();
    // The next run is scheduled before the action, so an action that leads to a stop also cancels
    // it.
    timer.current = setTimeout(() => repeat(Math.max(SHORTEST_DELAY_MS, delay * SPEED_UP)), delay);
    latest.current();
  }
  return [() => repeat(FIRST_DELAY_MS), stop];
}
