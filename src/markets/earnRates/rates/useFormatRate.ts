import { usePercentIntervalFormatter } from '@frontend/formatting-core';
import { useCallback } from 'react';
import { useTranslation } from '../tags/texts';
import type { RateDisplayRange } from './strategyRange';

/** Such as "3–5% APR", or "8% APR for now" where it is promoted. */
export function useFormatRate() {
  const { t } = useTranslation();
  const format = usePercentIntervalFormatter();
  return useCallback(
    ({ low, high, type, isPromotion }: RateDisplayRange): string => {
      const rate = t(`EARN.SHARED_VIEW.${type}`, { amount: format(low / 100, high / 100) });
      return isPromotion ? t('EARN.SHARED_VIEW.PROMOTION', { rate }) : rate;
    },
    [t, format],
  );
}
