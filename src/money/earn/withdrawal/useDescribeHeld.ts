/*
 * Describes a held amount by its status, and adds the day it ends when until is set. The day is
 * shown without its year.
 */
import type { HeldAmount } from '@frontend/earn-sdk';
import { useDateTimeFormatter } from '@frontend/formatting-core';
import { useTranslation } from './texts';

/** "Unbonding · until Jan 3", where the end is known. */
export function useDescribeHeld() {
  const { t } = useTranslation();
  const formatDay = useDateTimeFormatter('medium', 'date', { year: false });
  return ({ status, until }: Pick<HeldAmount, 'status' | 'until'>): string => {
    const state = t(`EARN.PENDING_ALLOCATIONS.STATUS.${status}`);
    if (!until) return state;
    const date = formatDay(new Date(until));
    return `${state} · ${t('EARN.PENDING_ALLOCATIONS.DONE_ON', { date })}`;
  };
}
