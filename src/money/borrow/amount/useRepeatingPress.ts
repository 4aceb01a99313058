import { useLatestCallback } from '@frontend/hooks';
import { useEffect, useRef } from 'react';

const HOLD_MS = 400;
const REPEAT_MS = 120;

/** Runs the action at once, and again and again for as long as the button is held. */
export function useRepeatingPress(action: () => void) {
  const run = useLatestCallback(action);
  const stop = useRef(() => {});

  useEffect(() => () => stop.current(), []);

  function onPressIn() {
    stop.current();
    let repeat: ReturnType<typeof setInterval> | undefined;
    const hold = setTimeout(() => {
      repeat = setInterval(run, REPEAT_MS);
    }, HOLD_MS);
    stop.current = () => {
      clearTimeout(hold);
      clearInterval(repeat);
    };
    run();
  }
  return { onPressIn, onPressOut: () => stop.current() };
}
