import { createNumberFormatter, useFormattingSettings } from '@frontend/formatting-core';
import { useDateTimeFormatter } from '../useDateTimeFormatter';
import type { ChartEntry } from './ChartEntry';

/** A chart's entry as screen readers say it: the value, then the time. */
export function useFormatChartEntry(locale?: string): (entry: ChartEntry) => string {
  const { numberFormat } = useFormattingSettings();
  const formatNumber = createNumberFormatter(locale ?? numberFormat);
  const formatTime = useDateTimeFormatter('medium', 'datetime');
  return ({ x, y }) => `${formatNumber(y)}, ${formatTime({ unixTimestamp: x })}`;
}
