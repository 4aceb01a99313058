import { fitTypedNumber, readPastedNumber, readTypedNumber } from '@frontend/formatting-core';

// An amount being typed is text with "." as its point in every locale: "", "12." or "0.50".

/** More than any balance has, and no more than the figure can show. */
const MAX_WHOLE_DIGITS = 12;

const hasRoom = (amount: string) => amount.split('.', 1).join('').length <= MAX_WHOLE_DIGITS;

/** The amount that was typed key by key, with "." as the customer's own mark; nothing if it is none. */
export function readTypedAmount(keys: string, maxDecimals: number): string | undefined {
  const number = readTypedNumber(keys, '.');
  if (number === undefined || !hasRoom(number)) return undefined;
  const amount = fitTypedNumber(number, maxDecimals);
  return maxDecimals > 0 && amount !== number ? undefined : amount;
}

/** What stands beside a number or groups its digits says nothing of how much it is. */
const MEANS_NOTHING = /[\s'’\p{Sc}]/u;

/** A character of a real keyboard as a key: "." for the customer's decimal mark, "," for the other. */
export function toAmountKey(character: string, decimalSeparator: string): string | undefined {
  if (character.length !== 1 || MEANS_NOTHING.test(character)) return undefined;
  if (character === decimalSeparator) return '.';
  return character === '.' ? ',' : character;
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

/** Reads "$1,234.50" and "1.234,50 €" alike. Gives nothing rather than guess at other text. */
export function parsePastedAmount(
  text: string,
  { decimalSeparator, maxDecimals }: { decimalSeparator: string; maxDecimals: number },
): string | undefined {
  const number = readPastedNumber(text, decimalSeparator);
  if (number === undefined || !hasRoom(number)) return undefined;
  return fitTypedNumber(number, maxDecimals)?.replace(/\.$/, '');
}
