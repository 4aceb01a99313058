/** @jest-environment node */
import { entranceOffset } from './LineGraphEntrance';
import { calculateYCoord, lineGraphGeometry, valueUnderFinger } from './lineGraphGeometry';
import { tooltipLeft } from './Tooltip/useChartTooltip';
import { isLargeChange } from './useGridClipPath';

/**
 * The frame spans y from 10 to 110, so its middle is 60, the height expected several times below.
 */
const frame = { left: 0, top: 10, width: 300, height: 100 };
const series = (...values: number[]) => values.map((y, x) => ({ x, y }));

it('glides between the values under the finger', () => {
  const values = [0, 5, 10, 20];
  // Four values across 300 stand 100 apart, so x 250 is position 2.5, halfway between 10 and 20.
  expect(valueUnderFinger(values, 250, 300)).toBe(15);
  expect([-10, 0, 300, 999].map((x) => valueUnderFinger(values, x, 300))).toEqual([0, 0, 20, 20]);
  expect(valueUnderFinger([7], 100, 300)).toBe(7);
});

it('keeps the dot on the line of rising, flat and broken series', () => {
  const rising = lineGraphGeometry(series(-10, 10), frame);
  // Screen y grows downwards, so the lowest value, -10, sits at 110 and the highest at 10.
  expect(rising.line).toBe('M0,110L300,10');
  expect(calculateYCoord(0, rising.range)).toBe(60);

  const flat = lineGraphGeometry(series(5, 5), frame);
  expect(flat.line).toBe('M0,60L300,60');
  expect(calculateYCoord(5, flat.range)).toBe(60);

  // A value that is not a number takes the one before it, which keeps the line unbroken.
  expect(lineGraphGeometry(series(1, Number.NaN, 3), frame).values).toEqual([1, 1, 3]);
  expect(lineGraphGeometry([], frame)).toMatchObject({ line: '', values: [] });
});

it('reveals the graph from the left', () => {
  // The last offset is -300 × 0, which is -0, and `toEqual` tells that from 0.
  expect([entranceOffset(0, 0), entranceOffset(300, 0.5), entranceOffset(300, 1)]).toEqual([
    0, -150, -0,
  ]);
});

it('keeps the tooltip inside the chart', () => {
  // A tooltip of 70 would start at -30, 115 and 260; the first is held at 0 and the last at 300 -
  // 70 = 230.
  expect([5, 150, 295].map((center) => tooltipLeft(center, 70, 300))).toEqual([0, 115, 230]);
});

it('knows a large change from a tick', () => {
  expect([isLargeChange(undefined, 5), isLargeChange(100, 114), isLargeChange(100, 116)]).toEqual([
    false,
    false,
    true,
  ]);
});
