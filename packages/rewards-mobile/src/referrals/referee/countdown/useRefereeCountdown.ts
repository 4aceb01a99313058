/*
 * Measures the time left against the clock at each tick instead of subtracting, so late or missed
 * ticks add no error.
 */
import { useVisibleEffect } from '@frontend/hooks';
import { useRef, useState } from 'react';
import { getSecondsLeft } from './timeLeft';

/** The seconds that are left, kept current while the screen is shown. The end is reported once. */
export function useRefereeCountdown(expiryDate: Date | string, onExpired: () => void): number {
  const [secondsLeft, setSecondsLeft] = useState(() => getSecondsLeft(expiryDate));
  // A ref survives reruns of the effect, so showing the screen again doesn't report the end twice.
  const isReported = useRef(false);

  useVisibleEffect(() => {
    let timer: ReturnType<typeof setInterval> | undefined;
    const tick = () => {
      const left = getSecondsLeft(expiryDate);
      if (left === 0) {
        clearInterval(timer);
        if (!isReported.current) {
          isReported.current = true;
          onExpired();
        }
      }
      setSecondsLeft(left);
      return left;
    };
    // The first tick runs at once, and an interval starts only if time is left.
    if (tick() > 0) timer = setInterval(tick, 1000);
    return () => clearInterval(timer);
  }, [expiryDate, onExpired]);

  return secondsLeft;
}
