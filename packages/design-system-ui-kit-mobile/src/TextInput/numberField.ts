import {
  fitTypedNumber,
  readPastedNumber,
  readTypedNumber,
  type TypedNumber,
} from '@frontend/formatting-core';

/** How a number is shown while it is typed. */
export interface NumberFieldFormat {
  decimalSeparator: string;
  thousandSeparator?: string;
  maxDecimals?: number;
  /** Before the number, for example a currency's symbol. */
  prefixText?: string;
}

export interface NumberDraft {
  /** Empty while the text is no number that the field takes. */
  plain: TypedNumber;
  /** With "." for the customer's decimal mark. A later digit may change what an earlier mark means. */
  typed: string;
  /** The text, where it can't be taken: it stays as it is, to be mended. */
  refused?: string;
}

const ANY = Number.POSITIVE_INFINITY;

/** "1234.5" as the customer reads it: "$1,234.5". */
export function formatNumberField(plain: TypedNumber, format: NumberFieldFormat): string {
  const { decimalSeparator, thousandSeparator = '', maxDecimals = ANY, prefixText = '' } = format;
  if (plain === '') return '';
  const [whole = '', decimals] = plain.split('.');
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, thousandSeparator);
  const hasDecimals = decimals !== undefined && maxDecimals > 0;
  const end = hasDecimals ? `${decimalSeparator}${decimals.slice(0, maxDecimals)}` : '';
  return `${prefixText}${grouped}${end}`;
}

/** Reads a part of the shown text, in which only the format's own separators can stand. */
const readShown = (text: string, { decimalSeparator }: NumberFieldFormat) =>
  text
    .split(decimalSeparator)
    .map((part) => part.replace(/\D/g, ''))
    .join('.');

const OTHER_MARKS: Record<string, string> = { '.': ',', ',': '.' };

/** "." for the customer's decimal mark and "," for the other; and back again. */
const swapMarks = (text: string, { decimalSeparator }: NumberFieldFormat) =>
  decimalSeparator === ',' ? text.replace(/[.,]/g, (mark) => OTHER_MARKS[mark] ?? mark) : text;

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

/** Where only whole numbers are taken, a decimal mark is none too many only in pasted text. */
function takeTyped(typed: string, maxDecimals = ANY): TypedNumber | undefined {
  const number = readTypedNumber(typed, '.');
  if (number === undefined || (maxDecimals === 0 && number.includes('.'))) return undefined;
  return fitTypedNumber(number, maxDecimals);
}

function takePasted(text: string, { decimalSeparator, maxDecimals = ANY }: NumberFieldFormat) {
  const number = readPastedNumber(text, decimalSeparator);
  return number === undefined ? undefined : fitTypedNumber(number, maxDecimals);
}

export interface Selection {
  start: number;
  end: number;
}

/** How much of a text an edit has left before it and behind it. Among equal digits, only the caret tells. */
export function findEdit(before: string, after: string, selection?: Selection) {
  const shorter = Math.min(before.length, after.length);
  let latestStart = shorter;
  if (selection) {
    const backspaced = Math.max(0, selection.start - (before.length - after.length));
    const isBackspace =
      selection.start === selection.end &&
      after.length < before.length &&
      after === before.slice(0, backspaced) + before.slice(selection.start);
    latestStart = Math.min(shorter, isBackspace ? backspaced : selection.start);
  }
  const start = commonLength(before, after, latestStart);
  // What is typed over a selection may end like it. Some phones first collapse it to its end.
  const behind = selection ? Math.max(0, before.length - selection.end) : shorter;
  const longestEnd = Math.min(shorter - start, behind);
  return { start, end: commonLength(reversed(before), reversed(after), longestEnd) };
}

/**
 * What an edit of the shown text makes of the number, and where the caret stands after it. `draft`
 * is what the last edit gave, if the shown text comes from it; `selection` is that before the edit.
 */
export function editNumberField(
  before: string,
  after: string,
  format: NumberFieldFormat,
  draft?: NumberDraft,
  selection?: Selection,
): NumberDraft & { caret: number } {
  const { prefixText = '', maxDecimals } = format;
  const { start, end } = findEdit(before, after, selection);
  const removed = before.slice(start, before.length - end);
  const added = after.slice(start, after.length - end);
  const text = after.replace(prefixText, '');
  const refuse = (typed: string, behindCaret: number) => {
    const refused = prefixText + swapMarks(typed, format);
    return { plain: '', typed, refused, caret: refused.length - behindCaret };
  };

  // An amount pasted over another may begin or end like it, so its separators are read as a whole.
  const isPasted = added.length > 1 && /\D/.test(added);
  if (isPasted || draft?.refused !== undefined) {
    const typed = swapMarks(text, format);
    const plain = isPasted ? takePasted(text, format) : takeTyped(typed, maxDecimals);
    if (plain === undefined) return refuse(typed, end);
    const shown = formatNumberField(plain, format);
    return { plain, typed: isPasted ? plain : typed, caret: Math.max(0, shown.length - end) };
  }

  let head = readShown(before.slice(prefixText.length, Math.max(prefixText.length, start)), format);
  let tail = readShown(before.slice(Math.max(prefixText.length, before.length - end)), format);
  // Deleting a separator that only groups digits deletes the digit in front of it, or else, where
  // the caret stood there, the one behind it.
  if (added === '' && removed !== '' && readShown(removed, format) === '') {
    if (selection?.end === start && start >= prefixText.length) tail = tail.slice(1);
    else head = head.slice(0, -1);
  } else if (draft && removed === '' && tail === '') head = draft.typed;

  const edited = head + swapMarks(added, format);
  const plain = takeTyped(edited + tail, maxDecimals);
  if (plain === undefined) return refuse(edited + tail, tail.length);
  const shown = formatNumberField(plain, format);
  const countBeforeCaret = tail === '' ? plain.length : (readTypedNumber(edited, '.') ?? '').length;
  return { plain, typed: edited + tail, caret: caretAfter(shown, countBeforeCaret, format) };
}

function canonical(plain: TypedNumber): string {
  const [whole = '', decimals = ''] = plain.split('.');
  return `${whole.replace(/^0+/, '')}.${decimals.replace(/0+$/, '')}`;
}

/** "1." and "01.00" are the same number, and nothing is 0. */
export const isSameNumber = (first: TypedNumber, second: TypedNumber): boolean =>
  canonical(first) === canonical(second);
