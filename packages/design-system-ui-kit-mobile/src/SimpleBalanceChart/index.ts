export { SimpleBalanceChart, type SimpleBalanceChartProps } from './SimpleBalanceChart';
