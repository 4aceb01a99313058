import {
  type EarnStrategy,
  formatAprRange,
  getStrategyApy,
  isHybridStrategy,
} from '@frontend/earn-sdk';
import { useFormattingSettings } from '@frontend/formatting-core';
import { getBestPromotion, parseApyValue } from '../../../../markets/earnRates';

type Range = { low?: string; high?: string } | undefined;

const toNumbers = (range: Range) => ({
  low: parseApyValue(range?.low),
  high: parseApyValue(range?.high),
});

/** What a strategy pays, and what it pays instead for now. A vault has one rate, with compounding. */
export function useStrategyRates(strategy: EarnStrategy) {
  const { numberFormat: locale } = useFormattingSettings();
  const apy = getStrategyApy(strategy);
  const usual = isHybridStrategy(strategy)
    ? { low: apy, high: apy }
    : toNumbers(strategy.apr_estimate);
  const promotion = toNumbers(getBestPromotion(strategy.promotions)?.apr_estimate);
  const isPromoted = promotion.high > usual.high;
  return {
    usual: { ...usual, text: formatAprRange(usual, locale) },
    promoted: isPromoted ? formatAprRange(promotion, locale) : undefined,
    /** In percent. */
    highest: isPromoted ? promotion.high : usual.high,
  };
}
