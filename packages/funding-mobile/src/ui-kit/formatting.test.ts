/*
 * Pins down the exact strings and flags that the kit's text helpers give, as plain function calls
 * without rendering. It covers where a currency symbol goes, how a remaining time is written, and
 * how an account or a recipient is named. Padding, spacing and cut-off points are all part of what
 * is expected.
 */
import { formatClock, formatDuration } from '@frontend/formatting-core/duration';
import { getCurrencySymbolPosition } from './amount/getCurrencySymbolPosition';
import { formatIBAN, formatIdentifier, getPrimaryIdentifier } from './pieces/identifiers';

// The two flags say whether the symbol comes first and whether a space parts it from the amount.
// An unknown currency code and an empty locale both give symbol first, no space.
test.each([
  ['en-US', 'USD', true, false],
  ['de-DE', 'EUR', false, true],
  ['de-CH', 'CHF', true, true],
  ['de-DE', 'NOT A CODE', true, false],
  ['', 'EUR', true, false],
])('places the symbol in %s for %s', (locale, currency, isBefore, hasSpace) => {
  expect(getCurrencySymbolPosition(locale, currency)).toEqual({
    currencyIsPrimary: isBefore,
    currencyIsSeparatedBySpace: hasSpace,
  });
});

test('writes the time that is left without losing days or rounding up', () => {
  expect(formatClock({ minutes: 5, seconds: 7 })).toBe('05:07');
  expect(formatClock({ hours: 1, minutes: 2, seconds: 3 })).toBe('01:02:03');
  // A day is written as 24 hours, because the clock has no part for days.
  expect(formatClock({ days: 1, minutes: 2 })).toBe('24:02:00');
  // The hours are missing, so the two units are days and minutes. The 59 seconds are cut off and
  // don't lift the minutes to 60.
  expect(formatDuration({ days: 2, minutes: 59, seconds: 59 }, 2, 'en-US')).toBe(
    '2 days 59 minutes',
  );
  expect(formatDuration({ hours: 1 }, 6, 'de-DE')).toBe('1 Stunde');
});

test('shows a recipient by the identifier of its kind', () => {
  expect(formatIBAN('DE89370400440532013000')).toBe('DE89 3704 0044 0532 0130 00');
  expect(formatIBAN('')).toBe('');
  expect(formatIdentifier('a'.repeat(16))).toBe('a'.repeat(16));
  // The limit is 16 characters: the 17th is replaced by three dots, while the row above stays
  // whole.
  expect(formatIdentifier('a'.repeat(17))).toBe(`${'a'.repeat(16)}...`);
  expect(getPrimaryIdentifier({ type: 'account', username: '', email: 'a@b.c' })).toBe('a@b.c');
  expect(getPrimaryIdentifier({ type: 'contact_id', email: 'a@b.c' })).toBeUndefined();
});
