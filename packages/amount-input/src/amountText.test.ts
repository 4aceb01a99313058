/** @jest-environment node */
import { createAssetFormatter } from '@frontend/formatting-core';
import { deleteLastKey, parsePastedAmount, readTypedAmount, sanitizeAmount } from './amountText';
import { toHeroParts } from './heroParts';

// The columns are keys, decimals allowed, text shown and text ordered. A single comma is a decimal
// mark in "12,5" and "0,125" but groups digits in "1,250".
test.each([
  ['', 2, '', ''],
  ['007', 2, '7', '7'],
  ['.5', 2, '0.5', '0.5'],
  ['100.', 2, '100.', '100'],
  ['100.00', 2, '100.00', '100'],
  ['0.00', 2, '0.00', ''],
  ['0.00000001', 8, '0.00000001', '0.00000001'],
  ['12,5', 2, '12.5', '12.5'],
  ['0,125', 8, '0.125', '0.125'],
  ['1,250', 2, '1250', '1250'],
  ['1,250.5', 2, '1250.5', '1250.5'],
  ['1.250,5', 2, '1250.5', '1250.5'],
  ['20,000', 0, '20000', '20000'],
  ['12.', 0, '12', '12'],
])('the keys %s at %i decimals show "%s" and order "%s"', (keys, decimals, shown, ordered) => {
  // The second check starts from the shown text, not the keys: "100.00" keeps its zeros on screen
  // and loses them in the order.
  expect(readTypedAmount(keys, decimals)).toBe(shown);
  expect(sanitizeAmount(shown)).toBe(ordered);
});

// A decimal too many is refused here and not cut, as "1.234" shows at two decimals. The last row
// has 13 whole digits, one above the limit.
test.each([
  ['1.2.3', 8],
  ['1.234', 2],
  ['20000.5', 0],
  ['1e5', 0],
  ['12a', 2],
  ['1234567890123', 2],
])('the keys %s at %i decimals are no amount', (keys, decimals) => {
  expect(readTypedAmount(keys, decimals)).toBeUndefined();
});

// "0." is cleared in one step, so no lone zero stays behind, while "12." loses only its point.
test('the last digit goes with its point', () => {
  expect(['0.', '12.', '12', ''].map(deleteLastKey)).toEqual(['', '12', '1', '']);
});

// The mark settles what is ambiguous: "1,000" is a thousand where "." is the mark and one where
// "," is. Unlike typed keys, pasted decimals beyond the limit are cut, so nine become eight.
test.each([
  ['$1,234.50', '.', '1234.50'],
  ['1.234,50 €', '.', '1234.50'],
  ['1,234.50', ',', '1234.50'],
  ['1\u202f234,5', ',', '1234.5'],
  ['CHF 1’234.50', '.', '1234.50'],
  ['1,00,000', '.', '100000'],
  ['1,000', '.', '1000'],
  ['1,000', ',', '1.000'],
  ['1.000', ',', '1000'],
  ['0.125', ',', '0.125'],
  ['12,5', '.', '12.5'],
  [' .5 BTC\n', '.', '0.5'],
  ['0.123456789', '.', '0.12345678'],
  ...['', 'abc', '-5', '1e5', '5k', '2M', '1.2.3', '12 34', '5 or 6', '1234567890123'].map(
    (text) => [text, '.', undefined],
  ),
])('pasting %j where the mark is "%s" gives %s', (text = '', decimalSeparator = '', amount) => {
  expect(parsePastedAmount(text, { decimalSeparator, maxDecimals: 8 })).toBe(amount);
});

// Decimals may be dropped only if they are zeros: "12.00" gives "12", but "12.5" would lose value
// and is refused.
test.each([
  ['12.00', '12'],
  ['1,200', '1200'],
  ['12.5', undefined],
])('pasting %s where only whole numbers are taken gives %s', (text, amount) => {
  expect(parsePastedAmount(text, { decimalSeparator: '.', maxDecimals: 0 })).toBe(amount);
});

// No amount is drawn as zero. The rows with 0.999 and with ten decimals show that the fraction is
// kept as typed and never rounded.
test.each([
  [undefined, 'USD', 'en-US', '0', '$', true],
  ['1234.50', 'USD', 'en-US', '1,234.50', '$', true],
  ['12.', 'USD', 'en-US', '12.', '$', true],
  ['0.999', 'USD', 'en-US', '0.999', '$', true],
  ['25000', 'JPY', 'en-US', '25,000', '¥', true],
  ['1234.5', 'EUR', 'de-DE', '1.234,5', '€', false],
  ['1234.0000000001', 'DOT', 'de-DE', '1.234,0000000001', 'DOT', false],
])('%s %s in %s is drawn as %s', (amount, asset, locale, value, currency, currencyIsPrimary) => {
  const format = createAssetFormatter(asset, undefined, locale);
  expect(toHeroParts(amount, format)).toMatchObject({ value, currency, currencyIsPrimary });
});
