import { useNumberFormatter } from '@frontend/formatting-core';
import { PREORDER_MIN } from './amount';
import { calculateApproximateShares } from './rules';
import { useTranslation } from './texts';
import type { UpcomingIpo } from './types';

/** How much of the company an amount of dollars is good for, as long as its price isn't fixed. */
export function useSharesText({ priceRange }: Pick<UpcomingIpo, 'priceRange'>) {
  const { t } = useTranslation();
  const format = useNumberFormatter();
  return (amount: string): string => {
    const amountValue = Number(amount);
    // Shares are given out in fractions, and this is none whatever the price will be.
    if (amountValue < Number(priceRange.min)) return t('IPO_ORDER.SHARES_PART');
    const count = calculateApproximateShares({
      amountValue,
      priceRangeMax: Number(priceRange.max),
      preorderMin: PREORDER_MIN,
    });
    return t('IPO_ORDER.SHARES_ABOUT', { count, shares: format(count) });
  };
}
