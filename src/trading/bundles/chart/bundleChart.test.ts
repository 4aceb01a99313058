/*
 * Checks the arithmetic of a bundle's performance and the start times of its chart.
 */
import { getBundlePerformance } from './bundlePerformance';
import { getChartStart } from './useChartSince';

const points = (...pairs: [number, number][]) => pairs.map(([time, value]) => ({ time, value }));

test('a bundle moves with its parts, by their weight, from when all of them have a price', () => {
  const coin = points([10, 4], [20, 8], [30, 12], [40, 8]);
  const late = points([18, 50], [33, 100]);
  // At 30 the coin has gone from 8 to 12 and the late part still stands at 50: 75 × 1.5 + 25 =
  // 137.5. At 40 it is 75 × 1 + 25 × 2 = 125.
  expect(getBundlePerformance([coin, late], [75, 25])).toEqual(
    points([20, 100], [30, 137.5], [40, 125]),
  );
  expect(getBundlePerformance([coin, []], [75, 25])).toEqual([]);
});

test('a chart begins by the calendar, and a day’s one candle earlier', () => {
  // Months count from 0, so this is 31 March, and a month earlier becomes 28 February.
  const now = new Date(2026, 2, 31, 12, 0, 0, 900);
  const startOf = (key: string) => new Date(getChartStart(key, now) * 1000);
  expect(['24H', '1M', '1Y', 'ALL'].map(startOf)).toEqual([
    new Date(2026, 2, 30, 11, 45),
    new Date(2026, 1, 28, 12),
    new Date(2025, 2, 31, 12),
    new Date(2026, 2, 30, 12),
  ]);
});
