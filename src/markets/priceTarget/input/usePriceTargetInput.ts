/*
 * Cleans price texts and offers edits on the current one. Each edit builds a new text from the
 * value, cleans it and hands it to onValueChange.
 */
import { limitSignificantDigits } from '@frontend/formatting-core';
import { useCallback } from 'react';
import type { Precision } from '../precision';

const MAX_WHOLE_DIGITS = 10;

/** Whatever was typed or pasted, as a price: one separator, and no more digits than fit. */
export function sanitizePrice(text: string, { maxDecimals, minDecimals }: Precision): string {
  // Only the first separator counts; the parts after it are joined, so "1.2.3" is read as 1.23
  // before the limits apply.
  const [digits = '', ...fractions] = text
    .replaceAll(',', '.')
    .replace(/[^\d.]/g, '')
    .split('.');
  // "007" becomes "7", and a text without whole digits, such as ".5", gets a 0 in front.
  const whole = digits.replace(/^0+/, '').slice(0, MAX_WHOLE_DIGITS) || '0';
  if (fractions.length === 0) return whole;
  const fraction = fractions.join('').slice(0, maxDecimals);
  return limitSignificantDigits(`${whole}.${fraction}`, minDecimals);
}

export function usePriceTargetInput({
  value,
  onValueChange,
  maxDecimals,
  minDecimals,
}: Precision & { value: string; onValueChange: (value: string) => void }) {
  const sanitizeValue = useCallback(
    (text: string) => sanitizePrice(text, { maxDecimals, minDecimals }),
    [maxDecimals, minDecimals],
  );
  return {
    sanitizeValue,
    onAddDigit: (digit: string) => onValueChange(sanitizeValue(value + digit)),
    onAddDecimal: () => onValueChange(sanitizeValue(`${value}.`)),
    // Deleting the last digit of "5" leaves an empty text, which becomes "0".
    onDelete: () => onValueChange(sanitizeValue(value.slice(0, -1))),
  };
}
