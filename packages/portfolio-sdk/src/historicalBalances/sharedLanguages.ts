import { CHART_INTERVALS, type ChartIntervalKey } from './chartIntervals';

/** An interval goes by its English name, unless the language shortens it another way. */
const toTable = (labels: Partial<Record<ChartIntervalKey, string>>) =>
  Object.fromEntries([
    ...Object.entries(CHART_INTERVALS).map(([key, { name }]) => [`CHART.INTERVALS.${key}`, name]),
    ...Object.entries(labels).map(([key, label]) => [`CHART.INTERVALS.${key}`, label]),
  ]);

export const sharedLanguages: Record<'en' | 'de' | 'es' | 'fr', Record<string, string>> = {
  en: toTable({}),
  de: toTable({ '1Y': '1J', '5Y': '5J', ALL: 'MAX' }),
  es: toTable({ '1W': '1S', '1Y': '1A', '5Y': '5A', ALL: 'TODO' }),
  fr: toTable({ '1W': '1S', '1Y': '1A', '5Y': '5A', ALL: 'MAX' }),
};
