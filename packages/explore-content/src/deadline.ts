import { backendNow } from '@frontend/zweb-request';
import { useEffect, useState } from 'react';
import { parseIsoTime } from './isoTime';

export function isPastDeadline(deadline: string | undefined, now: number): boolean {
  const time = parseIsoTime(deadline ?? '');
  return time !== undefined && now > time;
}

/** Turns true within one frame of the deadline, and stays so for as long as the holder is shown. */
export function useDeadlineCheck(deadline: string | undefined): boolean {
  const [hasPassed, setHasPassed] = useState(false);
  useEffect(() => {
    if (hasPassed) return;
    const check = () => {
      if (isPastDeadline(deadline, backendNow())) setHasPassed(true);
      else frame = requestAnimationFrame(check);
    };
    let frame = requestAnimationFrame(check);
    return () => cancelAnimationFrame(frame);
  }, [deadline, hasPassed]);
  return hasPassed;
}
