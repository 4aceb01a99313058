/** @jest-environment node */
import { getMaxLossValues, getMaxProfitValues } from './limitValues';

/**
 * Strips the choices to bare numbers so that they can be compared as lists.
 */
const valuesOf = (choices: { value: number }[]) => choices.map(({ value }) => value);

// The count of 201 is 200 steps and the leading Infinity. The value 2.5 is already the 25th step
// and adds nothing, while 0.15 is 1.5 tenths and goes in after the first step.
test.each([
  [undefined, 201, [Infinity, 0.1, 0.2]],
  [0, 201, [Infinity, 0.1, 0.2]],
  [Infinity, 201, [Infinity, 0.1, 0.2]],
  [2.5, 201, [Infinity, 0.1, 0.2]],
  [0.15, 202, [Infinity, 0.1, 0.15, 0.2]],
  [0.05, 202, [Infinity, 0.05, 0.1]],
])('a take-profit of %p has its place among the choices', (current, count, start) => {
  const values = valuesOf(getMaxProfitValues(current));
  expect(values).toHaveLength(count);
  expect(values.slice(0, start.length)).toEqual(start);
});

test('a take-profit beyond the last choice follows it', () => {
  expect(valuesOf(getMaxProfitValues(25)).slice(-2)).toEqual([20, 25]);
});

// The steps are 450 divided by the leverage, with halves rounded up: 112.5 becomes 113 at leverage
// 4, and 4.5 becomes 5 at 100.
test.each([
  [1, 450],
  [2, 225],
  [3, 150],
  [4, 113],
  [5, 90],
  [10, 45],
  [20, 23],
  [25, 18],
  [50, 9],
  [100, 5],
])('leverage %p allows a stop-loss of up to %p tenths of a per cent', (leverage, steps) => {
  const values = valuesOf(getMaxLossValues(leverage));
  expect([values.length, values[0], values.at(-1)]).toEqual([steps, -0.1, -steps / 10]);
});

// At leverage 20 the list ends after 23 steps, so -4.5, at 45 tenths, is put at the end.
test('a stop-loss that is no step, or too wide by now, stays a choice', () => {
  expect(valuesOf(getMaxLossValues(10, -0.25)).slice(0, 4)).toEqual([-0.1, -0.2, -0.25, -0.3]);
  expect(getMaxLossValues(10, -2)).toHaveLength(45);
  expect(valuesOf(getMaxLossValues(20, -4.5)).slice(-2)).toEqual([-2.3, -4.5]);
});
