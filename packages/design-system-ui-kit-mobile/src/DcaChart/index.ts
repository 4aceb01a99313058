export { DcaChart, type DcaChartProps } from './DcaChart';
export type { DcaPoint } from './DcaChartNativeComponent';
