/*
 * Turns the time left until the next payout into a translated sentence, letting the unit and value
 * of that time choose the text key.
 */
import { getPayoutGranularity, useAutoEarnMetadata, useNextPayouts } from '@frontend/earn-sdk';
import { useNow } from '@frontend/hooks';
import { useTranslation } from './texts';

const SUFFIXES = {
  days: ['DAY', 'DAYS'],
  hours: ['HOUR', 'HOURS'],
  minutes: ['MINUTE', 'MINUTES'],
} as const;

/**
 * Seconds leave early because SUFFIXES has no entry for them. A value of 1 hour gives HOUR, while
 * 2 hours give HOURS.
 */
export function matchPayoutLangKey({ value, kind }: ReturnType<typeof getPayoutGranularity>) {
  if (kind === 'seconds') return 'SECONDS';
  const [one, other] = SUFFIXES[kind];
  return value === 1 ? one : other;
}

/** When the next payout comes; nothing where none is due. */
export function usePayoutTimeMessage(kind: 'flex' | 'bonded' = 'flex'): string | undefined {
  const { t } = useTranslation();
  const { isAutoEarnPaused } = useAutoEarnMetadata();
  const payout = useNextPayouts()[kind];
  const now = useNow();
  // Comes before the pause check, so a paused account without a payout gets no message.
  if (!payout) return undefined;
  // Staking goes on paying.
  if (isAutoEarnPaused && kind === 'flex') return t('AUTOEARN.REWARDS.PAYOUT_PAUSED');
  const left = getPayoutGranularity(payout, now);
  return t(`EARN.HOMEV2.PAYOUT_DETAILS.${matchPayoutLangKey(left)}`, { count: left.value });
}
