/*
 * Turns raw numbers and optional labels into the short texts and tones of the portfolio cards.
 */
import { ENGLISH_MARKS } from '../numberMarks';

/** At most two decimals, from ten on one, and none that say nothing. */
export function formatPercentLabel(
  value: number,
  { decimalSeparator, percent } = ENGLISH_MARKS,
): string {
  if (Number.isInteger(value)) return `${value}${percent}`;
  // 12.345 gives '12.3' and 3.5 gives '3.50', then '3.5'. 9.999 counts as below ten, so it becomes
  // '10.00' and then '10'.
  const text = value.toFixed(value >= 10 ? 1 : 2).replace(/\.?0+$/, '');
  return text.replace('.', decimalSeparator) + percent;
}

/**
 * Gives undefined when nothing is left, so a caller can skip the whole line.
 */
export const joinLabels = (labels: readonly (string | undefined)[]): string | undefined =>
  labels.filter(Boolean).join(' / ') || undefined;

export type MetricTone = 'positive' | 'negative' | 'neutral';

/**
 * A missing or unknown direction counts as neutral.
 */
export function getMetricTone(direction: string | undefined): MetricTone {
  if (direction === 'up') return 'positive';
  return direction === 'down' ? 'negative' : 'neutral';
}
