import { useDateTimeFormatter } from '@frontend/formatting-core';
import { useMemo } from 'react';

/** The day on which something starts, or "-" once it has. */
export function useUpcomingDateText(startDate: Date | undefined): string {
  const format = useDateTimeFormatter('medium', 'date', { year: false });
  return useMemo(
    () => (startDate && Date.now() < startDate.getTime() ? format(startDate) : '-'),
    [startDate, format],
  );
}
