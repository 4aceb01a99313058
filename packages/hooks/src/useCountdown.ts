import { backendNow } from '@frontend/zweb-request';
import { useState } from 'react';
import { useVisibleEffect } from './useVisibleEffect';

export interface Countdown {
  days: number;
  hours: number;
  minutes: number;
  seconds: number;
  /** Rounded up: 0 only once the time is over, or when there is no valid end. */
  totalSeconds: number;
}

const secondsUntil = (endTimeMs: number) =>
  Math.max(0, Math.ceil((endTimeMs - backendNow()) / 1000)) || 0;

/** The time that is left, kept current while the screen is shown. */
export function useCountdown(endTimeMs: number = Number.NaN): Countdown {
  const [left, setLeft] = useState(() => ({ endTimeMs, seconds: secondsUntil(endTimeMs) }));
  // A new end must not show the former one's time, not even for a frame: that may be "expired".
  const totalSeconds = Object.is(left.endTimeMs, endTimeMs)
    ? left.seconds
    : secondsUntil(endTimeMs);

  useVisibleEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const tick = () => {
      const seconds = secondsUntil(endTimeMs);
      setLeft({ endTimeMs, seconds });
      if (seconds > 0) timer = setTimeout(tick, (endTimeMs - backendNow()) % 1000 || 1000);
    };
    tick();
    return () => clearTimeout(timer);
  }, [endTimeMs]);

  return {
    days: Math.floor(totalSeconds / 86_400),
    hours: Math.floor(totalSeconds / 3600) % 24,
    minutes: Math.floor(totalSeconds / 60) % 60,
    seconds: totalSeconds % 60,
    totalSeconds,
  };
}
