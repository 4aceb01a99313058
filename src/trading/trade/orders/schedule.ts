import type { RecurringInterval, SanitizedScheduledAction } from '@frontend/cts-core';
import { addDays, addMonths, addWeeks, max } from 'date-fns';

const STEPS: Record<RecurringInterval, (date: Date) => Date> = {
  day: (date) => addDays(date, 1),
  week: (date) => addWeeks(date, 1),
  two_weeks: (date) => addWeeks(date, 2),
  month: (date) => addMonths(date, 1),
};

export const notBeforeNow = (date: Date, now = Date.now()): Date => max([date, now]);

/** One interval on, at the same local time of day. */
export const getNextOccurrenceDate = (
  date: Date,
  interval: RecurringInterval,
  now = Date.now(),
): Date =>
  Object.hasOwn(STEPS, interval) ? notBeforeNow(STEPS[interval](date), now) : new Date(now);

/** Where a buy that was made is repeated from then on: not a second time today. */
export const aWeekAfter = (date: Date): Date => getNextOccurrenceDate(date, 'week');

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
