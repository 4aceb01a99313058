export { type SvgAxisProps, SvgXAxis, SvgYAxis } from './axes';
export type { ChartEntry } from './ChartEntry';
export type { ChartInsets } from './chartFrame';
export { type Curve, linearCurve, smoothCurve, stepCurve } from './curves';
export { SvgAreaChart, type SvgAreaChartProps } from './SvgAreaChart';
export { SvgBarChart } from './SvgBarChart';
export { SvgChart, type SvgChartProps } from './SvgChart';
export { SvgLineChart, type SvgLineChartProps } from './SvgLineChart';
export { useChartComponentColor } from './useChartComponentColor';
