import { roundHalfUp } from '@frontend/formatting-core';
import type { EarnStrategy } from '@frontend/zweb-internal-handlers';
import Decimal from 'decimal.js';
import { getStrategyApy } from '../model/predicates';

/** In percent. */
export interface RateRange {
  low: number;
  high: number;
}

export interface RateFormatOptions {
  maximumFractionDigits?: number;
  minimumFractionDigits?: number;
  withPercentSymbol?: boolean;
}

const MOST_FORMATTERS = 32;

/** Formatters are costly to create, and every row of a long list needs some. */
function createFormatterCache() {
  const formatters = new Map<string, Intl.NumberFormat>();
  const getFormatter = (
    locale: string,
    style: 'decimal' | 'percent',
    minimumFractionDigits: number,
    maximumFractionDigits: number,
  ): Intl.NumberFormat => {
    const key = [locale, style, minimumFractionDigits, maximumFractionDigits].join('|');
    const known = formatters.get(key);
    if (known) return known;
    const created = new Intl.NumberFormat(locale, {
      style,
      minimumFractionDigits,
      maximumFractionDigits,
    });
    formatters.set(key, created);
    const [oldest] = formatters.keys();
    if (formatters.size > MOST_FORMATTERS && oldest !== undefined) formatters.delete(oldest);
    return created;
  };
  /** Of a rate in percent. */
  return (
    percent: Decimal.Value,
    locale: string,
    {
      minimumFractionDigits = 0,
      maximumFractionDigits = 2,
      withPercentSymbol = true,
    }: RateFormatOptions,
  ): string => {
    const rounded = roundHalfUp(percent, maximumFractionDigits);
    const style = withPercentSymbol ? 'percent' : 'decimal';
    const { format } = getFormatter(locale, style, minimumFractionDigits, maximumFractionDigits);
    return format(withPercentSymbol ? Decimal.div(rounded, 100).toNumber() : rounded);
  };
}

const writeApr = createFormatterCache();
const writeApy = createFormatterCache();

/** Of a fraction: 0.05 is "5%". */
export const formatApr = (fraction: number, locale = 'en', options: RateFormatOptions = {}) =>
  writeApr(Decimal.mul(fraction, 100), locale, options);

export const formatApy: typeof formatApr = (fraction, locale = 'en', options = {}) =>
  writeApy(Number.isFinite(fraction) ? Decimal.mul(fraction, 100) : 0, locale, options);

/** "3-5.5%". */
export function formatAprRange(
  { low, high }: RateRange,
  locale = 'en',
  options: RateFormatOptions = {},
): string {
  const highText = writeApr(high, locale, options);
  if (writeApr(low, locale, options) === highText) return highText;
  return `${writeApr(low, locale, { ...options, withPercentSymbol: false })}-${highText}`;
}

export const formatEarnStrategyAPR = ({ apr_estimate }: Pick<EarnStrategy, 'apr_estimate'>) =>
  formatAprRange({ low: Number(apr_estimate?.low ?? 0), high: Number(apr_estimate?.high ?? 0) });

export const formatEarnStrategyAPY = (strategy: EarnStrategy) =>
  formatApy(getStrategyApy(strategy) / 100);
