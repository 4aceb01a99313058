import type { Duration } from 'date-fns';
import { formatDuration as inWords } from 'date-fns/formatDuration';
import { de } from 'date-fns/locale/de';
import { es } from 'date-fns/locale/es';
import { fr } from 'date-fns/locale/fr';

const UNITS = ['years', 'months', 'days', 'hours', 'minutes', 'seconds'] as const;
const LOCALES = [de, es, fr];

/** The largest units that are not zero; the rest is cut off. Empty for no time at all. */
export const formatDuration = (duration: Duration, maxUnits: number, language: string): string =>
  inWords(duration, {
    format: UNITS.filter((unit) => duration[unit]).slice(0, maxUnits),
    locale: LOCALES.find(({ code }) => language.startsWith(code)),
  });

export function formatClock({ days = 0, hours = 0, minutes = 0, seconds = 0 }: Duration): string {
  const allHours = days * 24 + hours;
  const parts = allHours > 0 ? [allHours, minutes, seconds] : [minutes, seconds];
  return parts.map((part) => String(part).padStart(2, '0')).join(':');
}
