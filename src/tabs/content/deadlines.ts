import {
  type AirdropTask,
  isPastDeadline,
  isTradeTask,
  parseIsoTime,
} from '@frontend/explore-content';
import { useHasPassed } from '@frontend/hooks';
import { getLogger } from '@frontend/logger';
import { parseISO } from 'date-fns/parseISO';
import { useMemo } from 'react';

const logger = getLogger('airdrop');

export const isPastDate = isPastDeadline;

/** Unlike the content package's check, it is right from the first render, and follows a new date. */
export const useDeadlineCheck = (deadline: string | undefined): boolean =>
  useHasPassed(parseIsoTime(deadline ?? ''));

/** `start` is in Unix seconds. */
export function hasSubscribedBeforeDeadline(
  start: number | string | undefined,
  deadline: Date,
): boolean {
  if (!start) return false;
  if (Number.isFinite(Number(start))) return Number(start) * 1000 < deadline.getTime();
  logger.error('Error parsing subscription start date', {
    error: new RangeError(`Not a Unix time: ${start}`),
  });
  return false;
}

export function useAirdropTradeStartDate({ tasks }: { tasks: readonly AirdropTask[] }) {
  const start = tasks.find(isTradeTask)?.trade_start_date;
  return useMemo(() => (start ? parseISO(start) : undefined), [start]);
}
