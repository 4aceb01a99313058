/** @jest-environment node */
import Decimal from 'decimal.js';
import {
  createIntegerFormatter,
  createNumberFormatter,
  createPercentFormatter,
  createPercentIntervalFormatter,
  decimalPercentTrend,
  getNumberSeparators,
  getPercentSuffix,
  limitSignificantDigits,
  type PercentFormatterOptions,
  setSystemLocale,
} from '.';

/**
 * Looks like a plain space in an editor, hence the escape. It keeps the number and its percent
 * sign on one line.
 */
const NBSP = '\u00a0';

// The fraction is moved two places before it is rounded: "0.01505" is 1.505 and gives 1.51. In the
// row with -0.00001, -0.001 rounds to zero before the sign is chosen, so neither sign appears.
test.each<[string, string | number | undefined, PercentFormatterOptions, string]>([
  ['en-US', 0.25, {}, '25%'],
  ['en-US', '0.01505', {}, '1.51%'],
  ['en-US', 0.07, {}, '7%'],
  ['en-US', '12345.678901', { decimals: 'none' }, '1,234,568%'],
  ['en-US', 0.05, { decimals: 'long' }, '5.00%'],
  ['en-US', 0.05, { decimals: 'narrow' }, '5.0%'],
  ['en-US', -0.00001, { decimals: 'long', sign: 'exceptZero' }, '0.00%'],
  ['en-US', 0.0123, { decimals: 'long', sign: 'exceptZero' }, '+1.23%'],
  ['en-US', 0.004, { decimals: 'none', smallNumber: 'lt' }, '<1%'],
  ['en-US', 0.00009, { smallNumber: 'truncate' }, '0%'],
  ['en-US', 0.00001, { rounding: 'up' }, '0.01%'],
  ['en-US', undefined, { fallback: '' }, ''],
  ['de-DE', -0.1234, {}, `-12,34${NBSP}%`],
  ['tr-TR', 0.5, {}, '%50'],
])('%s writes the fraction %s with %j as %s', (locale, value, options, text) => {
  expect(createPercentFormatter(locale, options)(value)).toBe(text);
});

// Equal ends are found by their texts, not their values: 0.05001 is 5.001 per cent, also reads
// "5%", and so leaves one number. Otherwise the inner percent signs go together with the spaces
// around them, which is why "%5-%10" becomes "%5-10".
test.each([
  ['en-US', 0.05, 0.1, '5-10%'],
  ['fr-FR', 0.05, 0.1, `5-10${NBSP}%`],
  ['tr-TR', 0.05, 0.1, '%5-10'],
  ['en-US', 0.05, '0.05', '5%'],
  ['en-US', new Decimal('0.05'), 0.05001, '5%'],
  ['en-US', undefined, 0.1, '10%'],
  ['en-US', 0.05, undefined, '5%'],
  ['en-US', undefined, undefined, '–'],
])('%s writes the range from %s to %s as %s', (locale, low, high, text) => {
  expect(createPercentIntervalFormatter(locale)(low, high)).toBe(text);
});

test('plain numbers keep every digit, whole ones none behind the point', () => {
  // Passed as text, because a JavaScript number couldn't hold this many digits.
  expect(createNumberFormatter('en-US')('1234567.123456789012345678')).toBe(
    '1,234,567.123456789012345678',
  );
  expect(createIntegerFormatter('de-DE', { sign: 'exceptZero' })('1234.5')).toBe('+1.235');
});

test('the format "system" follows the locale that the app has set', () => {
  setSystemLocale('de-DE');
  expect(getNumberSeparators('system')).toEqual({ decimalSeparator: ',', groupSeparator: '.' });
  expect(getPercentSuffix('system')).toBe(`${NBSP}%`);
  // A locale given by name isn't affected by the one set above.
  expect(getPercentSuffix('en-US')).toBe('%');
});

// Five significant digits are kept unless `decimals` asks for more places. 67123.456 has five
// before the point, so no places remain, or 2 when asked for. 0.00001234567 has four leading zeros
// and gets 5 + 4 = 9 places.
test.each([
  ['67123.456', undefined, '67123'],
  ['67123.456', 2, '67123.46'],
  ['0.00001234567', undefined, '0.000012346'],
  ['1.5', undefined, '1.5'],
  ['12.', undefined, '12.'],
  ['.', 2, '.'],
])('the price %s with %s places is limited to %s', (text, decimals, limited) => {
  expect(limitSignificantDigits(text, decimals)).toBe(limited);
});

test('a change has the tone of its sign', () => {
  // Neither undefined nor "x" converts to a number, and NaN falls back to 0, hence neutral.
  expect([0.1, '-0.1', 0, undefined, 'x'].map(decimalPercentTrend)).toEqual([
    'positive',
    'negative',
    'neutral',
    'neutral',
    'neutral',
  ]);
});
