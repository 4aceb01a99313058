export * from './ChartIntervals';
export * from './ChartWithIntervals';
export * from './chartLook';
export * from './LoadingChartInfo';
export * from './prepareChartData';
export * from './useChartColor';
