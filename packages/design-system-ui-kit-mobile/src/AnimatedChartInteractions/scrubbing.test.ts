/** @jest-environment node */

import { chartExtremes } from '../SvgChart/useChartSummary';
import { indexAfterStep } from './chartSteps';
import { findClosestXValue, indexAtPosition, interpolateX, positionAtIndex } from './scrubPosition';
import { useDepthChartCorrection } from './useDepthChartCorrection';

/**
 * As `x` is the index, entries are evenly spaced unless a test gives its own.
 */
const series = (...values: number[]) => values.map((y, x) => ({ x, y }));

it('selects the first and the last entry near the edges', () => {
  // The 20 points at each edge are cut off and the rest is stretched: 150 gives (150 - 20) / 260 =
  // 0.5, which is 150 of 300.
  expect([-5, 0, 20, 150, 280, 300, 400].map((x) => interpolateX(x, 300))).toEqual([
    0, 0, 0, 150, 300, 300, 300,
  ]);
  // A width of 0 must not divide by zero, and 20 points are too few for edge zones.
  expect([interpolateX(5, 0), interpolateX(10, 20)]).toEqual([0, 10]);
});

it('snaps each equal share of the width to its entry', () => {
  // Each share is 100 wide, but the entries stand at 0, 150 and 300. At 300 the share would be 3,
  // so it is held at 2.
  expect([0, 99, 100, 199, 200, 300].map((x) => findClosestXValue(x, 3, 300))).toEqual([
    0, 0, 150, 150, 300, 300,
  ]);
  // Fewer than two entries leave the position as it is.
  expect([0, 1].map((count) => findClosestXValue(120, count, 300))).toEqual([120, 120]);
});

it('finds the entry at a position, by its order or by its x', () => {
  const even = { count: 4, chartWidth: 300 };
  // Entries stand 100 apart, so the selection changes at 50.
  expect([0, 49, 51, 300].map((x) => indexAtPosition(x, even))).toEqual([0, 0, 1, 3]);
  expect(indexAtPosition(10, { count: 0, chartWidth: 300 })).toBeUndefined();
  expect(indexAtPosition(10, { count: 1, chartWidth: 300 })).toBe(0);

  const data = [1, 2, 5].map((x) => ({ x, y: 0 }));
  // It calls no React hook inside, so it can run outside a component.
  const spans = useDepthChartCorrection({
    chartWidth: 400,
    data,
    enableDepthChartCorrection: true,
  });
  expect(spans).toEqual([
    { from: 0, to: 100 },
    { from: 100, to: 400 },
  ]);
  const byX = { count: 3, chartWidth: 400, spans };
  // The borders are the spans' midpoints, 50 and 250; past the last one, the last entry is
  // selected.
  expect([40, 60, 240, 260].map((x) => indexAtPosition(x, byX))).toEqual([0, 1, 1, 2]);
  // The last entry begins no span, so its position is the end of the last span.
  expect([0, 1, 2].map((index) => positionAtIndex(index, byX))).toEqual([0, 100, 400]);
});

it('steps through short and long series and stops at their ends', () => {
  expect(indexAfterStep('earlier', undefined, 3)).toBe(1);
  expect(indexAfterStep('later', 2, 3)).toBe(2);
  // A step is a fiftieth of the series, here 100 entries, and at least one.
  expect(indexAfterStep('earlier', 4999, 5000)).toBe(4899);
  expect(indexAfterStep('oldest', 7, 10)).toBe(0);
});

it('tells a series by its ends and extremes', () => {
  // The entry without a number counts neither as lowest nor as highest.
  const { first, last, lowest, highest } = chartExtremes(series(3, Number.NaN, -2, 9, 4)) ?? {};
  expect([first, last, lowest, highest].map((entry) => entry?.y)).toEqual([3, 4, -2, 9]);
  expect(chartExtremes([])).toBeUndefined();
});
