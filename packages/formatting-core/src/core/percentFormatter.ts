import { type FormattableValue, type Rounding, shiftPoint, toDecimalText } from './decimalText';
import { DEFAULT_FALLBACK, shouldFallback } from './fallback';
import { localeOf } from './numberFormat';
import type { FormatNumber } from './numberFormatter';
import { getPercentAffixes } from './numberPattern';
import { createDecimalFormatter, type SignDisplay, type SmallNumber } from './numberStyle';

export interface PercentFormatterOptions {
  /** "precise" is for rates that are paid often, of which each is small. */
  decimals?: 'flex' | 'long' | 'narrow' | 'none' | 'precise';
  sign?: SignDisplay;
  smallNumber?: Exclude<SmallNumber, 'significantDigits'>;
  rounding?: Rounding;
  fallback?: string;
}

const PLACES = {
  flex: [0, 2],
  long: [2, 2],
  narrow: [1, 1],
  none: [0, 0],
  precise: [2, 4],
} as const;

/** Percentages are handed over as fractions: 0.25 is shown as 25 per cent. */
export function createPercentFormatter(
  numberFormat: string,
  options: PercentFormatterOptions = {},
): FormatNumber {
  const { decimals = 'flex', fallback = DEFAULT_FALLBACK, ...style } = options;
  const [minimumPlaces, maximumPlaces] = PLACES[decimals];
  const locale = localeOf(numberFormat);
  const { format } = createDecimalFormatter({
    locale,
    affixes: getPercentAffixes(locale),
    minimumPlaces,
    maximumPlaces,
    ...style,
  });
  return (value) => {
    const decimal = toDecimalText(value);
    return decimal ? format(shiftPoint(decimal, 2)) : fallback;
  };
}

const keepOnePercentSign = (range: string) =>
  range.charAt(0) + range.slice(1, -1).replace(/\s*%\s*/g, '') + range.slice(-1);

export function createPercentIntervalFormatter(
  numberFormat: string,
  options: PercentFormatterOptions = {},
) {
  const format = createPercentFormatter(numberFormat, { ...options, decimals: 'flex' });

  return (low: FormattableValue, high: FormattableValue): string => {
    if (shouldFallback(low)) return format(high);
    const [lowText, highText] = [format(low), format(high)];
    return shouldFallback(high) || lowText === highText
      ? lowText
      : keepOnePercentSign(`${lowText}-${highText}`);
  };
}

/** What follows the number in a percentage; nothing where the sign stands before it. */
export const getPercentSuffix = (numberFormat: string): string =>
  getPercentAffixes(localeOf(numberFormat))
    .none.after.map(({ value }) => value)
    .join('');

/** 1 above zero, -1 below it, else 0. */
export const getPercentSign = (value: FormattableValue): number => Math.sign(Number(value)) || 0;

export type PercentTrend = 'positive' | 'negative' | 'neutral';

/** The tone of a change, for arrows and texts. */
export function decimalPercentTrend(change: FormattableValue): PercentTrend {
  const sign = getPercentSign(change);
  if (sign === 0) return 'neutral';
  return sign > 0 ? 'positive' : 'negative';
}
