// An amount being typed is text with "." as its point in every locale: "", "12." or "0.50".

/** More than any balance has, and no more than the figure can show. */
const MAX_WHOLE_DIGITS = 12;

/** The text after a digit or ".", or nothing where the key has no place. */
export function typeKey(amount: string, key: string, maxDecimals: number): string | undefined {
  const [whole = '', fraction] = amount.split('.');
  if (key === '.') {
    return fraction === undefined && maxDecimals > 0 ? `${whole || '0'}.` : undefined;
  }
  if (fraction !== undefined) return fraction.length < maxDecimals ? amount + key : undefined;
  if (whole === '0') return key;
  return whole.length < MAX_WHOLE_DIGITS ? whole + key : undefined;
}

export const deleteLastKey = (amount: string) => (amount === '0.' ? '' : amount.slice(0, -1));

/** Cuts and never rounds, so that the amount is at most what was meant. */
export function limitDecimals(amount: string, maxDecimals: number): string {
  const [whole = '', fraction] = amount.split('.');
  if (fraction === undefined) return amount;
  return maxDecimals > 0 ? `${whole}.${fraction.slice(0, maxDecimals)}` : whole;
}

/** What the backend takes: "12." is "12". Empty while nothing above zero is typed. */
export function sanitizeAmount(amount: string): string {
  if (!/[1-9]/.test(amount)) return '';
  return amount.includes('.') ? amount.replace(/\.?0*$/, '') : amount;
}

/** One number, with at most a currency on either side. A sign or a unit such as "k" is neither. */
const PASTED = /^(?:[A-Z]{0,5}\p{Sc}?)\s*([\d.,'’\s]+?)\s*(?:\p{Sc}|[A-Z]{2,}[A-Zx\d]*)?$/u;
const GROUPED = /^[1-9]\d{0,2}(?:_\d{2,3})*_\d{3}$/;

function findDecimalMark(number: string, decimalSeparator: string): string | undefined {
  const [last, ...earlier] = (number.match(/[.,]/g) ?? []).reverse();
  if (last === undefined || earlier.includes(last)) return undefined;
  // "1,000" alone could be either, and is read the way the customer writes numbers.
  const couldGroup = GROUPED.test(number.replace(last, '_'));
  return couldGroup && last !== decimalSeparator ? undefined : last;
}

/** Reads "$1,234.50" and "1.234,50 €" alike. Gives nothing rather than guess at other text. */
export function parsePastedAmount(
  text: string,
  { decimalSeparator, maxDecimals }: { decimalSeparator: string; maxDecimals: number },
): string | undefined {
  const number = PASTED.exec(text.trim())?.[1];
  if (!number || !/\d/.test(number)) return undefined;
  const mark = findDecimalMark(number, decimalSeparator);
  const [before = '', fraction = ''] = mark ? number.split(mark) : [number];
  const groups = before.replace(/\D/g, '_');
  if (/\D/.test(fraction) || (groups.includes('_') && !GROUPED.test(groups))) return undefined;
  const whole = groups.replace(/_/g, '').replace(/^0+/, '') || '0';
  if (whole.length > MAX_WHOLE_DIGITS) return undefined;
  return limitDecimals(fraction ? `${whole}.${fraction}` : whole, maxDecimals);
}
