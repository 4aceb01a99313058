import { usePercentFormatter } from '@frontend/formatting-core';
import { useTranslation } from '../texts';
import { type ChartEntry, hasValue } from './ChartEntry';

export interface ChartExtremes {
  first: ChartEntry;
  last: ChartEntry;
  lowest: ChartEntry;
  highest: ChartEntry;
}

/** The entries that tell a series in short; none of a series without values. */
export function chartExtremes(data: readonly ChartEntry[]): ChartExtremes | undefined {
  const valid = data.filter(hasValue);
  const first = valid[0];
  const last = valid.at(-1);
  if (!first || !last) return undefined;
  return valid.reduce<ChartExtremes>(
    (found, entry) => {
      if (entry.y < found.lowest.y) found.lowest = entry;
      if (entry.y > found.highest.y) found.highest = entry;
      return found;
    },
    { first, last, lowest: first, highest: first },
  );
}

/** A series in one sentence, for those who don't see its line. */
export function useChartSummary(
  data: readonly ChartEntry[],
  formatEntry: (entry: ChartEntry) => string,
): string {
  const { t } = useTranslation();
  const formatPercent = usePercentFormatter({ sign: 'always' });
  const extremes = chartExtremes(data);
  const { first, last, lowest, highest } = extremes ?? {};
  const describe = (entry: ChartEntry | undefined) => (entry ? formatEntry(entry) : '');
  // No share can be told of a start at zero.
  const change =
    first && last && first.y !== 0 ? (last.y - first.y) / Math.abs(first.y) : undefined;
  const summary = t('designSystem.chart', {
    first: describe(first),
    last: describe(last),
    lowest: describe(lowest),
    highest: describe(highest),
    change: formatPercent(change),
  });
  const empty = t('designSystem.chartEmpty');
  return extremes ? summary : empty;
}
