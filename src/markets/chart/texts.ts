/*
 * Defines the chart's own texts and hands them over together with the interval texts of the
 * portfolio SDK. The performance indicator keys are looked up by `labels.ts`, which joins the
 * prefix to an interval's name.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';
import { chartIntervalTexts } from '@frontend/portfolio-sdk';

/**
 * The endings, such as 24H, must therefore match those interval names exactly, or the label finds
 * no text here.
 */
export const chartTexts = defineTexts(
  {
    'ASSET_DETAIL.CHART.INTERVALS': 'Time span',
    'ASSET_DETAIL.CHART.NO_DATA': 'There is no history for this time span yet.',
    'ASSET_DETAIL.CHART.REFRESH': 'Load the chart again',
    'ASSET_DETAIL.CHART.YESTERDAY': 'Yesterday',
    'PORTFOLIO.PERFORMANCE_INDICATOR.12H': 'past 12 hours',
    'PORTFOLIO.PERFORMANCE_INDICATOR.1H': 'past hour',
    'PORTFOLIO.PERFORMANCE_INDICATOR.1M': 'past month',
    'PORTFOLIO.PERFORMANCE_INDICATOR.1W': 'past week',
    'PORTFOLIO.PERFORMANCE_INDICATOR.1Y': 'past year',
    'PORTFOLIO.PERFORMANCE_INDICATOR.24H': 'past day',
    'PORTFOLIO.PERFORMANCE_INDICATOR.3M': 'past 3 months',
    'PORTFOLIO.PERFORMANCE_INDICATOR.4H': 'past 4 hours',
    'PORTFOLIO.PERFORMANCE_INDICATOR.5Y': 'past 5 years',
    'PORTFOLIO.PERFORMANCE_INDICATOR.6M': 'past 6 months',
    'PORTFOLIO.PERFORMANCE_INDICATOR.ALL': 'all time',
  },
  chartIntervalTexts,
);

export const { useTranslation } = chartTexts;
