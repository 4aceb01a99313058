/*
 * Tells which values cannot be read as decimal numbers, and what replaces them.
 */
import { type FormattableValue, toDecimalText } from './decimalText';

export const DEFAULT_FALLBACK = '–';

export const shouldFallback = (value: FormattableValue): boolean =>
  toDecimalText(value) === undefined;
