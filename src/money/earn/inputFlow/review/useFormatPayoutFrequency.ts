/*
 * Turns a payout interval in seconds into a translated phrase, by letting the SDK sort it into a
 * kind and looking that kind up in a key table.
 */
import { formatPayoutFrequency as toFrequency } from '@frontend/earn-sdk';
import { useTranslation } from '../texts';

const KEYS = {
  'bi-weekly': 'BI_WEEKLY',
  'once-a-week': 'ONCE_A_WEEK',
  'twice-a-week': 'TWICE_A_WEEK',
  'less-than-once-a-week': 'LESS_THAN_ONCE_A_WEEK',
  'multiple-times-a-week': 'TIMES_A_WEEK',
} as const;

export function useFormatPayoutFrequency() {
  const { t } = useTranslation();
  return {
    formatPayoutFrequency(seconds: number): string {
      const frequency = toFrequency(seconds);
      // Not every kind carries a number; without one, the count stays undefined.
      const count = 'value' in frequency ? frequency.value : undefined;
      return t(`COMMON.INTERVAL.${KEYS[frequency.kind]}`, { count });
    },
  };
}
