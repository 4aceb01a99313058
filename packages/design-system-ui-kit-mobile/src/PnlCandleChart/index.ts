export { PnlCandleChart, type PnlCandleChartProps } from './PnlCandleChart';
export type { PnlCandle } from './PnlCandleChartNativeComponent';
