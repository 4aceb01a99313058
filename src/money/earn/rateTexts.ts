/*
 * Turns a strategy's rates into short texts. The usual and the promoted rate are written the same
 * way, and which of them exist decides whether a rate, a promotion note, both or neither comes
 * back.
 */
import type { EarnStrategy } from '@frontend/earn-sdk';
import { useDateTimeFormatter, usePercentIntervalFormatter } from '@frontend/formatting-core';
import { defineTexts } from '@frontend/monorepo-intl-legacy';
import { getStrategyRates, useIsAprToApyEnabled } from '../../markets/earnRates';

const { useTranslation } = defineTexts({
  'EARN.SELECT_STRATEGY.APR': '{{apr}} APR',
  'EARN.SELECT_STRATEGY.APY': '{{apr}} APY',
  'EARN.SELECT_STRATEGY.PROMOTION_UNTIL': 'Until {{date}}, then {{rate}}',
  'EARN.SELECT_STRATEGY.PROMOTION': 'For a time, instead of {{rate}}',
});

/** What a strategy pays now, where it tells that, and of a promotion, what it pays afterwards. */
export function useDescribeRates() {
  const { t } = useTranslation();
  const format = usePercentIntervalFormatter();
  const formatDay = useDateTimeFormatter('medium', 'date', { year: false });
  const isApyEnabled = useIsAprToApyEnabled();
  return (strategy: EarnStrategy, preferApy = isApyEnabled) => {
    const { usual, promoted } = getStrategyRates(strategy, preferApy);
    // Rates are in percent, the formatter takes fractions: 3 to 5 goes in as 0.03 to 0.05.
    const write = ({ low, high, type }: typeof usual) =>
      t(`EARN.SELECT_STRATEGY.${type}`, { apr: format(low / 100, high / 100) });
    // A usual rate of zero counts as not told.
    const rate = usual.high > 0 ? write(usual) : undefined;
    if (!promoted) return { rate };
    // With no usual rate to return to, the promoted one stands without a note.
    if (!rate) return { rate: write(promoted) };
    return {
      rate: write(promoted),
      promotion: promoted.endsAt
        ? t('EARN.SELECT_STRATEGY.PROMOTION_UNTIL', { date: formatDay(promoted.endsAt), rate })
        : t('EARN.SELECT_STRATEGY.PROMOTION', { rate }),
    };
  };
}
