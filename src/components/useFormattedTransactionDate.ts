/*
 * Turns a transaction's time into text, shorter the closer it is to today. A time that can't be
 * read is logged and gives an empty string.
 */
import { type DateTimeOptions, useDateTimeFormatter } from '@frontend/formatting-core';
import { useNow } from '@frontend/hooks';
import { getLogger } from '@frontend/logger';
import { isSameDay } from 'date-fns/isSameDay';

type Style = Parameters<typeof useDateTimeFormatter>[0];

const logger = getLogger('use-formatted-transaction-date');

/**
 * Numeric strings work as well: `'1700000000'` becomes 1700000000000 ms. It runs with each render,
 * so a bad time is logged each time.
 */
function toDate(time: number | string): Date | undefined {
  const date = new Date(Number(time) * 1000);
  if (!Number.isNaN(date.getTime())) return date;
  const error = new RangeError('Invalid time value');
  const extra = { message: error.message, parsedError: error.name, time };
  logger.error('Invalid transaction time', { error, extra });
  return undefined;
}

/** `time` is in seconds since the epoch. Today's tells the hour only, and this year's no year. */
export function useFormattedTransactionDate(
  time: number | string,
  { length = 'medium', dateOnly = false }: { length?: Style; dateOnly?: boolean } = {},
): string {
  const date = toDate(time);
  const today = new Date(useNow('day'));
  const kind = date && isSameDay(date, today) && !dateOnly ? 'time' : 'datetime';
  // Without a date this is true, but then nothing is formatted.
  const options: DateTimeOptions = {
    year: date?.getFullYear() !== today.getFullYear(),
  };
  // Called even without a date, since hooks must run in the same order in each render.
  const format = useDateTimeFormatter(length, kind, options);
  return date ? format(date) : '';
}
