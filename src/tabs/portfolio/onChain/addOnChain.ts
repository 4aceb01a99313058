import type {
  HistoricalBalanceDataPoint,
  HistoricalBalancesChartData,
} from '@frontend/portfolio-sdk';
import { Decimal } from 'decimal.js';

interface OnChainHistory {
  /** Not empty, the oldest first. */
  points: readonly { time: number; value: number }[];
  costBasis: number;
}

/**
 * Adds the customer's own wallet to the history of the account; its last point is the present total
 * and has it already. Of money that came into the wallet, only the cost of what is in it is known.
 */
export function addOnChain(
  history: HistoricalBalancesChartData,
  onChain: OnChainHistory | undefined,
): HistoricalBalancesChartData {
  if (!onChain) return history;
  const { points, costBasis } = onChain;
  const valueAt = (time: number) =>
    (points.findLast((point) => point.time <= time) ?? points[0])?.value ?? 0;
  const costAt = (time: number) => (valueAt(time) > 0 ? costBasis : 0);
  const add =
    (worthAt: (time: number) => number) =>
    ({ time, value }: HistoricalBalanceDataPoint) => ({
      time,
      value: value === null ? null : Decimal.add(value, worthAt(time)).toNumber(),
    });

  const chartData = [
    ...history.chartData.slice(0, -1).map(add(valueAt)),
    ...history.chartData.slice(-1),
  ];
  const start = (history.transfers[0] ?? history.chartData[0])?.time ?? 0;
  return {
    ...history,
    chartData,
    firstNonZeroDataPoint: chartData.find(({ value }) => value),
    transfers: history.transfers.map(add(costAt)),
    startValue: Decimal.add(history.startValue, valueAt(start)).toNumber(),
  };
}
