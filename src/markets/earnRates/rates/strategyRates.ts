import { type EarnStrategy, getStrategyApy, isHybridStrategy } from '@frontend/earn-sdk';
import { getBestPromotion, parseApyValue, type RateDisplayRange } from './strategyRange';

const YEAR_MS = 365 * 86_400_000;

type Estimate = { low?: string; high?: string } | undefined;

const toRange = (estimate: Estimate, apy: number, preferApy: boolean): RateDisplayRange => {
  const high = parseApyValue(estimate?.high);
  if (apy > 0 && (preferApy || high === 0)) return { low: apy, high: apy, type: 'APY' };
  return { low: parseApyValue(estimate?.low) || high, high, type: preferApy ? 'APY' : 'APR' };
};

function readDate(text: string | undefined): Date | undefined {
  const date = new Date(text ?? Number.NaN);
  return Number.isNaN(date.getTime()) ? undefined : date;
}

export interface StrategyRates {
  usual: RateDisplayRange;
  /** What is paid instead for now, and until when, where that is known. */
  promoted?: RateDisplayRange & { endsAt?: Date };
}

/** What a strategy pays, as its own screens tell it. A vault has one rate, with compounding. */
export function getStrategyRates(strategy: EarnStrategy, preferApy: boolean): StrategyRates {
  const apy = getStrategyApy(strategy);
  if (isHybridStrategy(strategy)) return { usual: { low: apy, high: apy, type: 'APY' } };
  const usual = toRange(strategy.apr_estimate, apy, preferApy);
  const promotion = getBestPromotion(strategy.promotions);
  const promoted = toRange(promotion?.apr_estimate, parseApyValue(promotion?.apy), preferApy);
  return promoted.high > usual.high
    ? { usual, promoted: { ...promoted, endsAt: readDate(promotion?.end_date) } }
    : { usual };
}

/** In per cent, at best over the year to come: a promotion counts for its days alone. */
export function getYearlyRate(strategy: EarnStrategy, preferApy: boolean, now: number): number {
  const { usual, promoted } = getStrategyRates(strategy, preferApy);
  if (!promoted) return usual.high;
  const length = (promoted.endsAt?.getTime() ?? Number.POSITIVE_INFINITY) - now;
  const share = Math.min(1, Math.max(0, length / YEAR_MS));
  return usual.high + (promoted.high - usual.high) * share;
}
