/*
 * Pins down how limits are read, combined, chosen and rounded, from period lengths to finished
 * rows. The cases use small hand-made methods whose figures can be followed by hand. Most of them
 * guard edge cases: unknown periods, ties, overspending, missing limits and the change to US
 * dollars.
 */
import { METHOD_NAMES } from '../../../core/constants';
import { convertPeriodToHours, getLimitLabel, LimitPeriodHours as Hours } from './limitPeriods';
import {
  getCardLimitRows,
  getDepositLimits,
  getLimitsOfMethod,
  getOwnLimitsOfMethod,
  toEntries,
} from './limitRows';
import { calculateTotalCashDepositLimits } from './limitsByPeriod';
import { findEasyBankTransferMethod } from './rails';

const [DAY, MONTH] = ['86400', '2592000'];
const method = (
  limits: Record<string, { maximum: string; used: string }>,
  limit_type = 'amount',
) => ({
  funding_limits: [{ limit_type, limits }],
});
/**
 * The translation gives back the key and the format only the number, so expectations need no real
 * wording.
 */
const wording = { t: (key: string) => key, format: String };

// The last two cases match no known period: 3600 seconds is one hour and 31536000 is 365 days, and
// both fall back to Daily.
test.each([
  ['', Hours.Transaction],
  ['604800', Hours.Weekly],
  [MONTH, Hours.Monthly],
  ['31526042400', Hours.Lifetime],
  ['3600', Hours.Daily],
  ['31536000', Hours.Daily],
])('%j seconds are the period %d', (seconds, hours) => {
  expect(convertPeriodToHours(seconds)).toBe(hours);
});

test('a period without a label reads as a day', () => {
  // This is the lifetime's 31526042400 seconds counted in hours. The enum's Lifetime is another
  // number, so no label is found and the daily one is used.
  expect(getLimitLabel(8757234 as number, '', wording.t)).toBe('Limits.LimitLabels.Daily');
});

test('combined limits keep the shared periods, the first of equals, and no debt', () => {
  const methods = [
    method({ [DAY]: { maximum: '1000', used: '1200' }, [MONTH]: { maximum: '9000', used: '0' } }),
    method({ [DAY]: { maximum: '1000', used: '5' } }),
    {},
  ];
  // The month is dropped because the second method lacks it, and the method without limits is
  // ignored. Both daily maximums are 1000, so the first keeps its place with 1200 used, and 1000 -
  // 1200 is raised to 0.
  expect(calculateTotalCashDepositLimits(methods, 'EUR')).toEqual({
    currencyAsset: 'EUR',
    limits: { [DAY]: { maximum: '1000.00', used: '1200.00', remaining: '0.00' } },
  });
  // For dollars the 'equiv_amount' limits are read, and none of these methods has any.
  expect(calculateTotalCashDepositLimits(methods, 'USD')).toEqual({ currencyAsset: 'USD' });
});

test('a rail is listed only where its limits are its own, and a wire in US dollars', () => {
  const limits = { [DAY]: { maximum: '1000', used: '0' } };
  const methods = new Map([
    [METHOD_NAMES.BANKING_CIRCLE_SEPA, method(limits)],
    [METHOD_NAMES.BANK_TRANSFER_SWIFT, method(limits, 'equiv_amount')],
  ]);
  // SEPA equals the total of 1000 EUR and is left out. The wire also says 1000, but in dollars,
  // and the asset is part of the comparison.
  expect(getDepositLimits(methods, 'EUR')).toMatchObject([
    ['cashDeposit', { currencyAsset: 'EUR' }],
    ['wireDeposit', { currencyAsset: 'USD' }],
  ]);
  const inDollars = { [DAY]: { maximum: '1100', used: '0' } };
  const inBoth = {
    funding_limits: [
      { limit_type: 'amount', limits },
      { limit_type: 'equiv_amount', limits: inDollars },
    ],
  };
  // Here the wire's own limit is 1100 USD, yet it also has the total's 1000 EUR, so only the cash
  // deposits remain.
  const alike = new Map([
    [METHOD_NAMES.BANKING_CIRCLE_SEPA, inBoth],
    [METHOD_NAMES.BANK_TRANSFER_SWIFT, inBoth],
  ]);
  expect(getDepositLimits(alike, 'EUR').map(([railKey]) => railKey)).toEqual(['cashDeposit']);
  expect(
    findEasyBankTransferMethod(new Map([[METHOD_NAMES.IVY_DEPOSIT, 1]]), 'GBP'),
  ).toBeUndefined();
});

test('limits that are stated in US dollars alone are shown in those', () => {
  const name = METHOD_NAMES.BANKING_CIRCLE_SEPA;
  const sepa = method({ [DAY]: { maximum: '1000', used: '10' } }, 'equiv_amount');
  // The used 10 of 1000 leaves 990.00. SEPA in EUR would read 'amount', finds none, and falls back
  // to dollars.
  const inDollars = { currencyAsset: 'USD', limits: { [DAY]: { remaining: '990.00' } } };
  expect(getLimitsOfMethod(name, sepa, 'EUR')).toMatchObject(inDollars);
  expect(getDepositLimits(new Map([[name, sepa]]), 'EUR')).toMatchObject([
    ['cashDeposit', inDollars],
  ]);
});

test('a method has limits of its own', () => {
  const rolling = [
    { period_hours: 24, max: '128.2', used: '0.2' },
    { period_hours: 48, max: '200' },
  ];
  const own = getOwnLimitsOfMethod({ limits: { maximum: '100', rolling } }, 'EUR');
  // The 48-hour limit is gone, as no known period has that length. The daily one leaves 128.2 -
  // 0.2 = 128.
  expect(toEntries(wording, own)).toMatchObject([
    { periodHours: Hours.Transaction, valueBase: 100 },
    { periodHours: Hours.Daily, value: 128, assetName: 'EUR' },
  ]);
  expect(toEntries(wording, getOwnLimitsOfMethod({}, 'EUR'))).toEqual([]);
});

test('the card’s limits are whole numbers, and only the pay app has them', () => {
  const card = {
    data: { daily_spending_limit: '500', daily_spending_spent: '120.7', card_currency: 'EUR' },
    isLoading: false,
  };
  const methodNames = { singleCardTransaction: 'One', cardTransactionsDaily: 'Daily' };
  // There is no row for a single payment, since the card states no such limit. 500 - 120.7 = 379.3
  // is rounded down, and the asset comes from card_currency because currency is missing.
  expect(getCardLimitRows(wording, card, { methodNames })).toMatchObject([
    { methodName: 'Daily', limits: [{ value: 379, valueBase: 500, assetName: 'EUR' }] },
  ]);
  expect(getCardLimitRows(wording, card, undefined)).toBeUndefined();
});
