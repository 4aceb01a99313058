import { useDateTimeFormatter } from '@frontend/formatting-core';
import { useNow } from '@frontend/hooks';
import type { ChartEntry } from '../SvgChart/ChartEntry';

export interface TimeLabelOptions {
  /** Stands for the date of the day before; nothing does unless given. */
  yesterdayText?: string;
  /** "short" adds the time to yesterday's labels, "long" to older ones too. */
  timeStyle?: 'short' | 'long';
}

interface Days {
  today: Date;
  yesterday: Date;
}

function startOfDays(time: number): Days {
  const now = new Date(time);
  const startOf = (day: number) => new Date(now.getFullYear(), now.getMonth(), day);
  return { today: startOf(now.getDate()), yesterday: startOf(now.getDate() - 1) };
}

/** The label of a moment on a time chart: a time for today, and a date for older days. */
export function useFormatTimeLabel({
  yesterdayText = '',
  timeStyle,
}: TimeLabelOptions): (entry: Partial<ChartEntry>) => string {
  const { today, yesterday } = startOfDays(useNow('day'));
  const formatTime = useDateTimeFormatter('short', 'time');
  const formatDate = useDateTimeFormatter('medium', 'date');

  return ({ x }) => {
    if (!x) return '';
    const moment = new Date(x * 1000);
    const time = formatTime(moment);
    if (moment >= today) return time;
    if (moment < yesterday) {
      return timeStyle === 'long' ? `${formatDate(moment)} ${time}` : formatDate(moment);
    }
    return `${yesterdayText} ${timeStyle ? time : ''}`.trim();
  };
}
