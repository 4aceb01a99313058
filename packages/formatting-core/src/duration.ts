import type { Duration } from 'date-fns';
import { formatDuration as inWords } from 'date-fns/formatDuration';
import { getDateFnsLocale } from './dateLocale';

const UNITS = ['years', 'months', 'days', 'hours', 'minutes', 'seconds'] as const;

/** The largest units that are not zero; the rest is cut off. Empty for no time at all. */
export const formatDuration = (duration: Duration, maxUnits: number, language: string): string =>
  inWords(duration, {
    format: UNITS.filter((unit) => duration[unit]).slice(0, maxUnits),
    locale: getDateFnsLocale(language),
  });

/** Like `formatDuration`, with "0 days" for no time at all. */
export const formatTimeLeft = (left: Duration, language: string): string =>
  formatDuration(left, 2, language) ||
  inWords({ days: 0 }, { format: ['days'], locale: getDateFnsLocale(language), zero: true });

export function formatClock({ days = 0, hours = 0, minutes = 0, seconds = 0 }: Duration): string {
  const allHours = days * 24 + hours;
  const parts = allHours > 0 ? [allHours, minutes, seconds] : [minutes, seconds];
  return parts.map((part) => String(part).padStart(2, '0')).join(':');
}
