/** @jest-environment node */
import {
  calculateFundingAmount,
  calculateSize,
  floorLastDecimal,
  getMaxOrderSize,
  getMinAvailableAmount,
  getMinOrderSize,
  maxUsdSpendWithinPctBuyExternalRef,
} from './orderSizes';

const methodOf = (asset: string, subclass: string) => ({
  asset: { asset, asset_class: 'currency', subclass },
});
const USD = methodOf('USD', 'fiat');
const EUR = methodOf('EUR', 'fiat');
const BTC = methodOf('BTC', 'crypto');
const USDC = methodOf('USDC', 'stable_coin');
/**
 * One unit is worth 1.08 dollars, so a sum in dollars is divided by asset to get units.
 */
const RATE = { rateFound: true, asset: 1.08, display: 1 / 1.08 } as const;
/**
 * The only level matches leverage 10, as 1 / 10 is 0.1. Its cap is 500,000 / 10 = 50,000 dollars
 * of margin.
 */
const instrument = {
  symbol: 'PF_XBTUSD',
  marginLevels: [{ initialMargin: 0.1, numNonContractUnits: 500_000 }],
};

// Leverage 3 finds no level and gets the default of 100,000, as does EUR without a rate. USDC is
// converted here, though its minimum below is not.
test.each([
  [10, USD, undefined, 50_000],
  [10, BTC, undefined, 50_000],
  [10, EUR, RATE, 50_000 / 1.08],
  [10, USDC, RATE, 50_000 / 1.08],
  [10, EUR, undefined, 100_000],
  [3, USD, undefined, 100_000],
])('at leverage %p the margin has a cap', (leverage, method, rate, cap) => {
  expect(getMaxOrderSize(instrument, leverage, method, rate)).toBe(cap);
});

test.each([
  [USD, RATE, 5],
  [USDC, RATE, 5],
  [BTC, RATE, 5],
  [EUR, RATE, 5 / 1.08],
  [EUR, undefined, 5],
])('an order has a minimum', ({ asset }, rate, minimum) => {
  expect(getMinOrderSize(asset, rate)).toBe(minimum);
});

// The band of 20 % around 100 ends at 120. The sum is 100 * 2 + 101 * 1 = 301; the ask at 125
// stops the walk, so the one at 110 behind it is not counted.
test('the book is followed up to the first price outside the band', () => {
  const spend = (asks: [number, number][], price = 100) =>
    maxUsdSpendWithinPctBuyExternalRef({ asks }, price).maxTradeSize;
  expect(
    spend([
      [100, 2],
      [101, 1],
      [125, 5],
      [110, 4],
    ]),
  ).toBe(301);
  // Quantities of zero or less are skipped without ending the walk, which leaves 102 * 1.
  expect(
    spend([
      [100, 0],
      [101, -1],
      [102, 1],
    ]),
  ).toBe(102);
  expect(spend([[125, 5]])).toBe(0);
  expect(() => spend([])).toThrow('Missing asks');
  expect(() => spend([[1, 1]], 0)).toThrow('refPrice must be > 0');
});

// A fraction of zeros is dropped, not borrowed from the whole part. In 12.10 the fraction 10
// becomes 9 and is padded back to 09. The last case has more digits than a plain number can hold
// exactly.
test.each([
  ['7', '7'],
  ['1.', '1.'],
  ['12.00', '12'],
  ['12.10', '12.09'],
  ['0.5', '0.4'],
  ['0.001', '0.000'],
  ['0.123456789012345678', '0.123456789012345677'],
])('%p lowered by its last digit is %p', (amount, lowered) => {
  expect(floorLastDecimal(amount)).toBe(lowered);
});

test('figures that are missing count for nothing', () => {
  expect(getMinAvailableAmount(undefined, Number.NaN, 50, 20, Infinity)).toBe(20);
  expect(getMinAvailableAmount(undefined, Number.NaN)).toBeUndefined();
  expect([calculateSize(100, 4), calculateSize(100, 0)]).toEqual([25, 0]);
  expect([calculateFundingAmount(2, 3), calculateFundingAmount(0, 3)]).toEqual([6, null]);
  expect(calculateFundingAmount(Number.NaN, 3)).toBeNull();
});
