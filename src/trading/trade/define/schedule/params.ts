import type { RecurringInterval } from '@frontend/cts-core';
import type { EditingScheduledOrderSession } from '../../review/params';

export const RecurringIntervalVariants = {
  crypto: 'crypto',
  equities: 'equities',
  bundle: 'bundle',
} as const;

export type RecurringIntervalPanelParams = {
  variant: keyof typeof RecurringIntervalVariants;
  /** No interval stands for a one-time order, and no date for `defaultStartDate`. */
  onSubmit: (interval: RecurringInterval | undefined, startDate?: Date) => void;
  recurringInterval?: RecurringInterval;
  editingScheduledOrderSession?: EditingScheduledOrderSession;
  /** What the customer chose before. */
  editDetails?: { startDate?: string };
  /** Without one, the start can't be chosen. */
  defaultStartDate?: string;
};

const INTERVAL_TEXTS = {
  day: 'PTL.RECURRING.FREQUENCY.DAY',
  week: 'PTL.RECURRING.FREQUENCY.WEEK',
  two_weeks: 'PTL.RECURRING.FREQUENCY.TWO_WEEKS',
  month: 'PTL.RECURRING.FREQUENCY.MONTH',
} as const;

/** An order that is edited can have an interval that a newer app has set. */
export const intervalTextKey = (interval: RecurringInterval | undefined) =>
  interval
    ? (INTERVAL_TEXTS[interval] ?? 'PTL.RECURRING.FREQUENCY.OTHER')
    : 'PTL.RECURRING.FREQUENCY.ONE_TIME';
