import { type FormattableValue, parseDecimal } from './decimalText';

export const DEFAULT_FALLBACK = '–';

export const shouldFallback = (value: FormattableValue): boolean =>
  parseDecimal(value) === undefined;
