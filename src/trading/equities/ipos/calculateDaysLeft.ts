import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';

/** Nothing for a date that can't be read. */
export function calculateDaysLeft(date: string | null | undefined, now: number): number | null {
  const day = date ? parseISO(date) : undefined;
  if (!day || !isValid(day)) return null;
  return Math.max(0, differenceInCalendarDays(day, now));
}

/** Listings are put off, and stay listed for a while: none is "today" for all that time. */
export const hasDayPassed = (date: string, now: number): boolean =>
  differenceInCalendarDays(parseISO(date), now) < 0;
