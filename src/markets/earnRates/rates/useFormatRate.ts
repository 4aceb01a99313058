import { usePercentIntervalFormatter } from '@frontend/formatting-core';
import { useCallback } from 'react';
import { useTranslation } from '../tags/texts';
import type { RateDisplayRange } from './strategyRange';

/** Such as "3–5% APR", or "8% now" for a promotion: the word must not be cut off in a narrow row. */
export function useFormatRate() {
  const { t } = useTranslation();
  const format = usePercentIntervalFormatter();
  return useCallback(
    ({ low, high, type, isPromotion }: RateDisplayRange): string => {
      const amount = format(low / 100, high / 100);
      return t(`EARN.SHARED_VIEW.${isPromotion ? 'PROMOTION' : type}`, { amount });
    },
    [t, format],
  );
}
