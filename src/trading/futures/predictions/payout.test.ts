/** @jest-environment node */
import { getPredictAmountPayout, roundToNearestX } from './payout';

// 123 is 2.46 steps of 50, so it goes up to 150 or down to 100. A value already on a step stays
// put in both directions.
test.each([
  [123, 'up', 50, 150],
  [123, 'down', 50, 100],
  [150, 'up', 50, 150],
  [150, 'down', 50, 150],
  [0.45, 'up', 0.05, 0.45],
  [0.15, 'down', 0.05, 0.15],
])('%d rounded %s to steps of %d is %d', (value, direction, step, expected) => {
  expect(roundToNearestX(value, direction, step)).toBe(expected);
});

// The last case lacks a maker fee, which becomes 0.5%: 150 - 0.5 - 5 = 144.5. A fee of 0 counts as
// given.
test.each([
  [undefined, 140],
  [{ takerFee: 0, makerFee: 0 }, 150],
  [{ takerFee: 0.05 }, 144.5],
])('with the fee %j, 100 dollars become %d', (fee, expected) => {
  const prediction = { quoteAmount: '100', takeProfitAmount: 50, leverage: 10, fee };
  expect(getPredictAmountPayout(prediction)).toBe(expected);
});
