import { backendNow } from '@frontend/zweb-request';

const DAY_S = 86_400;

type DateLike = Date | string;

/** Whole seconds; 0 once it is over, or for what is no date. */
export const getSecondsLeft = (expiry: DateLike): number =>
  Math.max(0, Math.floor((new Date(expiry).getTime() - backendNow()) / 1000)) || 0;

const twoDigits = (value: number): string => `${Math.floor(value)}`.padStart(2, '0');

export const getTimeLeftFromSeconds = (seconds: number) => ({
  days: twoDigits(seconds / DAY_S),
  hours: twoDigits((seconds % DAY_S) / 3600),
  minutes: twoDigits((seconds % 3600) / 60),
});

/** A day that has begun counts. */
export const getReferralPlanDurationInDays = (start: DateLike, end: DateLike): number =>
  Math.ceil((new Date(end).getTime() - new Date(start).getTime()) / (DAY_S * 1000));
