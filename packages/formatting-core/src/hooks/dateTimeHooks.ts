import { useMemo } from 'react';
import {
  createDateTimeFormatter,
  type DateTimeFormatter,
  type DateTimeFormatterOptions,
  type DateTimeKind,
  type DateTimeStyle,
  type DateTimeValue,
} from '../core';
import { byValue } from './byValue';
import { useFormattingSettings } from './settings';

export interface DateTimeOptions extends Pick<DateTimeFormatterOptions, 'year'> {
  /** Formats in UTC instead of the customer's time zone. */
  utc?: boolean;
}

export function useDateTimeFormatter(
  style: DateTimeStyle,
  kind: DateTimeKind,
  options?: DateTimeOptions,
): DateTimeFormatter {
  const { dateFormat, timeZone, hour12 } = useFormattingSettings();
  const stableOptions = byValue(options);

  return useMemo(
    () =>
      createDateTimeFormatter(dateFormat, kind, style, {
        ...stableOptions,
        timeZone: stableOptions?.utc ? 'UTC' : timeZone,
        hour12,
      }),
    [dateFormat, kind, style, stableOptions, timeZone, hour12],
  );
}

export const useFormattedDateTime = (
  value: DateTimeValue,
  style: DateTimeStyle,
  kind: DateTimeKind,
  options?: DateTimeOptions,
): string => useDateTimeFormatter(style, kind, options)(value);
