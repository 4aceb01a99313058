export { DepthChart, type DepthChartProps } from './DepthChart';
export type { DepthLevel, DepthValue } from './depthSeries';
