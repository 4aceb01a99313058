/*
 * Checks that exact amounts are cut and not rounded up, so 499.996 reads $499.99, and that whole
 * dollars show no decimals.
 */
import { createAssetFormatter } from '@frontend/formatting-core';
import { getExactAmountOptions } from './useRewardAmountFormatted';

const places = { display_decimals: 2 };

test.each([
  ['USD', 500, '$500'],
  ['USD', 4.68, '$4.68'],
  ['USD', 499.996, '$499.99'],
  ['BTC', 0.0005, '0.0005\u00a0BTC'],
])('of %s, %d reads %s', (asset, amount, text) => {
  const options = { ...getExactAmountOptions(amount), rounding: 'down' } as const;
  expect(createAssetFormatter(asset, places, 'en-US', options)(amount)).toBe(text);
});
