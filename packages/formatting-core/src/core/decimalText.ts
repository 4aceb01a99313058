import Decimal from 'decimal.js';

/** What the formatters take: amounts come from the wire as decimal text. */
export type FormattableValue = number | string | Decimal | null | undefined;

/** A decimal number as its digits, so that formatting can neither lose nor invent one. */
export interface DecimalText {
  negative: boolean;
  whole: string;
  fraction: string;
}

export type Rounding = 'nearest' | 'down' | 'up';

const PLAIN = /^-?(?:0|[1-9]\d*)(?:\.\d+)?$/;
// A longer exponent is no amount, and writing it out would fill the memory.
const DECIMAL = /^[+-]?(?:\d+\.?\d*|\.\d+)(?:e[+-]?\d{1,3})?$/i;
const HALF = '5'.charCodeAt(0);

/** Plain notation of a value, never "1e-7"; nothing for a value that is no finite number. */
export function toPlainText(value: FormattableValue): string | undefined {
  if (value === undefined || value === null) return undefined;
  const text = String(value);
  if (PLAIN.test(text)) return text;
  return DECIMAL.test(text) ? new Decimal(text).toFixed() : undefined;
}

/** A value to compute with, or nothing where `new Decimal` would throw or give no finite number. */
export function parseDecimal(value: FormattableValue): Decimal | undefined {
  const text = toPlainText(value);
  return text === undefined ? undefined : new Decimal(text);
}

export function toDecimalText(value: FormattableValue): DecimalText | undefined {
  const text = toPlainText(value);
  if (text === undefined) return undefined;
  const negative = text.startsWith('-');
  const start = negative ? 1 : 0;
  const point = text.indexOf('.');
  return point === -1
    ? { negative, whole: text.slice(start), fraction: '' }
    : { negative, whole: text.slice(start, point), fraction: text.slice(point + 1) };
}

const ONLY_ZEROS = /^0*$/;

export const isZero = ({ whole, fraction }: DecimalText): boolean =>
  ONLY_ZEROS.test(whole) && ONLY_ZEROS.test(fraction);

/** Places after the point before the first digit that counts; none for a value of 1 or more. */
export const leadingZeros = ({ whole, fraction }: DecimalText): number =>
  whole === '0' ? fraction.search(/[1-9]|$/) : 0;

/** "down" is towards zero, "up" away from it. */
export function roundDecimal(
  value: DecimalText,
  places: number,
  rounding: Rounding = 'nearest',
): DecimalText {
  const { negative, whole, fraction } = value;
  if (fraction.length <= places) return value;
  const kept = fraction.slice(0, places);
  const grows =
    rounding === 'nearest'
      ? fraction.charCodeAt(places) >= HALF
      : rounding === 'up' && !ONLY_ZEROS.test(fraction.slice(places));
  if (!grows) return { negative, whole, fraction: kept };

  const digits = String(BigInt(whole + kept) + 1n).padStart(places + 1, '0');
  const point = digits.length - places;
  return { negative, whole: digits.slice(0, point), fraction: digits.slice(point) };
}

/** Multiplies by a power of ten. */
export function shiftPoint({ negative, whole, fraction }: DecimalText, places: number) {
  const digits =
    places < 0 ? whole.padStart(1 - places, '0') + fraction : whole + fraction.padEnd(places, '0');
  const point = (places < 0 ? Math.max(whole.length, 1 - places) : whole.length) + places;
  return {
    negative,
    whole: digits.slice(0, point).replace(/^0+(?=\d)/, ''),
    fraction: digits.slice(point),
  };
}

export const toText = ({ negative, whole, fraction }: DecimalText): string =>
  (negative ? '-' : '') + whole + (fraction && `.${fraction}`);

/** Drops zeros at the end, down to `minimum` places, and fills up to them. */
export function fitFraction(fraction: string, minimum: number): string {
  let end = fraction.length;
  while (end > minimum && fraction.charAt(end - 1) === '0') end -= 1;
  return fraction.slice(0, end).padEnd(minimum, '0');
}
