/*
 * Words dates for the screens: separators know today and yesterday, rows know today alone, and
 * other days are formatted. Days are compared in the device's time zone.
 */
import { useDateTimeFormatter } from '@frontend/formatting-core';
import { useNow } from '@frontend/hooks';
import { isSameDay, subDays } from 'date-fns';
import { hasText, type Translate, useTranslation } from './texts';

export function formatDateSeparator(
  timestamp: number,
  t: Translate,
  formatDate: (date: Date) => string,
  now: number,
): string {
  if (isSameDay(timestamp, now)) return t('NOTIFICATIONS_THREADED.TODAY');
  // With now on 15 January, 14 January gives "Yesterday" and 13 January the formatted date.
  return isSameDay(timestamp, subDays(now, 1))
    ? t('NOTIFICATIONS_THREADED.YESTERDAY')
    : formatDate(new Date(timestamp));
}

export function useFormattedCreatedAt(
  seconds: number,
  todayKey = 'NOTIFICATION_CENTER.CONTENT_CARD.SHARED_TODAY',
): string {
  const { t } = useTranslation();
  const formatDate = useDateTimeFormatter('medium', 'date', { year: false });
  const time = new Date(seconds * 1000);
  const today = useNow('day');
  return isSameDay(time, today) && hasText(todayKey) ? t(todayKey) : formatDate(time);
}
