import { boundedCache } from './boundedCache';
import { parseNumber } from './significantDigits';

export type DateTimeKind = 'date' | 'datetime' | 'time';
export type DateTimeStyle = 'medium' | 'short';

export interface DateTimeFormatterOptions {
  /** False leaves the year out. */
  year?: boolean;
  timeZone?: string;
  hour12?: boolean;
}

/** A moment as a date, or as the seconds since 1970 that the backend sends. */
export type DateTimeValue = Date | { unixTimestamp: number | string } | null | undefined;

export type DateTimeFormatter = (value: DateTimeValue) => string;

const DATE = {
  medium: { year: 'numeric', month: 'short', day: 'numeric' },
  short: { year: '2-digit', month: 'numeric', day: 'numeric' },
} as const;

// The plain `hour12: false` writes midnight as 24:00 in some engines.
const TWENTY_FOUR_HOURS = { hour: '2-digit', minute: '2-digit', hourCycle: 'h23' } as const;
const TWELVE_HOURS = { hour: 'numeric', minute: '2-digit', hourCycle: 'h12' } as const;

const formats = boundedCache<Intl.DateTimeFormat>(50);

const createFormat = (locale: string, options: Intl.DateTimeFormatOptions) =>
  formats(locale + JSON.stringify(options), () => {
    try {
      return new Intl.DateTimeFormat(locale, options);
    } catch {
      // A device may call its own zone by a name that its formatter refuses, such as "Etc/Unknown".
      return new Intl.DateTimeFormat(locale, { ...options, timeZone: undefined });
    }
  });

const usesTwelveHours = (locale: string) =>
  createFormat(locale, { hour: 'numeric' }).resolvedOptions().hour12;

const toDate = (value: NonNullable<DateTimeValue>) =>
  value instanceof Date ? value : new Date((parseNumber(value.unixTimestamp) ?? Number.NaN) * 1000);

/** `dateFormat` is the locale whose way of writing dates the customer follows. */
export function createDateTimeFormatter(
  dateFormat: string,
  kind: DateTimeKind,
  style: DateTimeStyle,
  { year = true, timeZone, hour12 = usesTwelveHours(dateFormat) }: DateTimeFormatterOptions = {},
): DateTimeFormatter {
  const format = createFormat(dateFormat, {
    ...(kind !== 'time' && { ...DATE[style], ...(!year && { year: undefined }) }),
    ...(kind !== 'date' && (hour12 ? TWELVE_HOURS : TWENTY_FOUR_HOURS)),
    timeZone,
  });
  return (value) => {
    const date = value && toDate(value);
    return date && !Number.isNaN(date.getTime()) ? format.format(date) : '';
  };
}
