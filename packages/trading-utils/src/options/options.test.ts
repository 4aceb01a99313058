/** @jest-environment node */
import {
  beautifyValue,
  blackScholes,
  calculateOptionsImpliedVolatility,
  calculateOptionsValue,
  calculateProfitLossAtExpiration,
  calculateProfitLossToday,
  getOptionBreakeven,
  getOptionsGraphPricePoints,
  newtonRaphson,
} from '..';

const NOW = Date.parse('2026-03-01T00:00:00Z');
const IN_A_YEAR = new Date(NOW + 365 * 86_400_000);

beforeEach(() => jest.useFakeTimers({ now: NOW }));
afterEach(() => jest.useRealTimers());

test('prices agree with published figures', () => {
  // Hull, "Options, Futures, and Other Derivatives": a stock at 42 (as its forward price), and a
  // put on a crude oil future.
  const forward = 42 * Math.exp(0.1 * 0.5);
  expect(blackScholes(forward, 40, 0.5, 0.1, 0.2, true)).toBeCloseTo(4.76, 2);
  expect(blackScholes(forward, 40, 0.5, 0.1, 0.2, false)).toBeCloseTo(0.81, 2);
  expect(blackScholes(20, 20, 4 / 12, 0.09, 0.25, false)).toBeCloseTo(1.12, 2);
});

test.each([
  [100, 0.8, 0.5],
  [60, 0.2, 0.05],
  [250, 1.5, 2],
  [100, 0, 1],
  [90, 0.5, 0],
])('call and put at the strike %s keep their parity', (strike, volatility, years) => {
  const price = (isCall: boolean) => blackScholes(100, strike, years, 0.04, volatility, isCall);
  expect(price(true) - price(false)).toBeCloseTo((100 - strike) * Math.exp(-0.04 * years), 10);
  expect(Math.min(price(true), price(false))).toBeGreaterThanOrEqual(0);
});

describe('implied volatility', () => {
  const option = {
    underlyingFuturesPrice: 60_000,
    optionStrikePrice: 65_000,
    lastTradingTime: IN_A_YEAR.toISOString(),
  };
  const solve = (orderFormPrice: number, isCall = true) =>
    calculateOptionsImpliedVolatility({ ...option, isCall, mark_iv: 55, orderFormPrice });

  test.each([0.2, 0.55, 1.4])('a price gives back its volatility of %s', (volatility) => {
    for (const isCall of [true, false]) {
      const price = calculateOptionsValue({ ...option, isCall, volatility });
      expect(solve(price, isCall)).toBeCloseTo(volatility, 4);
    }
  });

  test('a price far from the mark has one, even on the last day', () => {
    const tomorrow = { ...option, lastTradingTime: NOW + 86_400_000, isCall: true };
    const orderFormPrice = calculateOptionsValue({ ...tomorrow, volatility: 2 });
    expect(
      calculateOptionsImpliedVolatility({ ...tomorrow, mark_iv: 55, orderFormPrice }),
    ).toBeCloseTo(2, 4);
  });

  test('a price that no volatility gives has none', () => {
    expect(solve(70_000)).toBeUndefined();
    expect(solve(-1)).toBeUndefined();
    expect(solve(4000, false)).toBeUndefined();
    expect(solve(Number.NaN)).toBeUndefined();
  });

  test('the search ends without a root', () => {
    const search = newtonRaphson(
      (x) => x * x + 1,
      (x) => 2 * x,
      0.5,
      0.00001,
      1000,
    );
    expect(search.converged).toBe(false);
  });
});

test('profit and loss mirror each other between buyer and seller', () => {
  const call = { strikePrice: 100, optionPrice: 5, optionType: 'call', quantity: 2 } as const;
  const atExpiration = (tradeType: 'buy' | 'sell', pricePoint: number) =>
    calculateProfitLossAtExpiration({ ...call, tradeType, pricePoint });
  expect([atExpiration('buy', 110), atExpiration('buy', 90)]).toEqual([10, -10]);
  expect([atExpiration('sell', 110), atExpiration('sell', 90)]).toEqual([-10, 10]);
  const put = { ...call, optionType: 'put', tradeType: 'buy' } as const;
  expect(calculateProfitLossAtExpiration({ ...put, pricePoint: 90 })).toBe(10);

  const today = { ...call, pricePoint: 100, maturity: IN_A_YEAR, volatility: 0.5 };
  // At the money, a year ahead: 100 × (2 N(0.25) − 1) = 19.741.
  expect(calculateProfitLossToday({ ...today, tradeType: 'buy' })).toBeCloseTo(29.483, 3);
  expect(calculateProfitLossToday({ ...today, tradeType: 'sell' })).toBeCloseTo(-29.483, 3);

  // A graph around a low strike begins below zero.
  const low = { ...today, strikePrice: 5, pricePoint: -5, tradeType: 'buy' } as const;
  expect(calculateProfitLossToday(low)).toBe(-10);
  expect(calculateProfitLossToday({ ...low, optionType: 'put' })).toBe(10);
  expect(calculateProfitLossToday({ ...low, pricePoint: Number.NaN })).toBeNaN();

  for (const quantity of [0, undefined, Number.NaN, '2' as unknown as number]) {
    const none = { ...today, tradeType: 'buy', quantity } as const;
    expect([calculateProfitLossAtExpiration(none), calculateProfitLossToday(none)]).toEqual([0, 0]);
  }
});

test('a put breaks even below its strike', () => {
  const option = { strikePrice: 100, optionPrice: 5 };
  expect(getOptionBreakeven({ ...option, optionType: 'put' })).toBe(95);
  expect(getOptionBreakeven({ ...option, optionType: 'call' })).toBe(105);
});

test.each([
  [0, 0],
  [1234.5, 1200],
  [-1234, -1200],
  [0.0456, 0.045],
  [0.987, 0.98],
  [99, 99],
  [100.9, 100],
])('%s is shown as %s', (value, readable) => expect(beautifyValue(value)).toBe(readable));

test('a graph has readable steps, and the prices that matter', () => {
  const prices = { underlyingPrice: 100, strikePrice: 100, breakevenPrice: 105 };
  const even = getOptionsGraphPricePoints(prices);
  expect(even.step).toBe(0.1);
  expect(even.pricePoints).toHaveLength(200);
  expect([even.pricePoints[0], even.pricePoints[1], even.pricePoints[199]]).toEqual([
    90, 90.1, 109.9,
  ]);

  const uneven = getOptionsGraphPricePoints({ ...prices, strikePrice: 110 });
  expect(uneven.step).toBe(0.15);
  expect(uneven.pricePoints).toEqual(expect.arrayContaining([100, 105, 110, 119.85]));
  expect(uneven.pricePoints).toEqual([...uneven.pricePoints].sort((one, other) => one - other));
});
