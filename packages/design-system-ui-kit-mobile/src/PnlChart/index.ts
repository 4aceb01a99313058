export { PnlChart, type PnlChartProps } from './PnlChart';
