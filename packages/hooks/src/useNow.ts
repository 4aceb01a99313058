import { useState } from 'react';
import { useVisibleEffect } from './useVisibleEffect';

/** The time, for what depends on dates: it moves on in such steps while the screen is shown. */
export function useNow(stepMs: number): number {
  const [now, setNow] = useState(Date.now);
  useVisibleEffect(() => {
    const read = () => setNow((last) => (Date.now() - last >= stepMs ? Date.now() : last));
    read();
    const timer = setInterval(read, stepMs);
    return () => clearInterval(timer);
  }, [stepMs]);
  return now;
}
