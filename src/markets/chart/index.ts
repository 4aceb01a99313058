export { ChartIntervals, type ChartIntervalsProps } from './ChartIntervals';
export { ChartPerformanceIndicator } from './ChartPerformanceIndicator';
export { ChartWithIntervals } from './ChartWithIntervals';
export { LoadingChartInfo } from './LoadingChartInfo';
export { getIntervalLabel, getPerformanceIndicatorLabel } from './labels';
export { chartTexts } from './texts';
export { useChartColor } from './useChartColor';
