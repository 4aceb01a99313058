import { type FormattableValue, type Rounding, toDecimalText } from './decimalText';
import { DEFAULT_FALLBACK } from './fallback';
import { localeOf } from './numberFormat';
import { getNumberAffixes } from './numberPattern';
import { createDecimalFormatter, type SignDisplay } from './numberStyle';

export interface NumberFormatterOptions {
  /** Whole numbers; without a type every digit of the value is shown. */
  type?: 'integer';
  sign?: SignDisplay;
  rounding?: Rounding;
  notation?: 'compact';
  fallback?: string;
  language?: string;
}

export type FormatNumber = (value: FormattableValue) => string;

export function createNumberFormatter(
  numberFormat: string,
  options: NumberFormatterOptions = {},
): FormatNumber {
  const { type, sign, rounding, notation, language, fallback = DEFAULT_FALLBACK } = options;
  const locale = localeOf(numberFormat);
  const { format } = createDecimalFormatter({
    locale,
    affixes: getNumberAffixes(locale),
    minimumPlaces: 0,
    maximumPlaces: type === 'integer' ? 0 : Number.POSITIVE_INFINITY,
    rounding,
    sign,
    compactIn: notation && (language ?? locale),
  });
  return (value) => {
    const decimal = toDecimalText(value);
    return decimal ? format(decimal) : fallback;
  };
}

export const createIntegerFormatter = (
  numberFormat: string,
  options?: NumberFormatterOptions,
): FormatNumber => createNumberFormatter(numberFormat, { type: 'integer', ...options });
