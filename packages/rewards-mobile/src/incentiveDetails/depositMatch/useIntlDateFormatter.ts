/*
 * Makes date formatters for a locale, in a short numeric style by default or a long one, and
 * reuses each until the locale or the options object changes.
 */
import { useMemo } from 'react';

export const INTL_DATE_FORMATTER_DEFAULT_OPTIONS: Intl.DateTimeFormatOptions = {
  year: '2-digit',
  month: '2-digit',
  day: '2-digit',
};

export const LONG_DATE: Intl.DateTimeFormatOptions = {
  month: 'long',
  year: 'numeric',
  day: 'numeric',
};

/** Options keep their identity, as constants do. */
export const useIntlDateFormatter = (
  locale: string,
  options = INTL_DATE_FORMATTER_DEFAULT_OPTIONS,
) => useMemo(() => new Intl.DateTimeFormat(locale, options), [locale, options]);
