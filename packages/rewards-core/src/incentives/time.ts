const RECENT_MS = 48 * 3_600_000;

/** Dates are ISO 8601 texts from outside: one that can't be read is neither past nor ahead. */
type Moment = string | Date | undefined;

const toMs = (moment: Moment): number => (moment ? new Date(moment).getTime() : Number.NaN);

/** False at the very moment. */
export const hasPassed = (moment: Moment, now: number): boolean => now > toMs(moment);

/** What ended lately is shown a little longer. */
export const isRecentOrAhead = (moment: Moment, now: number): boolean =>
  toMs(moment) >= now - RECENT_MS;
