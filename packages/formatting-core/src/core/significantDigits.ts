import {
  type FormattableValue,
  leadingZeros,
  roundDecimal,
  toDecimalText,
  toText,
} from './decimalText';

const SIGNIFICANT_DIGITS = 5;

/**
 * Cuts the digits of a price that say nothing more. Whole digits and the first `decimals` places
 * always stay, and a text that needs no cut comes back as it was typed.
 */
export function limitSignificantDigits(text: string, decimals = 0): string {
  const value = toDecimalText(text);
  if (!value) return text;
  const wholeDigits = value.whole === '0' ? -leadingZeros(value) : value.whole.length;
  const places = Math.max(SIGNIFICANT_DIGITS - wholeDigits, decimals);
  return value.fraction.length > places ? toText(roundDecimal(value, places)) : text;
}

/** The number of a value that may be decimal text; nothing when it is neither. */
export const parseNumber = (value: FormattableValue): number | undefined =>
  toDecimalText(value) && Number(value);
