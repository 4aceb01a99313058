/** How a number is shown while it is typed. */
export interface NumberFieldFormat {
  decimalSeparator: ',' | '.';
  thousandSeparator?: string;
  maxDecimals?: number;
  /** Before the number, for example a currency's symbol. */
  prefixText?: string;
}

/** A number as plain text, "1234.5", which may still be unfinished: "", "0." */
type PlainNumber = string;

/** Keeps the digits and the first decimal point, without needless zeros in front. */
function tidy(text: string, maxDecimals = Number.POSITIVE_INFINITY): PlainNumber {
  const [whole = '', ...decimals] = text.replace(/[^\d.]/g, '').split('.');
  const tidyWhole = whole.replace(/^0+(?=\d)/, '');
  if (decimals.length === 0 || maxDecimals === 0) return tidyWhole;
  return `${tidyWhole || '0'}.${decimals.join('').slice(0, maxDecimals)}`;
}

/** "1234.5" as the customer reads it: "$1,234.5". */
export function formatNumberField(plain: PlainNumber, format: NumberFieldFormat): string {
  const text = tidy(plain, format.maxDecimals);
  if (text === '') return '';
  const [whole = '', decimals] = text.split('.');
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, format.thousandSeparator ?? '');
  const end = decimals === undefined ? '' : `${format.decimalSeparator}${decimals}`;
  return `${format.prefixText ?? ''}${grouped}${end}`;
}

/** Reads a part of the shown text, in which only the format's own separators can stand. */
const readShown = (text: string, { decimalSeparator }: NumberFieldFormat) =>
  text
    .split(decimalSeparator)
    .map((part) => part.replace(/\D/g, ''))
    .join('.');

/**
 * Reads what was typed or pasted, whose separators need not be the format's: keyboards offer the
 * phone's own. The last separator is the decimal one, unless it can only group thousands.
 */
function readTyped(text: string, { thousandSeparator }: NumberFieldFormat): string {
  const separators = text.match(/[.,]/g) ?? [];
  const last = separators.at(-1);
  if (last === undefined) return text.replace(/\D/g, '');
  const isGrouping =
    separators.length > 1
      ? separators.every((separator) => separator === last)
      : last === thousandSeparator && /^\D*[1-9]\d{0,2}[.,]\d{3}\D*$/.test(text);
  if (isGrouping) return text.replace(/\D/g, '');
  const end = text.lastIndexOf(last);
  return `${text.slice(0, end).replace(/\D/g, '')}.${text.slice(end).replace(/\D/g, '')}`;
}

function commonLength(first: string, second: string, limit: number): number {
  let length = 0;
  while (length < limit && first[length] === second[length]) length += 1;
  return length;
}

const reversed = (text: string) => [...text].reverse().join('');

/** The place in the shown text after a number of digits and decimal points. */
function caretAfter(shown: string, count: number, format: NumberFieldFormat): number {
  let caret = format.prefixText?.length ?? 0;
  for (let left = count; left > 0 && caret < shown.length; caret += 1) {
    if (readShown(shown.charAt(caret), format) !== '') left -= 1;
  }
  return Math.min(caret, shown.length);
}

/** What an edit of the shown text makes of the number, and where the caret stands after it. */
export function editNumberField(
  before: string,
  after: string,
  format: NumberFieldFormat,
): { plain: PlainNumber; caret: number } {
  const shorter = Math.min(before.length, after.length);
  const start = commonLength(before, after, shorter);
  const end = commonLength(reversed(before), reversed(after), shorter - start);
  const removed = before.slice(start, before.length - end);
  const typed = after.slice(start, after.length - end);
  const prefix = format.prefixText?.length ?? 0;

  // An amount pasted over another may begin or end like it, so its separators are read as a whole.
  if (typed.length > 1 && /[.,]/.test(typed)) {
    const pasted = readTyped(after.replace(format.prefixText ?? '', ''), format);
    const plain = tidy(pasted, format.maxDecimals);
    return { plain, caret: formatNumberField(plain, format).length };
  }

  let head = readShown(before.slice(prefix, Math.max(prefix, start)), format);
  const tail = readShown(before.slice(Math.max(prefix, before.length - end)), format);

  // Deleting a separator that only groups digits deletes the digit in front of it.
  if (typed === '' && removed !== '' && readShown(removed, format) === '') head = head.slice(0, -1);

  const edited = head + readTyped(typed, format);
  const plain = tidy(edited + tail, format.maxDecimals);
  const shown = formatNumberField(plain, format);
  const countBeforeCaret = edited === '' ? 0 : tidy(edited, format.maxDecimals).length;
  return { plain, caret: caretAfter(shown, countBeforeCaret, format) };
}

function canonical(plain: PlainNumber): string {
  const [whole = '', decimals = ''] = plain.split('.');
  return `${whole.replace(/^0+/, '')}.${decimals.replace(/0+$/, '')}`;
}

/** "1." and "01.00" are the same number, and nothing is 0. */
export const isSameNumber = (first: PlainNumber, second: PlainNumber): boolean =>
  canonical(first) === canonical(second);
