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

export const intervalTextKey = (interval: RecurringInterval | undefined) =>
  `PTL.RECURRING.FREQUENCY.${(interval?.toUpperCase() ?? 'ONE_TIME') as Uppercase<RecurringInterval> | 'ONE_TIME'}` as const;
