/*
 * Turns an interval key into translated text. Both exported functions come from one factory and
 * differ only in their key prefix; a key without a known interval gives an empty string.
 */
import type { Translate } from '@frontend/monorepo-intl-legacy';
import { type ChartIntervalName, getChartInterval } from '@frontend/portfolio-sdk';

const createLabel =
  <Prefix extends string>(prefix: Prefix) =>
  (intervalKey: string, t: Translate<`${Prefix}${ChartIntervalName}`>) => {
    const interval = getChartInterval(intervalKey);
    return interval ? t(`${prefix}${interval.name}`) : '';
  };

/** Says of a change when it came about. */
export const getPerformanceIndicatorLabel = createLabel('PORTFOLIO.PERFORMANCE_INDICATOR.');
export const getIntervalLabel = createLabel('CHART.INTERVALS.');
