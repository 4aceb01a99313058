/*
 * Checks the choice of MoneyGram rates and quotes, the mapping of country codes, and the reading
 * and formatting of dates. The fixtures hold near misses, such as the right currency under the
 * wrong service, so that a looser match would be noticed.
 */
import { getDateTimeFormatter, normalizeDateInput } from './dateTime';
import { findAndTransformMoneyGramFxRate, findMatchingMoneyGramQuote } from './rates';
import { getMoneyGramCountryCode, getPickupCountryCode } from './requests';

const rate = (serviceOptionCode: string, receiveCurrencyCode: string, fxRate: number | string) => ({
  serviceOptionCode,
  sendCurrencyCode: 'USD',
  receiveCurrencyCode,
  fxRate,
});
/**
 * The DIRECT rate for MXN stands first on purpose: a search that ignored the service would return
 * 18 instead of 17.25.
 */
const RATES = [
  rate('DIRECT', 'MXN', 18),
  rate('WILL_CALL', 'USD', 1),
  rate('WILL_CALL', 'MXN', 17.25),
];

// Without a currency the USD row is expected, and an unknown code gives no rate at all instead of
// some default. Numeric rates come out as text.
test.each([
  ['MXN', '17.25'],
  [undefined, '1'],
  ['ZMXN', undefined],
])('for the currency %s the rate is %s', (currency, price) => {
  expect(findAndTransformMoneyGramFxRate(RATES, 'WILL_CALL', currency)?.fx_ask).toBe(price);
});

test('a rate keeps its own expiry, and has one of five minutes otherwise', () => {
  // The clock is pinned so that the default expiry, now plus five minutes, can be compared
  // exactly.
  jest.useFakeTimers({ now: Date.parse('2030-01-01T00:00:00Z') });
  const expiryOf = (expiry?: object) =>
    findAndTransformMoneyGramFxRate(RATES, 'WILL_CALL', 'MXN', expiry)?.fx_rate_expires_at;
  expect(expiryOf()).toBe('2030-01-01T00:05:00.000Z');
  // An empty expiry counts as none, while a given one is passed on unchanged, not rewritten as a
  // full timestamp.
  expect(expiryOf({ serverExpiresAt: '' })).toBe('2030-01-01T00:05:00.000Z');
  expect(expiryOf({ serverExpiresAt: '2030-02-02' })).toBe('2030-02-02');
  jest.useRealTimers();
});

test('a quote for another service is never taken', () => {
  // The transaction id joins service and currency, so the result shows which quote was picked.
  const quote = (serviceOptionCode: string, currencyCode: string) => ({
    serviceOptionCode,
    transactionId: serviceOptionCode + currencyCode,
    send: { currencyCode: 'USD', total: '103' },
    receive: { currencyCode, amount: '100' },
    fxRate: 1,
  });
  const find = (code: string) =>
    findMatchingMoneyGramQuote([quote('DIRECT', 'BTC'), quote('WILL_CALL', 'USD')], {
      serviceOptionCode: 'WILL_CALL',
      receiveCurrencyCode: code,
    })?.transactionId;
  // BTC is quoted only under DIRECT, so asking for it under WILL_CALL must find nothing.
  expect([find('BTC'), find('USD')]).toEqual([undefined, 'WILL_CALLUSD']);
});

test('MoneyGram has codes of its own for the countries that it serves', () => {
  expect(['MX', 'DE', undefined].map(getMoneyGramCountryCode)).toEqual([
    'MEX',
    undefined,
    undefined,
  ]);
  // Supplies only the fields that the function needs here; the cast stands in for the rest of the
  // method.
  const inCountry = (country?: string) =>
    getPickupCountryCode({ asset: 'MXN', models: { readSettings: { country } } } as never);
  // The customer's country decides if it is known. An unserved one gives undefined and does not
  // fall back, while a missing one falls back to Mexico for this MXN method.
  expect(['US', 'DE', undefined].map(inCountry)).toEqual(['USA', undefined, 'MEX']);
});

test.each([
  [undefined, null],
  [' 1700000000 ', { unixTimestamp: 1_700_000_000 }],
  ['  ', null],
  ['soon', null],
  ['2030-01-01T00:00:00Z', new Date(Date.UTC(2030, 0))],
  [Number.POSITIVE_INFINITY, null],
  [{ unixTimestamp: 'x' }, { unixTimestamp: 'x' }],
  [{}, null],
])('the date %j is read as %j', (value, date) => {
  expect(normalizeDateInput(value)).toEqual(date);
  // Even the unreadable inputs must yield some text and not an exception.
  expect(getDateTimeFormatter('en-US')(value)).toBeDefined();
});
