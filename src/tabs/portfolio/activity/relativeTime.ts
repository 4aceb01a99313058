import { differenceInDays } from 'date-fns/differenceInDays';

const MINUTE_MS = 60_000;
const HOUR_MS = 60 * MINUTE_MS;
const DAY_MS = 24 * HOUR_MS;

export type Age =
  { unit: 'JUST_NOW' | 'DATE' } | { unit: 'MINUTES_AGO' | 'HOURS_AGO' | 'DAYS_AGO'; count: number };

export function getAge(time: number, now: number): Age {
  const elapsed = now - time;
  if (elapsed < MINUTE_MS) return { unit: 'JUST_NOW' };
  if (elapsed < HOUR_MS) return { unit: 'MINUTES_AGO', count: Math.trunc(elapsed / MINUTE_MS) };
  if (elapsed < DAY_MS) return { unit: 'HOURS_AGO', count: Math.trunc(elapsed / HOUR_MS) };
  // By the local clock, whose day can have 25 hours.
  const count = Math.max(1, differenceInDays(now, time));
  return count < 7 ? { unit: 'DAYS_AGO', count } : { unit: 'DATE' };
}

/** How long the text holds; from a day on, nothing waits for it to change. */
export function getRefreshDelay(elapsedMs: number): number | undefined {
  if (elapsedMs >= DAY_MS) return undefined;
  const step = elapsedMs < HOUR_MS ? MINUTE_MS : HOUR_MS;
  return step - (elapsedMs % step);
}
