import {
  createNumberFormatter,
  useDateTimeFormatter,
  useFormattingSettings,
} from '@frontend/formatting-core';
import type { ChartEntry } from './ChartEntry';

/** A computed value has more digits than anyone wants to hear. */
const toSpokenPrecision = (value: number) =>
  Math.abs(value) < 1 ? Number(Number(value).toPrecision(4)) : Math.round(value * 100) / 100;

/** A chart's entry as screen readers say it: the value, then the time. */
export function useFormatChartEntry(locale?: string): (entry: ChartEntry) => string {
  const { numberFormat } = useFormattingSettings();
  const formatNumber = createNumberFormatter(locale ?? numberFormat);
  const formatTime = useDateTimeFormatter('medium', 'datetime');
  return ({ x, y }) => `${formatNumber(toSpokenPrecision(y))}, ${formatTime({ unixTimestamp: x })}`;
}
