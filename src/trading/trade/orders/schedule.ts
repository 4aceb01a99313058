import type {
  RecurringInterval,
  SanitizedScheduledAction,
  ScheduledTrigger,
} from '@frontend/cts-core';
import { backendNow } from '@frontend/zweb-request';
import { addDays, addMonths, addWeeks, fromUnixTime, max } from 'date-fns';

const STEPS: Record<RecurringInterval, (date: Date) => Date> = {
  day: (date) => addDays(date, 1),
  week: (date) => addWeeks(date, 1),
  two_weeks: (date) => addWeeks(date, 2),
  month: (date) => addMonths(date, 1),
};

export const notBeforeNow = (date: Date, now: number): Date => max([date, now]);

/** One interval on, at the same local time of day. */
export const getNextOccurrenceDate = (
  date: Date,
  interval: RecurringInterval,
  now: number,
): Date =>
  Object.hasOwn(STEPS, interval) ? notBeforeNow(STEPS[interval](date), now) : new Date(now);

/** Where a buy that was made is repeated from then on: not a second time today. */
export const aWeekAfter = (date: Date): Date => getNextOccurrenceDate(date, 'week', backendNow());

const DAY_S = 86_400;
const DAYS: Partial<Record<RecurringInterval, number>> = { day: 1, week: 7, two_weeks: 14 };

/**
 * The run after the next one, which is in seconds. Counted in UTC and from the start, as the backend does:
 * an order of the 31st is back on the 31st after February.
 */
export function getRunAfterNext(
  { interval, start_time }: Extract<ScheduledTrigger, { type: 'time' }>,
  next: number,
): Date | undefined {
  const days = DAYS[interval];
  if (days) return fromUnixTime(next + days * DAY_S);
  if (interval !== 'month') return undefined;
  const run = fromUnixTime(next);
  const month = run.getUTCMonth() + 1;
  const lastDay = new Date(Date.UTC(run.getUTCFullYear(), month + 1, 0)).getUTCDate();
  run.setUTCMonth(month, Math.min(lastDay, fromUnixTime(start_time).getUTCDate()));
  return run;
}

type Timed = Pick<SanitizedScheduledAction, 'status' | 'nextOccurrence'>;

/** Of two that run at the same time, the later in the list. */
export function getNextExecutingScheduledAction<Action extends Timed>(
  actions: readonly (Action | undefined)[],
): Action | undefined {
  let next: Action | undefined;
  for (const action of actions) {
    if (!action?.nextOccurrence || action.status !== 'active') continue;
    if (action.nextOccurrence <= (next?.nextOccurrence ?? Number.POSITIVE_INFINITY)) next = action;
  }
  return next;
}
