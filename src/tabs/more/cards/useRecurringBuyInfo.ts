/*
 * Words the title and the next date on the recurring buys card. The title is always returned; the
 * line on the next order is left out when no date can be named.
 */
import type { SanitizedScheduledAction } from '@frontend/cts-core';
import { useNow } from '@frontend/hooks';
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { getNextExecutingScheduledAction } from '../../../trading/trade';
import { useTranslation } from '../texts';

type Action = Pick<SanitizedScheduledAction, 'status' | 'nextOccurrence'>;

/** What the card says of the customer's recurring buys. If all of them are paused, none is next. */
export function useRecurringBuyInfo(scheduledSanitizedActions: readonly Action[]) {
  const { t } = useTranslation();
  const today = useNow('day');
  const titleInfo = t('MORE.CARDS.RECURRING_BUYS.TITLE_V2');
  if (scheduledSanitizedActions.length === 0) {
    return { titleInfo, nextRecurringOrder: t('MORE.CARDS.RECURRING_BUYS.EMPTY_TEXT_V2') };
  }
  const next = getNextExecutingScheduledAction(scheduledSanitizedActions)?.nextOccurrence;
  if (!next) return { titleInfo };
  // `nextOccurrence` is in seconds and `Date` takes milliseconds. Calendar days are counted, not
  // spans of 24 hours.
  const days = differenceInCalendarDays(new Date(Number(next) * 1000), today);
  // A date already past isn't announced.
  if (days < 0) return { titleInfo };
  // Indexed by the number of days: 0 is today and 1 tomorrow. With 3 there is no entry, so the
  // general text gets the amount 3.
  const texts = [
    t('MORE.CARDS.RECURRING_BUYS.NEXT_ORDER.TODAY'),
    t('MORE.CARDS.RECURRING_BUYS.NEXT_ORDER.TOMORROW'),
  ];
  return {
    titleInfo,
    nextRecurringOrder:
      texts[days] ?? t('MORE.CARDS.RECURRING_BUYS.NEXT_ORDER.FUTURE', { amount: days }),
  };
}
