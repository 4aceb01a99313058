import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const chartIntervalTexts = defineTexts({
  'CHART.INTERVALS.1H': '1H',
  'CHART.INTERVALS.4H': '4H',
  'CHART.INTERVALS.12H': '12H',
  'CHART.INTERVALS.24H': '24H',
  'CHART.INTERVALS.24H.ROLLING': '24H',
  'CHART.INTERVALS.1W': '1W',
  'CHART.INTERVALS.1M': '1M',
  'CHART.INTERVALS.3M': '3M',
  'CHART.INTERVALS.6M': '6M',
  'CHART.INTERVALS.1Y': '1Y',
  'CHART.INTERVALS.5Y': '5Y',
  'CHART.INTERVALS.ALL': 'ALL',
});
