/** @jest-environment node */
import type { BorvikLoan } from '@frontend/zweb-internal-handlers';
import { findNearestDueLoan, resolveLoanDueDate } from './dueDates';
import {
  bucketPortfolioValue,
  calculateWeightedApr,
  getMarginHealth,
  isInMarginCall,
} from './loanHealth';

// The limits belong to the worse side: 80 percent is 0.8, which isn't above the healthy limit, and
// so is a warning. An empty or absent level becomes NaN, which counts as danger but not as a
// margin call, while a real 0 is both.
test.each([
  ['80.01', 'healthy', false],
  ['80', 'warning', true],
  ['40', 'danger', true],
  ['0', 'danger', true],
  ['', 'danger', false],
  [undefined, 'danger', false],
])('a margin level of %s percent is %s, and a margin call: %s', (level, health, isCalled) => {
  expect(getMarginHealth(Number.parseFloat(level ?? '') / 100)).toBe(health);
  expect(isInMarginCall(level)).toBe(isCalled);
});

const start_ts = '2026-01-31T10:00:00Z';

// An end date that can't be read falls back to the start and the term: 30 days from 31 January
// 2026 pass the 28 days of February and end on 2 March. A term given as text or below zero yields
// no date.
test.each([
  [{ start_ts, end_ts: 'soon', period_days: 30 }, '2026-03-02T10:00:00.000Z'],
  [{ start_ts, end_ts: '2026-02-07T00:00:00Z', period_days: 30 }, '2026-02-07T00:00:00.000Z'],
  [{ start_ts, period_days: '30' as never }, undefined],
  [{ start_ts, period_days: -1 }, undefined],
  [{ period_days: 30 }, undefined],
])('%j falls due on %s', (loan, date) => {
  expect(resolveLoanDueDate(loan)?.toISOString()).toBe(date);
});

test('the next loan to fall due is the nearest that is not past, or else the first', () => {
  jest.useFakeTimers({ now: new Date('2026-03-01') });
  const past = { end_ts: '2026-02-01' };
  const later = { end_ts: '2026-05-01' };
  const next = { end_ts: '2026-04-01' };
  // The copy of next has the same date. toBe compares identity, so this also checks that the first
  // of two equal loans wins.
  expect(findNearestDueLoan([past, later, next, { ...next }], Date.now())).toBe(next);
  expect(findNearestDueLoan([past, {}], Date.now())).toBe(past);
  expect(findNearestDueLoan([], Date.now())).toBeUndefined();
  jest.useRealTimers();
});

const loan = (amount: string, rate: string) =>
  ({ quantity: { amount: { value: amount } }, rate: { value: rate } }) as BorvikLoan;

test('the rate over all loans weighs each by its amount', () => {
  // 3000 × 0.08 + 1000 × 0.12 is 360, and 360 / 4000 is 0.09. The loan whose amount isn't a number
  // is skipped and doesn't spoil the sum.
  const loans = [loan('3000', '0.08'), loan('1000', '0.12'), loan('x', '0.5')];
  expect(calculateWeightedApr(loans, 4000)).toBeCloseTo(0.09);
  expect(calculateWeightedApr(loans, 0)).toBeUndefined();
  expect(calculateWeightedApr([], 4000)).toBeUndefined();
});

test('analytics hear of a portfolio’s size only roughly', () => {
  // 1000, 10,000 and 50,000 each fall into the bucket that starts with them, not the one that ends
  // there.
  const values = [0, 1000, 10_000, 50_000, -5, Number.NaN, undefined];
  expect(values.map(bucketPortfolioValue)).toEqual([
    '<1k',
    '1k-10k',
    '10k-50k',
    '50k+',
    undefined,
    undefined,
    undefined,
  ]);
});
