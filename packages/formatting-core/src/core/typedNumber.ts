/** A number being typed, as plain text: "1234.5", which may still be unfinished, "" or "12." */
export type TypedNumber = string;

/** "1,234,567" and "12,34,567", with "_" for each mark. */
const GROUPED = /^[1-9]\d{0,2}(?:_\d{2,3})*_\d{3}$/;
/** Spaces and apostrophes group digits in some countries, and are the decimal mark in none. */
const NUMBER = /^[\d.,'’\s]*$/;

function findDecimalMark(text: string, decimalSeparator: string): string | undefined {
  const [last, ...earlier] = (text.match(/[.,]/g) ?? []).reverse();
  if (last === undefined || earlier.includes(last)) return undefined;
  // "1,000" alone could be either, and is read the way the customer writes numbers.
  const couldGroup = GROUPED.test(text.replace(last, '_'));
  return couldGroup && last !== decimalSeparator ? undefined : last;
}

/**
 * The one reading of what is typed or pasted where a number is asked for. The customer's own mark
 * is the decimal one, and so is the other, except before exactly three digits. Text that isn't one
 * number gives nothing: leaving out what doesn't fit would make 125 of "12,5" or 15 of "1e5".
 */
export function readTypedNumber(text: string, decimalSeparator: string): TypedNumber | undefined {
  if (!NUMBER.test(text)) return undefined;
  const mark = findDecimalMark(text, decimalSeparator);
  const [before = '', fraction] = mark ? text.split(mark) : [text];
  const groups = before.trim().replace(/\D/g, '_');
  if (groups.includes('_') && !GROUPED.test(groups)) return undefined;
  const whole = groups.replace(/_/g, '').replace(/^0+(?=\d)/, '');
  if (fraction === undefined) return whole;
  return /\D/.test(fraction.trim()) ? undefined : `${whole || '0'}.${fraction.trim()}`;
}

const LONGEST = 100;
/** One number, with at most a currency on either side. A sign or a unit such as "k" is neither. */
const WITH_CURRENCY =
  /^(?:[A-Z]{0,5}\p{Sc}?)\s*([\d.,'’\s]*\d[.,]?)\s*(?:\p{Sc}|[A-Z]{2,}[A-Zx\d]*)?$/u;

/** Reads "$1,234.50" and "1.234,50 €" alike. */
export function readPastedNumber(text: string, decimalSeparator: string): TypedNumber | undefined {
  // A clipboard can hold a whole book.
  const number = text.length > LONGEST ? undefined : WITH_CURRENCY.exec(text.trim())?.[1];
  return number === undefined ? undefined : readTypedNumber(number, decimalSeparator);
}

/**
 * Cuts and never rounds, so that the amount is at most what was meant. Where only whole numbers
 * are taken, "12.5" is a mistake and no precise 12.
 */
export function fitTypedNumber(number: TypedNumber, maxDecimals: number): TypedNumber | undefined {
  const [whole = '', fraction] = number.split('.');
  if (fraction === undefined) return number;
  if (maxDecimals > 0) return `${whole}.${fraction.slice(0, maxDecimals)}`;
  return /[1-9]/.test(fraction) ? undefined : whole;
}
