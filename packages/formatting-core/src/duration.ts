import type { Duration } from 'date-fns';
import { formatDuration as inWords } from 'date-fns/formatDuration';
import { de } from 'date-fns/locale/de';
import { es } from 'date-fns/locale/es';
import { fr } from 'date-fns/locale/fr';

// Apart from the package's index: the languages of these words are not for the start.

const UNITS = ['years', 'months', 'days', 'hours', 'minutes', 'seconds'] as const;
const LOCALES = [de, es, fr];

const localeOf = (language: string) => LOCALES.find(({ code }) => language.startsWith(code));

/** The largest units that are not zero; the rest is cut off. Empty for no time at all. */
export const formatDuration = (duration: Duration, maxUnits: number, language: string): string =>
  inWords(duration, {
    format: UNITS.filter((unit) => duration[unit]).slice(0, maxUnits),
    locale: localeOf(language),
  });

/** Like `formatDuration`, with "0 days" for no time at all. */
export const formatTimeLeft = (left: Duration, language: string): string =>
  formatDuration(left, 2, language) ||
  inWords({ days: 0 }, { format: ['days'], locale: localeOf(language), zero: true });

export function formatClock({ days = 0, hours = 0, minutes = 0, seconds = 0 }: Duration): string {
  const allHours = days * 24 + hours;
  const parts = allHours > 0 ? [allHours, minutes, seconds] : [minutes, seconds];
  return parts.map((part) => String(part).padStart(2, '0')).join(':');
}
