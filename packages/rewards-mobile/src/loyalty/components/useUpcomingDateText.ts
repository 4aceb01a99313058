import { useDateTimeFormatter } from '@frontend/formatting-core';
import { useNow } from '@frontend/hooks';

/** The day on which something starts, or "-" once it has. */
export function useUpcomingDateText(startDate: Date | undefined): string {
  const format = useDateTimeFormatter('medium', 'date', { year: false });
  const now = useNow();
  return startDate && now < startDate.getTime() ? format(startDate) : '-';
}
