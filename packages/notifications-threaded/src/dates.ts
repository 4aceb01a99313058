import { useDateTimeFormatter } from '@frontend/formatting-core';
import { isToday, isYesterday } from 'date-fns';
import { hasText, type Translate, useTranslation } from './texts';

export function formatDateSeparator(
  timestamp: number,
  t: Translate,
  formatDate: (date: Date) => string,
): string {
  if (isToday(timestamp)) return t('NOTIFICATIONS_THREADED.TODAY');
  return isYesterday(timestamp)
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
  return isToday(time) && hasText(todayKey) ? t(todayKey) : formatDate(time);
}
