/*
 * Checks the helpers behind the Latin American screens: conversion at an exchange rate, validation
 * and tidying of typed values, and the small choices of what to show. Most cases are tables of
 * input and expected output run against plain functions; the field builder is a hook and so goes
 * through renderHook. One quote, RATE, serves both the credited amount check and the conversions,
 * so changing its prices changes the expected numbers of both.
 */
import { renderHook } from '@testing-library/react';
import { buildMethod } from '../../../core/testing/fixtures';
import {
  convertFees,
  convertLimits,
  getCopFlowSpecificState,
  getFxRateParamsForMethod,
  getTaxId,
  isCreditedAtRate,
  maskExceptLast4,
  maskPixKey,
} from '../../../core/utils';
import { formatTimeLeft } from '../shared/CountdownTill';
import { getSortFnForPreOrderedKeys } from './bankDetailRows';
import {
  type CustomInput,
  getValidationSchema,
  tidyInput,
  useUiFormFieldsForCustomInputs,
} from './customInputs';
import { buildFeeItem } from './useFxMethodInstructionsScreen';

/**
 * Reais for one dollar. The expected deposit figures follow from the bid of 5.5 and the withdrawal
 * figures from the ask of 5.4.
 */
const RATE = { fx_quote_id: 'Q', fx_base: 'USD', fx_quote: 'BRL', fx_bid: '5.5', fx_ask: '5.4' };

// The conversion option turns the base currency from USD into USDC for the same method. A method
// that is already in USD needs no conversion and gets no payload.
test.each([
  [
    { name: 'PayAmigo (PIX)', asset: 'BRL' },
    {},
    'Deposit',
    { currency: 'BRL', fx_currency: 'USD' },
  ],
  [
    { name: 'PayAmigo (PIX)', asset: 'BRL' },
    { enableBrlStablecoinConversion: true },
    'Deposit',
    { currency: 'BRL', fx_currency: 'USDC' },
  ],
  [{ name: 'ACH (Dart Bank)', asset: 'USD' }, {}, 'Deposit', undefined],
])('the rate of %j with %j', (record, fxBaseCurrencyOptions, direction, payload) => {
  // Spreading an undefined payload adds no key, so the third case expects only asset, method and
  // direction.
  expect(getFxRateParamsForMethod(buildMethod(record), { fxBaseCurrencyOptions })).toEqual({
    asset: record.asset,
    method: record.name,
    direction,
    ...(payload && { payload }),
  });
});

// At the bid, 550 / 5.5 = 100 USD. An amount of 91.5 is still accepted, so the check leaves room
// below the exact figure, while 99999 and 0 are refused. USDC is not the base of this quote, and
// there 5 passes although it is far from 100.
test.each([
  ['USD', '100', true],
  ['USD', '91.5', true],
  ['USD', '99999', false],
  ['USD', '0', false],
  ['USDC', '5', true],
])('550 reais that bring %s %s are taken as true: %s', (asset, amount, isTrue) => {
  expect(isCreditedAtRate({ asset, amount }, '550', RATE)).toBe(isTrue);
});

// Deposit: 98 / 5.5 = 17.818 becomes 17.81 and 100 / 5.5 = 18.181 becomes 18.18, both downwards.
// Withdrawal: 98 / 5.4 = 18.148 becomes 18.15 and 100 / 5.4 = 18.518 becomes 18.52, both upwards.
// In both directions net and fee still add up to the total.
test('amounts are converted at the price of their direction, and never in the customer’s favour', () => {
  const fees = {
    inputAmount: '100',
    feeAmount: '2',
    netAmount: '98',
    totalAmount: '100',
    feeDetails: { fee: '2', appliedFeeCapType: 'Standard', calculationMode: 'Static' },
  } as const;
  const convert = (mode: 'deposit' | 'withdraw') =>
    convertFees(fees, { mode, rate: RATE, decimals: 2 });
  // The fee of 2 / 5.5 = 0.3636 is expected as 0.37, not 0.36, which is also 18.18 - 17.81.
  expect(convert('deposit')).toMatchObject({
    netAmount: '17.81',
    feeAmount: '0.37',
    totalAmount: '18.18',
    fxBaseAsset: 'USD',
  });
  expect(convert('withdraw')).toMatchObject({
    netAmount: '18.15',
    feeAmount: '0.37',
    totalAmount: '18.52',
  });

  // Maximum is a string and remaining a number on purpose: both come out as strings, 10 * 5.4 = 54
  // and 5 * 5.4 = 27. Only the row of type amount is converted; the equiv_amount row has to keep
  // its figures.
  const limits = { 86400: { maximum: '10', remaining: 5 } };
  const funding_limits = ['amount', 'equiv_amount'].map((limit_type) => ({ limit_type, limits }));
  expect(convertLimits({ daily: '10', limit: { limit: '10' }, funding_limits }, '5.4')).toEqual({
    daily: '54',
    limit: { limit: '54' },
    funding_limits: [
      { limit_type: 'amount', limits: { 86400: { maximum: '54', remaining: '27' } } },
      { limit_type: 'equiv_amount', limits },
    ],
  });
});

// The number ending in 34 fails as a cpf, where its last check digit would have to be 5, but
// passes as a pix_key, which is not held to that check. Empty type fields pass too, and a phone
// without its leading plus does not.
test.each<[Partial<Record<CustomInput, string>>, boolean]>([
  [{ cpf: ' 11.222.333/0001-81 ' }, true],
  [{ cpf: '111.444.777-34' }, false],
  [{ pix_key: '11144477734' }, true],
  [{ pix_key_type: '', account_type: '', document_type: '' }, true],
  [{ document_number: 'AB-123', account_number: ' 123 ' }, true],
  [{ phone: '5511987654321' }, false],
])('a form with %j passes: %s', (values, passes) => {
  // The schema is built from just the fields of the case. The extra key, other, must not make it
  // fail and must be gone from the parsed data.
  const schema = getValidationSchema(Object.keys(values) as CustomInput[]);
  // Without a schema, success stays undefined and matches neither true nor false, so a missing
  // schema fails the case instead of slipping through.
  const { success, data } = schema?.safeParse({ ...values, other: 1 }) ?? {};
  expect(success).toBe(passes);
  // Parsing removes only the spaces at the ends; dots, slashes and dashes inside the value stay.
  // Taking those out is the work of tidyInput.
  const trimmed = Object.entries(values).map(([name, value]) => [name, value.trim()]);
  if (passes) expect(data).toEqual(Object.fromEntries(trimmed));
});

// The empty default for cpf has to beat the remembered 1, so the fallback must test for undefined
// and not for an empty string. The name unknown yields no field, and clabe, which has no override,
// gets the remembered 2.
test('a field takes its override before what the flow remembers, even an empty one', () => {
  const names = ['cpf', 'unknown', 'clabe'];
  const overrides = { cpf: { defaultValue: '', isReadOnly: true } };
  const { result } = renderHook(() =>
    useUiFormFieldsForCustomInputs({ cpf: '1', clabe: '2' }, names, overrides),
  );
  expect(result.current).toEqual([
    { fieldName: 'cpf', defaultValue: '', isDisabled: false, isReadOnly: true },
    { fieldName: 'clabe', defaultValue: '2', isDisabled: false, isReadOnly: false },
  ]);
});

// What is removed depends on the field. A cbu of digits loses its spaces while an alias keeps its
// dot, a phone keeps its plus, a curp is put in capitals, and a document number loses its dots but
// keeps the dash before its last digit.
test.each<[CustomInput, string, string]>([
  ['cpf', '111.444.777-35', '11144477735'],
  ['clabe', '032 180 00011835971 9', '032180000118359719'],
  ['cbu', '12345674 12345678901233', '1234567412345678901233'],
  ['cbu', 'mi.alias', 'mi.alias'],
  ['curp', 'gode 561231 gr8', 'GODE561231GR8'],
  ['phone', '+55 (41) 98765-4321', '+5541987654321'],
  ['document_number', '1.053.812.345', '1053812345'],
  ['document_number', '900.123.456-7', '900123456-7'],
])('a %s typed as "%s"', (name, typed, expected) => {
  expect(tidyInput(name, typed)).toBe(expected);
});

/**
 * Builds the terms in a short form; the last argument is the fee as text, and leaving it out means
 * that no such text is known.
 */
const fee = (isWithdrawal: boolean, hasFee: boolean, isFirstDepositFree: boolean, text = '') =>
  ({ isWithdrawal, hasFee, isFirstDepositFree, fee: text }) as const;

// A withdrawal without a fee, or with one whose text is empty, gets no item. A deposit without a
// fee says so. With a fee but no text, a first free deposit keeps its title and drops the sentence
// that would name the price. The last case shows that the free first deposit has no effect on
// withdrawals.
test.each([
  [fee(true, false, false, 'R$2'), []],
  [fee(false, false, true, 'R$2'), ['NoFeeTitle', 'NoFeeText']],
  [fee(false, true, true), ['FeeFirstFreeTitle']],
  [fee(true, true, false), []],
  [fee(true, true, true, 'R$2'), ['FeeTitle', 'FeeText']],
])('the fee of %j is told as %j', (terms, expected) => {
  const item = buildFeeItem((key) => key.replace(/.*\./, ''), terms);
  expect([item?.title, item?.text].filter(Boolean)).toEqual(expected);
});

// PIX picks BR1 although the residence is AR. A method without a country of its own uses the
// residence and, with none given, yields AR1, the first entry. SPEI finds no number for its
// country and gives an empty value; it must not fall back to the number of another country.
test('the tax number is that of the method’s country, or else of the residence', () => {
  const tax_id = ['AR', 'BR'].map((country) => ({ country, value: `${country}1` }));
  expect(getTaxId({ tax_id, country: 'AR' }, 'PayAmigo (PIX)').value).toBe('BR1');
  expect(getTaxId({ tax_id, country: 'AR' }, 'Other').value).toBe('AR1');
  expect(getTaxId({ tax_id }, 'Other').value).toBe('AR1');
  expect(getTaxId({ tax_id, country: 'AR' }, 'PayAmigo (SPEI)').value).toBe('');
});

// An empty object is truthy, so a plain check for presence would take it for a chosen bank. The
// result must be undefined there, with the account details still found under the withdrawal flow.
test('an empty choice of a bank gives way to the other direction’s account', () => {
  const bankAccountDetails = { account_number: '1' };
  expect(
    getCopFlowSpecificState({
      PayAmigoCopDeposit: { selectedBank: {} as never },
      PayAmigoCopWithdrawal: { bankAccountDetails },
    }),
  ).toEqual({ selectedBank: undefined, bankAccountDetails });
});

// Of the unlisted keys, x comes before y both in the input and in the result.
test('rows keep the order of their keys, and the unlisted come last', () => {
  const { sortFn } = getSortFnForPreOrderedKeys(['alias', 'bank_name']);
  expect(['x', 'bank_name', 'y', 'alias'].sort(sortFn)).toEqual(['alias', 'bank_name', 'x', 'y']);
});

// Four characters or fewer are shown whole, and five get one dot in front. The e-mail keeps its
// first three and last two characters before the @ and its whole domain.
test('keys show their end, and times what is left of them', () => {
  expect([undefined, '1234', '12345'].map(maskExceptLast4)).toEqual([undefined, '1234', '•2345']);
  expect(maskPixKey('rafael.moreira@example.com')).toBe('raf...ra@example.com');
  // Measured from 0, so the first argument is the time left in milliseconds. Part seconds are
  // dropped (59.9 gives 00:59), a time already past stops at 00:00, hours appear only when there
  // are some, and they may need three digits: 360,000 seconds are 100 hours.
  const left = [3725.5, 59.9, -1, 360_000].map((seconds) => formatTimeLeft(seconds * 1000, 0));
  expect(left).toEqual(['01:02:05', '00:59', '00:00', '100:00:00']);
});
