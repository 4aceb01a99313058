/*
 * Returns a function that turns a pending allocation into one line of text: its translated status,
 * followed by the end date without the year.
 */
import { useDateTimeFormatter } from '@frontend/design-system-ui-kit-mobile';
import type { PendingEarnAllocation } from '@frontend/earn-sdk';
import { useTranslation } from './texts';

/** "Unbonding · until Jan 3", where the end is known. */
export function useDescribePending() {
  const { t } = useTranslation();
  const formatDay = useDateTimeFormatter('medium', 'date', { year: false });
  return ({ status, expires_at }: PendingEarnAllocation): string => {
    const state = t(`EARN.PENDING_ALLOCATIONS.STATUS.${status}`);
    // Without an end date the status stands alone, with no separator.
    if (!expires_at) return state;
    const date = formatDay(new Date(expires_at));
    return `${state} · ${t('EARN.PENDING_ALLOCATIONS.DONE_ON', { date })}`;
  };
}
