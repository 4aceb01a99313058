/*
 * Turns the length of a limit's period, given in seconds, into one of five known periods, and a
 * period into its label. Anything unknown counts as daily in both steps.
 */
import { parseNumber } from '../../../core/utils';

export enum LimitPeriodHours {
  Transaction = 0,
  Daily = 24,
  Weekly = 168,
  Monthly = 720,
  /** A code of its own, and not the backend's lifetime in hours. */
  Lifetime = 8757512,
}

/**
 * Equals 8757234 hours, which is not the enum's Lifetime, so this period is recognized by its
 * seconds before any division.
 */
const LIFETIME_SECONDS = 31_526_042_400;

const LABELS = {
  [LimitPeriodHours.Transaction]: 'Limits.LimitLabels.Transaction',
  [LimitPeriodHours.Daily]: 'Limits.LimitLabels.Daily',
  [LimitPeriodHours.Weekly]: 'Limits.LimitLabels.Weekly',
  [LimitPeriodHours.Monthly]: 'Limits.LimitLabels.Monthly',
  [LimitPeriodHours.Lifetime]: 'Limits.LimitLabels.Lifetime',
} as const;

export type TranslateLimitLabel = (
  key: (typeof LABELS)[LimitPeriodHours],
  values: { amount: string },
) => string;

export function convertPeriodToHours(period: string | number): LimitPeriodHours {
  // An empty period becomes 0 and so reads as a single transaction.
  const seconds = parseNumber(period) ?? 0;
  if (seconds === LIFETIME_SECONDS) return LimitPeriodHours.Lifetime;
  const { Transaction, Daily, Weekly, Monthly } = LimitPeriodHours;
  // Daily needs no place in the list, being the fallback: 604800 / 3600 = 168 is Weekly, while
  // 3600 gives 1 hour, matches nothing and becomes Daily.
  return [Transaction, Weekly, Monthly].find((hours) => hours === seconds / 3600) ?? Daily;
}

export const getLimitLabel = (
  periodHours: LimitPeriodHours,
  amount: string,
  t: TranslateLimitLabel,
): string => t(LABELS[periodHours] ?? LABELS[LimitPeriodHours.Daily], { amount });
