/*
 * Builds the chart's translation hook from the texts below together with the interval texts that
 * the portfolio SDK brings along.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';
import { chartIntervalTexts } from '@frontend/portfolio-sdk';

export const { useTranslation } = defineTexts(
  {
    'ASSET_DETAIL.CHART.INTERVALS': 'Time span',
    'ASSET_DETAIL.CHART.NO_DATA': 'There is no history for this time span yet.',
    'ASSET_DETAIL.CHART.REFRESH': 'Load the chart again',
    'ASSET_DETAIL.CHART.YESTERDAY': 'Yesterday',
  },
  chartIntervalTexts,
);
