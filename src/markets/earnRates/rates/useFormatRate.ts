import { usePercentIntervalFormatter } from '@frontend/formatting-core';
import { useCallback } from 'react';
import { useTranslation } from '../tags/texts';
import type { RateDisplayRange } from './strategyRange';

/** Such as "3–5% APR". */
export function useFormatRate() {
  const { t } = useTranslation();
  const format = usePercentIntervalFormatter();
  return useCallback(
    ({ low, high, type }: RateDisplayRange): string =>
      t(`EARN.SHARED_VIEW.${type}`, { amount: format(low / 100, high / 100) }),
    [t, format],
  );
}
