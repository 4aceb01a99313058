import { useFormattingSettings } from '@frontend/formatting-core';
import { formatTimeLeft } from '@frontend/formatting-core/duration';
import { useCountdown, useNow } from '@frontend/hooks';
import { differenceInDays } from 'date-fns/differenceInDays';
import { parseISO } from 'date-fns/parseISO';
import { useMemo } from 'react';
import { useAirdropTradeStartDate } from '../../content';
import type { FeaturedCmsItem } from './model';
import { useTranslation } from './texts';

const NO_TASKS: readonly never[] = [];

export function useAirdropDates({ airdrop, deadline }: FeaturedCmsItem) {
  const tradeStart = useAirdropTradeStartDate({ tasks: airdrop?.tasks ?? NO_TASKS });
  return {
    tradeStart,
    deadline: useMemo(() => (deadline ? parseISO(deadline) : undefined), [deadline]),
  };
}

/** "2 days 4 hours", kept current while it is shown. */
export function useFormattedCountdown({ endTimeMs }: { endTimeMs: number }): string {
  return formatTimeLeft(useCountdown(endTimeMs), useFormattingSettings().language);
}

/** How long a campaign runs: to the second before its trades count, and then in whole days, but for the last. */
export function useTradeStatusString(
  tradeStart: Date | undefined,
  deadline: Date | undefined,
): string {
  const { t } = useTranslation();
  const { language } = useFormattingSettings();
  const countdown = useFormattedCountdown({ endTimeMs: deadline?.getTime() ?? 0 });
  const now = useNow();
  const hasStarted = tradeStart !== undefined && tradeStart.getTime() < now;
  if (!hasStarted) return `${t('AIRDROP.TIMER_CARD.TITLE')} ${countdown}`;
  const days = deadline ? differenceInDays(deadline, now) : 0;
  // The last day still has its hours.
  const time = days > 0 ? formatTimeLeft({ days }, language) : countdown;
  return t('AIRDROP.TIMER_CARD.TRADE_STARTED_TITLE', { time });
}
