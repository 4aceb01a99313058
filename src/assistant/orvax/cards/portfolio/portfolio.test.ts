/** @jest-environment node */
import { formatPercentLabel, joinLabels } from './labels';
import { createSparklinePaths } from './sparkline';

const points = (...values: number[]) => ({ chartPoints: values.map((value) => ({ value })) });

// 9.999 and 0.004 are the edges: rounding carries the one up to ten, and leaves nothing of the
// other but a bare zero.
test.each([
  [12, '12%'],
  [100, '100%'],
  [12.345, '12.3%'],
  [12.5, '12.5%'],
  [3.5, '3.5%'],
  [9.999, '10%'],
  [0.004, '0%'],
])('%d is written as %s', (value, label) => expect(formatPercentLabel(value)).toBe(label));

test('labels that say nothing are left out', () => {
  expect(joinLabels(['25%', '', '+3.2%'])).toBe('25% / +3.2%');
  expect(joinLabels([undefined, ''])).toBeUndefined();
});

// For 5 and 10 the lower value lies at the bottom left and the higher at the top right. A lone
// point stands in the middle, and equal values run at half height.
test.each([
  [[5, 10], 'M 6.00 78.00 L 254.00 10.00', ' L 254.00 88.00 L 6.00 88.00 Z'],
  [[7], 'M 130.00 44.00', ' L 130.00 88.00 L 130.00 88.00 Z'],
  [[3, 3], 'M 6.00 44.00 L 254.00 44.00', ' L 254.00 88.00 L 6.00 88.00 Z'],
])('the course of %j', (values, line, closing) =>
  expect(createSparklinePaths(points(...values))).toEqual({ line, fill: line + closing }),
);

test('no course without points', () => expect(createSparklinePaths(points())).toBeUndefined());
