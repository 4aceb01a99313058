import type { EarnStrategy } from '@frontend/zweb-internal-handlers';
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
  return (
    locale: string,
    style: 'decimal' | 'percent',
    { minimumFractionDigits = 0, maximumFractionDigits = 2 }: RateFormatOptions,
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
}

const aprFormatter = createFormatterCache();
const apyFormatter = createFormatterCache();

const createRateFormat =
  (getFormatter: typeof aprFormatter) =>
  (fraction: number, locale = 'en', options: RateFormatOptions = {}): string =>
    options.withPercentSymbol === false
      ? getFormatter(locale, 'decimal', options).format(fraction * 100)
      : getFormatter(locale, 'percent', options).format(fraction);

/** Of a fraction: 0.05 is "5%". */
export const formatApr = createRateFormat(aprFormatter);

const formatFiniteApy = createRateFormat(apyFormatter);
export const formatApy: typeof formatFiniteApy = (fraction, ...rest) =>
  formatFiniteApy(Number.isFinite(fraction) ? fraction : 0, ...rest);

/** "3-5.5%". */
export function formatAprRange(
  { low, high }: RateRange,
  locale = 'en',
  options: RateFormatOptions = {},
): string {
  const decimal = aprFormatter(locale, 'decimal', options);
  const highText =
    options.withPercentSymbol === false
      ? decimal.format(high)
      : aprFormatter(locale, 'percent', options).format(high * 0.01);
  return low === high ? highText : `${decimal.format(low)}-${highText}`;
}

export const formatEarnStrategyAPR = ({ apr_estimate }: Pick<EarnStrategy, 'apr_estimate'>) =>
  formatAprRange({ low: Number(apr_estimate?.low ?? 0), high: Number(apr_estimate?.high ?? 0) });

export const formatEarnStrategyAPY = (strategy: EarnStrategy) =>
  formatApy(getStrategyApy(strategy) / 100);
