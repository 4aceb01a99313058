import { type EarnStrategy, formatAprRange, useEarnClock } from '@frontend/earn-sdk';
import { useFormattingSettings } from '@frontend/formatting-core';
import { getStrategyRates, getYearlyRate } from '../../../../markets/earnRates';

/** What a strategy pays, and what it pays instead for now. */
export function useStrategyRates(strategy: EarnStrategy) {
  const { numberFormat: locale } = useFormattingSettings();
  const { usual, promoted } = getStrategyRates(strategy, false);
  return {
    /** Not every strategy tells it. */
    usual: usual.high > 0 ? formatAprRange(usual, locale) : undefined,
    promoted: promoted && { rate: formatAprRange(promoted, locale), endsAt: promoted.endsAt },
    /** In percent, at best over a year. */
    yearly: getYearlyRate(strategy, false, useEarnClock()),
  };
}
