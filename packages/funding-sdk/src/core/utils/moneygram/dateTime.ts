/*
 * Turns loosely typed dates into values that the shared formatter accepts and formats them.
 * Unusable input becomes null before formatting, and a dash stands in if the formatter throws.
 */
import {
  createDateTimeFormatter,
  type DateTimeKind,
  type DateTimeStyle,
  type DateTimeValue,
} from '@frontend/formatting-core/core';
import { isRecord } from '@frontend/guards';

const MISSING = '-';

/** Takes whatever an outside service calls a date: text, seconds since 1970, or a record of them. */
export function normalizeDateInput(value: unknown): DateTimeValue {
  if (value === undefined || value === null) return null;
  if (value instanceof Date) return value;
  if (typeof value === 'number') return Number.isFinite(value) ? { unixTimestamp: value } : null;
  if (typeof value !== 'string') {
    // The timestamp inside a record is checked for its type only, so text such as "x" passes and
    // is left to the formatter.
    const unixTimestamp = isRecord(value) ? value.unixTimestamp : undefined;
    return typeof unixTimestamp === 'number' || typeof unixTimestamp === 'string'
      ? { unixTimestamp }
      : null;
  }
  const text = value.trim();
  // Must come before the numeric test, because Number("") is 0 and blank text would turn into the
  // start of 1970.
  if (!text) return null;
  // Numeric text is taken as seconds before any attempt to parse it as a calendar date.
  if (Number.isFinite(Number(text))) return { unixTimestamp: Number(text) };
  const date = new Date(text);
  return Number.isNaN(date.getTime()) ? null : date;
}

/** Never throws. */
export function getDateTimeFormatter(
  dateFormat: string,
  kind: DateTimeKind = 'datetime',
  style: DateTimeStyle = 'short',
) {
  const format = createDateTimeFormatter(dateFormat, kind, style);
  return (value: unknown): string => {
    try {
      return format(normalizeDateInput(value));
    } catch {
      return MISSING;
    }
  };
}
