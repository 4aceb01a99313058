/*
 * Writes plain numbers, without a currency or code, the way a locale does. The locale and its
 * affixes are looked up once, when a formatter is made; each call then splits the value into
 * decimal digits and lays them out, or gives the fallback.
 */
import { type FormattableValue, type Rounding, toDecimalText } from './decimalText';
import { DEFAULT_FALLBACK } from './fallback';
import { localeOf } from './numberFormat';
import { getNumberAffixes } from './numberPattern';
import { createDecimalFormatter, type SignDisplay } from './numberStyle';

export interface NumberFormatterOptions {
  /** Whole numbers; without a type every digit of the value is shown. */
  type?: 'integer';
  /** Shown also where they are 0. */
  minimumPlaces?: number;
  sign?: SignDisplay;
  rounding?: Rounding;
  notation?: 'compact';
  fallback?: string;
  /**
   * Picks the language of the compact units apart from the locale; without `notation` it has no
   * effect.
   */
  language?: string;
}

export type FormatNumber = (value: FormattableValue) => string;

export function createNumberFormatter(
  numberFormat: string,
  options: NumberFormatterOptions = {},
): FormatNumber {
  const { type, minimumPlaces = 0, sign, rounding, notation, language } = options;
  const locale = localeOf(numberFormat);
  const { format } = createDecimalFormatter({
    locale,
    affixes: getNumberAffixes(locale),
    minimumPlaces,
    maximumPlaces: type === 'integer' ? 0 : Number.POSITIVE_INFINITY,
    rounding,
    sign,
    compactIn: notation && (language ?? locale),
  });
  return (value) => {
    const decimal = toDecimalText(value);
    // Zero is formatted as well, since its digits come as an object; null, NaN or "abc" give the
    // fallback.
    return decimal ? format(decimal) : (options.fallback ?? DEFAULT_FALLBACK);
  };
}

export const createIntegerFormatter = (
  numberFormat: string,
  options?: NumberFormatterOptions,
): FormatNumber => createNumberFormatter(numberFormat, { type: 'integer', ...options });
