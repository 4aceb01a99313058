/** @jest-environment node */
import { formattedPairName } from '../pairName';
import {
  createDateTimeFormatter,
  currencyNamesByLocale,
  type DateTimeFormatterOptions,
  type DateTimeKind,
  type DateTimeStyle,
  getCurrencyInfoFromFormattedValue,
  getLocalizedCurrencyName,
  getStateCodeFromId,
  getStateCodeFromName,
  toBreakable,
} from '.';

/**
 * Seven minutes into the day in UTC: the hour shows whether midnight is written as 12 or 00, and
 * in New York it is still the evening of March 4.
 */
const AFTER_MIDNIGHT = new Date('2026-03-05T00:07:00Z');

test.each<[string, DateTimeKind, DateTimeStyle, DateTimeFormatterOptions, string]>([
  ['en-US', 'date', 'medium', {}, 'Mar 5, 2026'],
  ['en-US', 'date', 'medium', { year: false }, 'Mar 5'],
  ['en-GB', 'date', 'medium', {}, '5 Mar 2026'],
  ['de-DE', 'date', 'medium', {}, '5. März 2026'],
  ['ja-JP', 'date', 'medium', {}, '2026年3月5日'],
  ['en-US', 'date', 'short', {}, '3/5/26'],
  ['de-DE', 'date', 'short', {}, '5.3.26'],
  ['en-US', 'time', 'short', { hour12: true }, '12:07 AM'],
  ['en-US', 'time', 'short', { hour12: false }, '00:07'],
  ['de-DE', 'datetime', 'medium', {}, '5. März 2026, 00:07'],
  ['en-US', 'datetime', 'medium', { timeZone: 'America/New_York' }, 'Mar 4, 2026, 7:07 PM'],
])('%s writes a %s in style %s with %j as %s', (locale, kind, style, options, text) => {
  // UTC keeps the result independent of the machine's own zone. The row's options come after it,
  // so that a row can name another zone.
  const format = createDateTimeFormatter(locale, kind, style, { timeZone: 'UTC', ...options });
  // Some releases of the platform's locale data put a narrow no-break space before AM and PM,
  // others a plain one.
  expect(format(AFTER_MIDNIGHT).replace(/\u202f/g, ' ')).toBe(text);
});

test('moments may be unix times, and what is no moment gives no text', () => {
  const format = createDateTimeFormatter('en-US', 'date', 'short', { timeZone: 'UTC' });
  // Seconds, not milliseconds, and given as text: midnight UTC on March 5, 2026.
  expect(format({ unixTimestamp: '1772668800' })).toBe('3/5/26');
  // The empty timestamp matters because Number("") is 0, which would otherwise read as a day in
  // 1970.
  expect([undefined, null, new Date('x'), { unixTimestamp: '' }].map(format)).toEqual([
    '',
    '',
    '',
    '',
  ]);
});

test('a time zone that the platform does not know counts as the device’s own', () => {
  const format = (timeZone?: string) =>
    createDateTimeFormatter('en-US', 'datetime', 'short', { timeZone })(AFTER_MIDNIGHT);
  // Two outputs are compared, as the text itself depends on the zone of the machine that runs the
  // test.
  expect(format('Etc/Unknown')).toBe(format());
});

// A minus before the symbol stays with the currency, and an unfinished "5." keeps its mark. Of two
// currencies the first counts, and codes such as 1INCH and API3 keep their digits, which mustn't
// run into the amount.
test.each([
  ['$1,234.50', true, false, '1,234.50', '$'],
  ['-$5.', true, false, '5.', '-$'],
  ['1.234,50 €', false, true, '1.234,50', '€'],
  ['CHF 5', true, true, '5', 'CHF'],
  ['$5 USD', true, false, '5', '$'],
  ['0.08 1INCH', false, true, '0.08', '1INCH'],
  ['1 234 567,5 API3', false, true, '1 234 567,5', 'API3'],
  ['12', undefined, undefined, '12', undefined],
  ['EUR', true, undefined, undefined, 'EUR'],
  ['  ', undefined, undefined, undefined, undefined],
  [undefined, undefined, undefined, undefined, undefined],
])('takes "%s" apart', (text, currencyIsPrimary, currencyIsSeparatedBySpace, value, currency) => {
  const { ...info } = getCurrencyInfoFromFormattedValue(text);
  // `toEqual` treats a field that is undefined like one that is absent, so the rows don't tell
  // these two apart.
  expect(info).toEqual({ currencyIsPrimary, currencyIsSeparatedBySpace, value, currency });
});

describe('currency names', () => {
  // The tables are one shared object. Entries left in it would change what later tests find for
  // Portuguese.
  afterEach(() => {
    delete currencyNamesByLocale['pt-PT'];
    delete currencyNamesByLocale['pt-AO'];
  });

  test('come from the closest table, else the English one, else the code stands', () => {
    // The case of the locale doesn't matter, and a region without its own table borrows the German
    // one. With an underscore the language isn't recognised, so the English name is used.
    expect(getLocalizedCurrencyName('DE-de', 'USD')).toBe('US-Dollar');
    expect(getLocalizedCurrencyName('de-AT', 'USD')).toBe('US-Dollar');
    expect(getLocalizedCurrencyName('de_AT', 'USD')).toBe('US Dollar');
    expect(getLocalizedCurrencyName('en-US', 'BTC')).toBe('BTC');
    expect(getLocalizedCurrencyName('es-ES', 'USD', { capitalize: true })).toBe(
      'Dólar Estadounidense',
    );
    expect(getLocalizedCurrencyName('de_AT', 'USD', { capitalize: true })).toBe('US Dollar');
  });

  test('a language with several tables and none for the region reads in English', () => {
    // A single Portuguese table serves Brazil too. Once the second is added there is no telling
    // which is closer, so English is used; the last expectation needs both tables in place.
    currencyNamesByLocale['pt-PT'] = { USD: 'dólar' };
    expect(getLocalizedCurrencyName('pt-BR', 'USD')).toBe('dólar');
    currencyNamesByLocale['pt-AO'] = { USD: 'dólar' };
    expect(getLocalizedCurrencyName('pt-BR', 'USD')).toBe('US Dollar');
  });
});

test('states are found by name and by number', () => {
  expect(['Texas', 'Atlantis', '', undefined].map(getStateCodeFromName)).toEqual([
    'TX',
    undefined,
    '',
    undefined,
  ]);
  // The number is found as a number or as text. 0 and "" count as no number, and 999 belongs to no
  // state.
  expect([48, '48', 0, '', 999].map(getStateCodeFromId)).toEqual([
    'TX',
    'TX',
    undefined,
    undefined,
    undefined,
  ]);
});

// "constructor" is a name that plain objects inherit, so an action looked up carelessly in one
// would seem to be known. The pair has to come back unchanged.
test.each([
  ['BTC/USD', 'fetch', 'BTC/USD'],
  ['XBT/USD', 'create', 'BTC/USD'],
  ['XBT/USD', 'edit', 'BTC/USD'],
  ['XBT/USD', 'constructor', 'XBT/USD'],
])('the pair %s to %s is %s', (pairName, action, name) => {
  expect(formattedPairName({ pairName, action })).toBe(name);
});

// "_" stands for a no-break space, to make it visible in the rows. The one beside a code of
// letters becomes a plain space, where a line may break; those that group digits or stand beside
// "€" remain.
test.each([
  ['1_234,5_DOGE', '1_234,5 DOGE'],
  ['1_234_1INCH', '1_234 1INCH'],
  ['1_234,50_€', '1_234,50_€'],
  ['1_234', '1_234'],
  ['ARS_5,446,901.94', 'ARS 5,446,901.94'],
  ['-ARS_1_234,50', '-ARS 1_234,50'],
])('%s breaks only beside its code', (amount, expected) => {
  expect(toBreakable(amount.replaceAll('_', '\u00a0'))).toBe(expected.replaceAll('_', '\u00a0'));
});
