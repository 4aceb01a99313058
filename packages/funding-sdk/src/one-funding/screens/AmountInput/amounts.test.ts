/*
 * Checks the amount rules as plain functions, with no form or screen: how typed text becomes an
 * amount of the asset, which problem is reported for it, which presets follow a deposit and when a
 * threshold is exceeded.
 */
import Decimal from 'decimal.js';
import { getExceedsIntendedBeneficiaryThreshold } from '../shared/infoPieces';
import { calculateReturningUserAmounts } from './amountPresets';
import { getAmountProblem, toInputAmount } from './amountRules';

test.each([
  ['2.01', true, '1'],
  ['2.0102', true, '1.01'],
  ['5.', false, '5'],
  ['', false, undefined],
])(
  '%s (in the display currency: %s) is %s of the asset',
  (amount, isUsingDisplayCurrency, result) => {
    // Two units of the display currency make one of the asset. 2.01 halves to 1.005, an exact tie
    // that is rounded down to 1, while 2.0102 halves to 1.0051 and becomes 1.01.
    const conversion = {
      fromDisplayCurrencyToOriginalAsset: (text: string) => new Decimal(text).div(2),
      fundingDecimals: 2,
    };
    expect(toInputAmount({ amount, isUsingDisplayCurrency }, conversion)?.toFixed()).toBe(result);
  },
);

test.each([
  ['0', 'incomplete'],
  ['4.99', 'belowMinimum'],
  ['5', undefined],
  ['5.001', 'tooPrecise'],
  ['100', undefined],
  ['100.01', 'aboveLimit'],
])('between 5 and 100, %s is %s', (amount, type) => {
  const limits = { minAmount: 5, maxAmount: 100 };
  expect(getAmountProblem(new Decimal(amount), limits, 2)?.type).toBe(type);
  // Without limits even an amount that would pass stays incomplete.
  expect(getAmountProblem(new Decimal(amount), undefined, 2)?.type).toBe('incomplete');
});

const DEFAULTS = [250, 100, 50, 20];

// From 33 come 41.25, 33, 24.75 and 16.5, raised to 45, 35, 25 and 20. In the last row only 100
// and 75 lie between 60 and 110, which is one too few.
test.each([
  [33, undefined, undefined, [45, 35, 25, 20]],
  [10, undefined, undefined, [15, 10, 5]],
  [12, undefined, undefined, DEFAULTS],
  [100, 100, undefined, [100, 75, 50]],
  [100, 110, 60, DEFAULTS],
])('presets after a deposit of %s, at most %s, at least %s', (last, max, min, presets) => {
  expect(calculateReturningUserAmounts(last, DEFAULTS, max, min)).toEqual(presets);
});

// An amount equal to the threshold doesn't exceed it, and neither 0 nor text that is no number
// acts as a threshold.
test.each([
  [{ amount: '1000' }, '1000.01', true],
  [{ amount: '1000' }, 1000, false],
  [0, 5, false],
  ['none', 5, false],
])('a threshold of %j is exceeded by %s: %s', (threshold, amount, isExceeded) => {
  expect(getExceedsIntendedBeneficiaryThreshold({ threshold }, amount)).toBe(isExceeded);
});
