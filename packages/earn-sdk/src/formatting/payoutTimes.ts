/*
 * Describes payout intervals and the time until a payout as a kind with, where needed, a number,
 * and leaves the wording to the caller. Intervals are converted to payouts per week; remaining
 * time is tried against the units from days down.
 */
import type { EarnPayout, EarnStrategy } from '@frontend/zweb-internal-handlers';

export const SECONDS_IN_DAY = 86_400;
export const DAYS_IN_WEEK = 7;

export type PayoutFrequency =
  | { kind: 'bi-weekly' | 'once-a-week' | 'twice-a-week' | 'less-than-once-a-week' }
  | { kind: 'multiple-times-a-week'; value: number };

/** Of the seconds between two payouts. */
export function formatPayoutFrequency(seconds: number): PayoutFrequency {
  const timesAWeek = (DAYS_IN_WEEK * SECONDS_IN_DAY) / seconds;
  if (timesAWeek === 0.5) return { kind: 'bi-weekly' };
  if (timesAWeek === 1) return { kind: 'once-a-week' };
  if (timesAWeek === 2) return { kind: 'twice-a-week' };
  // Rounded down: a payout every 172,800 seconds is 3.5 a week and is given as 3.
  return timesAWeek < 1
    ? { kind: 'less-than-once-a-week' }
    : { kind: 'multiple-times-a-week', value: Math.floor(timesAWeek) };
}

/**
 * A strategy without an interval counts as infinitely long between payouts, which makes 0 a week
 * and so less than once.
 */
export const formatBondedEarnStrategyPayoutFrequency = ({
  lock_type,
}: Pick<EarnStrategy, 'lock_type'>) =>
  formatPayoutFrequency(lock_type.payout_frequency ?? Number.POSITIVE_INFINITY);

export interface PayoutGranularity {
  kind: 'days' | 'hours' | 'minutes' | 'seconds';
  value: number;
}

const UNITS = [
  ['days', SECONDS_IN_DAY],
  ['hours', 3600],
  ['minutes', 60],
] as const;

/** The time that is left, in its largest whole unit; 0 or negative seconds once it is over. */
export function getPayoutGranularity(
  { period_end }: Pick<EarnPayout, 'period_end'>,
  now: number,
): PayoutGranularity {
  const seconds = Math.trunc((Date.parse(period_end ?? '') - now) / 1000);
  for (const [kind, length] of UNITS) {
    const value = Math.trunc(seconds / length);
    // The first unit filled at least once wins, so UNITS must run from largest to smallest.
    // Negative times fill none and fall through to seconds.
    if (value > 0) return { kind, value };
  }
  return { kind: 'seconds', value: seconds };
}
