import { defineTexts } from '@frontend/monorepo-intl-legacy';

/** A small m counts minutes, a capital one months. */
export const chartIntervalTexts = defineTexts({
  'CHART.INTERVALS.1m': '1m',
  'CHART.INTERVALS.3m': '3m',
  'CHART.INTERVALS.5m': '5m',
  'CHART.INTERVALS.15m': '15m',
  'CHART.INTERVALS.30m': '30m',
  'CHART.INTERVALS.1H': '1H',
  'CHART.INTERVALS.2H': '2H',
  'CHART.INTERVALS.4H': '4H',
  'CHART.INTERVALS.6H': '6H',
  'CHART.INTERVALS.12H': '12H',
  'CHART.INTERVALS.24H': '24H',
  'CHART.INTERVALS.24H.ROLLING': '24H',
  'CHART.INTERVALS.1D': '1D',
  'CHART.INTERVALS.3D': '3D',
  'CHART.INTERVALS.1W': '1W',
  'CHART.INTERVALS.3W': '3W',
  'CHART.INTERVALS.1M': '1M',
  'CHART.INTERVALS.3M': '3M',
  'CHART.INTERVALS.6M': '6M',
  'CHART.INTERVALS.1Y': '1Y',
  'CHART.INTERVALS.5Y': '5Y',
  'CHART.INTERVALS.ALL': 'ALL',
});
