/*
 * Pins down how the bounds of a funding amount are gathered, merged and turned into one maximum
 * with a named reason. The first tests call the helpers for periods, presets and bank balance
 * directly; the later ones run the whole calculation on method records from the fixtures. Expected
 * objects leave out periods without a value, which works because toEqual ignores undefined
 * properties.
 */
import Decimal from 'decimal.js';
import { buildMethod, methodRecord } from '../../testing/fixtures';
import type { FundingLimitsRecord, FundingMethodV0 } from '../../types';
import { calculateStaticFees } from '../calculateFundingFees';
import { calculateFundingLimits, capByBankBalance, getAmountPresets } from './maxAndMinLimits';
import {
  calculateDynamicLimits,
  calculateRollingAndDynamicLimits,
  capByLifetime,
  mergeRollingByMin,
  rollingFromDynamicRecords,
  subtractRolling,
} from './rollingLimits';

test('no more is offered than the linked bank holds', () => {
  const limits = { minAmount: 10, maxAmount: 25_000 };
  expect(capByBankBalance(limits, 8250)).toMatchObject({
    maxAmount: 8250,
    maxAmountCapReason: { key: 'availableBalance' },
    maxAmountPresets: { preset100: 8250 },
  });
  // Identity is checked, not just equality: limits that the balance does not tighten come back as
  // the same object.
  expect(capByBankBalance(limits, 30_000)).toBe(limits);
  expect(capByBankBalance(limits, undefined)).toBe(limits);
});

test('dynamic limits are gathered by type and period', () => {
  expect(calculateDynamicLimits({})).toBeUndefined();
  // The keys are periods in seconds: 86400 is a day, and 31526042400 / 3600 = 8757234 hours is the
  // lifetime. The key that is no number and the empty type are expected to vanish, while a type
  // without limits stays with no records.
  const limits = calculateDynamicLimits({
    funding_limits: [
      {
        limit_type: 'amount',
        description: 'Cash',
        limits: { 86400: { maximum: '1000', remaining: '250.5' }, soon: {} },
      },
      {
        limit_type: 'amount',
        limits: {
          172800: { remaining: 7 },
          345600: { remaining: 1 },
          31526042400: { remaining: 900 },
        },
      },
      { limit_type: 'attempt_count' },
      { limit_type: '' },
    ],
  });
  expect(Object.keys(limits ?? {})).toEqual(['Amount', 'EquivAmount', 'AttemptCount']);
  // The second amount entry has no description and must not erase the first one's.
  expect(limits?.Amount.description).toBe('Cash');
  // Two records fit no named period. The 48-hour one comes first, so its 7 is kept and the smaller
  // 1 of the 96-hour one is not.
  expect(rollingFromDynamicRecords(limits?.Amount.records ?? [], 'remaining')).toEqual({
    daily: 250.5,
    lifetime: 900,
    other: { value: 7, periodHours: 48 },
  });
});

test('periods are subtracted, merged and capped one by one', () => {
  // The weekly maximum has no used amount beside it, so no weekly remainder can be given.
  expect(subtractRolling({ daily: 100, weekly: 5 }, { daily: 30.1 })).toEqual({ daily: 69.9 });
  expect(mergeRollingByMin(undefined, undefined)).toBeUndefined();
  // A remainder of 0 is a real value and has to win over 50.
  expect(mergeRollingByMin({ daily: 50 }, undefined, { daily: 0, weekly: 70 })).toEqual({
    daily: 0,
    weekly: 70,
  });
  expect(capByLifetime({ daily: 500, lifetime: 300, transaction: 1000 })).toEqual({
    daily: 300,
    lifetime: 300,
    transaction: 1000,
  });
});

test('what remains joins all three sources, and dollars stay apart', () => {
  const { rolling } = calculateRollingAndDynamicLimits({
    methodModel: methodRecord({
      limits: { rolling: [{ max: '100', used: '30.1', period_hours: 24 }] },
      funding_limits: [{ limit_type: 'equiv_amount', limits: { 86400: { remaining: '1' } } }],
    }),
    limits: {
      daily: '80',
      monthly: '900',
      lifetime: '600',
      funding_limits: [{ limit_type: 'amount', limits: { 604800: { remaining: '200' } } }],
    },
  });
  // Daily is the lower of 100 - 30.1 = 69.9 and 80, weekly comes from the dynamic record, and
  // monthly falls from 900 to the lifetime's 600. The dollar record of 1 must not pull the daily
  // 69.9 down.
  expect(rolling.remaining).toEqual({ daily: 69.9, weekly: 200, monthly: 600, lifetime: 600 });
  expect(rolling.remainingInUSD).toEqual({ daily: 1 });
});

test('presets below the minimum are dropped', () => {
  // A quarter of 20 is 5 and lies below the minimum; the half equals the minimum of 10 and stays.
  expect(getAmountPresets(20, 10)).toEqual({ preset50: 10, preset75: 15, preset100: 20 });
  expect(getAmountPresets(undefined)).toEqual({});
});

const ofWithdrawal = (record: Partial<FundingMethodV0>, limits?: FundingLimitsRecord) =>
  calculateFundingLimits({
    sdkMethod: buildMethod(record, { mode: 'withdraw' }),
    limits,
    userInputs: {},
  });
/**
 * With one argument the balance and the account limit are equal, and the balance is named as the
 * reason because it is listed first.
 */
const balance = (amount: string, limit = amount) => ({ limit: { balance: amount, limit } });
const BITCOIN = { name: 'Bitcoin', asset: 'BTC', fee: '0.0001' };

// Each row expects the maximum, the key of its reason, and the maximum without limits. For the
// coin, 0.3 - 0.0001 leaves 0.2999, and a balance below the fee leaves 0 instead of a negative
// amount. In the overdrawn row 25 - 30 is likewise raised to 0.
test.each<[string, Partial<FundingMethodV0>, FundingLimitsRecord | undefined, unknown[]]>([
  ['nothing bounds it', {}, undefined, [undefined, undefined, undefined]],
  ['cash holds its fee', { fee: '4' }, balance('100'), [100, 'availableBalance', 100]],
  ['a coin leaves room for its fee', BITCOIN, balance('0.3'), [0.2999, 'availableBalance', 0.2999]],
  ['the balance is below the fee', BITCOIN, balance('0.00005'), [0, 'availableBalance', 0]],
  ['places that cannot be sent are cut', {}, balance('10.999'), [10.99, 'availableBalance', 10.99]],
  ['a hold', {}, balance('100', '60'), [60, 'maxAmountFromLimit', 100]],
  [
    'the daily limit',
    {},
    { ...balance('100', '40'), daily: '40' },
    [40, 'remainingFromLimitRollingDaily', 100],
  ],
  [
    'the lifetime limit',
    {},
    { ...balance('100'), lifetime: '5' },
    [5, 'remainingFromLimitRollingLifetime', 100],
  ],
  [
    'the first of equals',
    { limits: { maximum: '40' } },
    { daily: '40' },
    [40, 'maxAmountFromMethod', undefined],
  ],
  [
    'one transaction',
    { limits: { rolling: [{ max: '25', period_hours: 0 }] } },
    balance('100'),
    [25, 'maxPerTransactionFromMethod', 100],
  ],
  [
    'an overdrawn limit',
    { limits: { rolling: [{ max: '25', used: '30', period_hours: 48 }] } },
    balance('100'),
    [0, 'remainingFromMethodRollingOther', 100],
  ],
])('the maximum of a withdrawal: %s', (_name, record, limits, expected) => {
  const { maxAmount, maxAmountCapReason, maxAmountWithoutLimits } = ofWithdrawal(record, limits);
  expect([maxAmount, maxAmountCapReason?.key, maxAmountWithoutLimits]).toEqual(expected);
});

test('the maximum and its fee never exceed the balance', () => {
  const record = { ...BITCOIN, fee_percentage: '37' };
  const inputs = {
    mode: 'withdraw',
    inputAmountType: 'Net',
    methodModel: methodRecord(record),
    fundingDecimals: 8,
  } as const;
  // Two hundred balances, each one hundred-millionth above the last, bring out rounding errors in
  // the last place. The large one added below has 19 significant digits, more than a number can
  // hold.
  const held = [...Array(200).keys()].map((step) => new Decimal(step).div(1e8).plus(1).toFixed());
  for (const amount of [...held, '99999999999.99999999']) {
    const { totalAmount } = calculateStaticFees(
      ofWithdrawal(record, balance(amount)).maxAmount,
      inputs,
    );
    // The fee is added back on top of the maximum, so rounding up anywhere on the way would show
    // here.
    expect(new Decimal(totalAmount).lte(amount)).toBe(true);
  }
});

test('the chosen payment scheme bounds a Plaid deposit in Europe', () => {
  const sdkMethod = buildMethod({ name: 'Plaid Europe (SEPA)', asset: 'EUR' });
  const userInputs = { flowSpecific: { PlaidEUDeposit: { plaidSchema: 'InstantSEPA' } } } as const;
  expect(calculateFundingLimits({ sdkMethod, userInputs }).maxAmountCapReason).toEqual({
    key: 'maxAmountFromCustomConfig',
    value: 100_000,
  });
});
