/*
 * Checks how amounts and days are written in several locales.
 */
import { formatDateMedium, formatNativeAmount, getDisplayAmountParts } from './formats';

// Each row also checks that the split parts join to the same text. In the first, 1234.5678 is at
// least 1, so its 6 decimals are cut to 2 and it rounds to 1,234.57.
test.each([
  [1234.5678, 'USDG', 6, 'en-US', '1,234.57 USDG'],
  [1234.5, 'USDG', 6, 'de-DE', '1.234,50 USDG'],
  [0.12345678, 'BTC', 8, 'de-DE', '0,12345678 BTC'],
  // As euros beside it: "en-NL" writes plain numbers another way.
  [2418.63, 'USDC', 2, 'en-NL', '2,418.63 USDC'],
  [1, 'JPY', 0, undefined, '1 JPY'],
] as const)('%d %s is written in the chosen format', (value, code, decimals, format, text) => {
  expect(formatNativeAmount(value, code, decimals, format)).toBe(text);
  const { integer, decimal } = getDisplayAmountParts(value, decimals, format);
  expect(`${integer}${decimal} ${code}`).toBe(text);
});

// Months count from zero in Date, so the 2 in the middle is March.
test.each([
  ['en-US', 'Mar 2, 2026'],
  ['es-ES', '2 mar 2026'],
] as const)('a day as %s writes it', (dateFormat, text) => {
  expect(formatDateMedium(new Date(2026, 2, 2), dateFormat)).toBe(text);
});
