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
 * Adds the customer's own wallet to the history of the account. Where the last point is the present
 * total, it has it already. Of money that came into the wallet, only the cost of what is in it is known.
 */
export function addOnChain(
  history: HistoricalBalancesChartData,
  onChain: OnChainHistory | undefined,
  endsInTotal = true,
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

  const total = endsInTotal ? history.chartData.at(-1) : undefined;
  const chartData = history.chartData.map((point) =>
    point === total ? point : add(valueAt)(point),
  );
  const start = (history.transfers[0] ?? history.chartData[0])?.time ?? 0;
  return {
    ...history,
    chartData,
    firstNonZeroDataPoint: chartData.find(({ value }) => value),
    transfers: history.transfers.map(add(costAt)),
    startValue: Decimal.add(history.startValue, valueAt(start)).toNumber(),
  };
}
