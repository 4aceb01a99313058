import { createNumberFormatter, useFormattingSettings } from '@frontend/formatting-core';
import type { ChartEntry } from '../SvgChart/ChartEntry';
import { useDateTimeFormatter } from '../useDateTimeFormatter';

/** A chart's entry as screen readers say it: the value, then the time. */
export function useFormatChartEntry(locale?: string): (entry: ChartEntry) => string {
  const { numberFormat } = useFormattingSettings();
  const formatNumber = createNumberFormatter(locale ?? numberFormat);
  const formatTime = useDateTimeFormatter('medium', 'datetime');
  return ({ x, y }) => `${formatNumber(y)}, ${formatTime({ unixTimestamp: x })}`;
}
