/*
 * Turns the end time of an offer into a ticking text such as "71:59:59" and a flag for when it has
 * run out. Three days give "72" hours, as there is no place for days.
 */
import { type Countdown, useCountdown } from '@frontend/hooks';

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** Days count as hours: "26", "05", "09". */
export const formatCountdownDisplay = (left: Omit<Countdown, 'totalSeconds'>) => ({
  hours: twoDigits(left.hours + left.days * 24),
  minutes: twoDigits(left.minutes),
  seconds: twoDigits(left.seconds),
});

export function useLossProtectionCountdown(endTime: string | undefined) {
  const left = useCountdown(Date.parse(endTime ?? ''));
  // Comes after `useCountdown`, because hooks must run on every render. An offer without an end
  // time doesn't expire.
  if (!endTime) return { expired: false, formattedTimeLeft: undefined };
  const { hours, minutes, seconds } = formatCountdownDisplay(left);
  return { expired: left.totalSeconds <= 0, formattedTimeLeft: `${hours}:${minutes}:${seconds}` };
}
