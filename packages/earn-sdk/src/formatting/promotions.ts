/*
 * Summarises what strategies pay: the span of several rates, the promotions of open strategies,
 * and the rates by reward asset. For promotions, toRange turns the estimates into numbers and
 * getCombinedAPR merges them into one span, which formatAprRange then writes out for the locale.
 */
import { isTruthy } from '@frontend/guards';
import type { EarnStrategy } from '@frontend/zweb-internal-handlers';
import { formatAprRange, type RateRange } from './rates';

/** From the lowest to the highest rate; one that is 0 or no number doesn't count. */
export function getCombinedAPR(ranges: readonly RateRange[]): RateRange {
  // A single NaN would make both Math.min and Math.max return NaN, so such rates have to go before
  // the span is taken.
  const rates = ranges.flatMap(({ low, high }) => [low, high]).filter(isTruthy);
  return rates.length > 0
    ? { low: Math.min(...rates), high: Math.max(...rates) }
    : { low: 0, high: 0 };
}

/**
 * A missing rate becomes NaN here, which getCombinedAPR leaves out, so pass the result through
 * that before using it.
 */
const toRange = (estimate: { low?: string; high?: string } | undefined): RateRange => ({
  low: Number(estimate?.low),
  high: Number(estimate?.high),
});

export type PromotionSummary =
  | { hasPromotion: false }
  | {
      hasPromotion: true;
      promotionAPR: RateRange | undefined;
      promotionAPRFormatted: string | undefined;
      startDate: string | undefined;
      endDate: string | undefined;
    };

/** What the strategies that are open pay with their promotions, from the lowest rate up. */
export function getStrategiesPromoDetails(
  strategies: readonly EarnStrategy[],
  locale = 'en',
  withPercentSymbol = false,
): PromotionSummary {
  const open = strategies.filter(({ can_allocate }) => can_allocate);
  // Only the first promotion of a strategy is considered; a strategy without one adds nothing to
  // the list.
  const promotions = open.flatMap((strategy) => strategy.promotions?.[0] ?? []);
  if (promotions.length === 0) return { hasPromotion: false };

  // A promotion takes the place of its strategy's regular rate: with 2 to 4 regular and 6 to 8
  // promoted, that strategy counts as 6 to 8.
  const combined = getCombinedAPR(
    open.map(({ promotions: [promotion] = [], apr_estimate }) =>
      toRange(promotion ? promotion.apr_estimate : apr_estimate),
    ),
  );
  // A promotion needs both dates to be shown with rates. If none has them, hasPromotion is still
  // true, but the rates and dates are undefined. The dates returned are those of the first dated
  // promotion in the order of the strategies, not the earliest.
  const dated = promotions.filter(({ start_date, end_date }) => start_date && end_date);
  const promoted = getCombinedAPR(dated.map(({ apr_estimate }) => toRange(apr_estimate)));
  const promotionAPR =
    dated.length > 0
      ? {
          low: Math.min(promoted.low, combined.low),
          high: Math.max(promoted.high, combined.high),
        }
      : undefined;
  return {
    hasPromotion: true,
    promotionAPR,
    promotionAPRFormatted:
      promotionAPR && formatAprRange(promotionAPR, locale, { withPercentSymbol }),
    startDate: dated[0]?.start_date,
    endDate: dated[0]?.end_date,
  };
}

/** By reward asset. */
export const getRewardAssetsFlattened = ({
  reward_assets = {},
}: Pick<EarnStrategy, 'reward_assets'>): Record<string, { low?: string; high: string }> =>
  Object.fromEntries(
    Object.entries(reward_assets).flatMap(([asset, rewards]) => {
      // The first kind of reward listed stands for the asset; if it has no estimate, the asset is
      // left out.
      const estimate = Object.values(rewards)[0]?.apr_estimate;
      return estimate ? [[asset, estimate]] : [];
    }),
  );

/** The strategy's own asset first, then the highest rate; nothing unless there are several. */
export function getSortedAPREstimates(strategy: Pick<EarnStrategy, 'asset' | 'reward_assets'>) {
  const estimates = Object.entries(getRewardAssetsFlattened(strategy));
  if (estimates.length < 2) return [];
  const isOwn = ([asset]: (typeof estimates)[number]) => asset === strategy.asset;
  // The own asset counts as 1 and the others as 0, so it leads whatever it pays. Between two
  // others the difference is 0 and the higher rate decides: OWN at 2, LOW at 1 and HIGH at 3
  // become OWN, HIGH, LOW.
  return estimates.toSorted(
    (one, other) =>
      Number(isOwn(other)) - Number(isOwn(one)) || Number(other[1].high) - Number(one[1].high),
  );
}
