/*
 * Reduces a strategy's APR estimate, APY and promotion to the single range that is shown for it. A
 * rate of 0 means that none is known, and each step falls through to the next on it. Groups,
 * badges and the highest rate all build on `getStrategyMaxApyRange`.
 */
import {
  type EarnPromotion,
  type EarnStrategy,
  getStrategyApy,
  isHybridStrategy,
} from '@frontend/earn-sdk';

/** In per cent. */
export interface RateDisplayRange {
  low: number;
  high: number;
  type: 'APR' | 'APY';
  /** It is paid for a time only. */
  isPromotion?: boolean;
}

/** The backend names the one that counts first. */
export const getBestPromotion = (promotions: readonly EarnPromotion[] | undefined) =>
  promotions?.[0];

/**
 * Missing, unreadable and infinite values all become 0, so "n/a" can't spread as NaN through
 * comparisons and maxima.
 */
export function parseApyValue(value: string | number | null | undefined): number {
  const rate = Number(value ?? 0);
  return Number.isFinite(rate) ? rate : 0;
}

/** The rate under which a strategy is offered. */
export function getStrategyMaxApyRange(
  strategy: EarnStrategy | undefined,
  preferApy: boolean,
): RateDisplayRange {
  const preferred = preferApy ? 'APY' : 'APR';
  if (!strategy) return { low: 0, high: 0, type: preferred };

  const promotion = getBestPromotion(strategy.promotions);
  const apy = getStrategyApy(strategy);
  const low = parseApyValue(strategy.apr_estimate?.low);
  const high = parseApyValue(strategy.apr_estimate?.high);
  // The promotion's APY goes first, and the high end of its estimate stands in where that is 0.
  const promoted = parseApyValue(promotion?.apy) || parseApyValue(promotion?.apr_estimate?.high);
  // Measured against the usual APY where there is one, and only otherwise against the APR. A
  // promotion of 2 against a high of 5 is ignored.
  const isPromoted = promoted !== 0 && promoted > (apy || high);
  const only = (rate: number, type: RateDisplayRange['type']) => ({ low: rate, high: rate, type });

  if (preferApy && isPromoted) return { ...only(promoted, 'APY'), isPromotion: true };
  if (preferApy && apy !== 0) return only(apy, 'APY');
  // A vault with an APY of 6 over an APR high of 5 shows 6 as APY, even where an APR is preferred.
  if (isHybridStrategy(strategy) && apy > high) return only(apy, 'APY');
  if (isPromoted) return { ...only(promoted, 'APR'), isPromotion: true };
  // Both ends must be known; a high without a low ends as 0.
  if (low !== 0 && high !== 0) return { low, high, type: preferred };
  return only(0, preferred);
}

/** The best that any of them offers. */
export const getHighestRate = (strategies: readonly EarnStrategy[], preferApy: boolean): number =>
  Math.max(0, ...strategies.map((strategy) => getStrategyMaxApyRange(strategy, preferApy).high));
