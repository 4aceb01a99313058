/*
 * Looks up translated labels for chart intervals.
 */
import { getChartInterval } from '@frontend/portfolio-sdk';

type Translate = (key: string) => string;

/**
 * The key is put together from prefix and interval name, so a search for a full key finds no use
 * here. An unknown interval gives an empty string.
 */
const createLabel = (prefix: string) => (intervalKey: string, t: Translate) => {
  const interval = getChartInterval(intervalKey);
  return interval ? t(prefix + interval.name) : '';
};

/** Says of a change when it came about. */
export const getPerformanceIndicatorLabel = createLabel('PORTFOLIO.PERFORMANCE_INDICATOR.');
export const getIntervalLabel = createLabel('CHART.INTERVALS.');
