/*
 * Sorts a card's time into one of three ages, relative to `now` in milliseconds.
 */
import { isSameDay } from 'date-fns/isSameDay';

const JUST_NOW_MS = 3_600_000;

export function getTimeKind(generatedAt: string, now: number) {
  const time = Date.parse(generatedAt);
  // Checked before the day, so 23:45 is still 'justNow' at 00:30.
  if (now - time < JUST_NOW_MS) return 'justNow';
  return isSameDay(time, now) ? 'today' : 'older';
}
