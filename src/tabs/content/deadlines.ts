/*
 * Answers questions about airdrop dates: whether a deadline has passed, whether a subscription
 * came before it, and when trading starts. Deadlines are compared with backendNow rather than the
 * device's clock.
 */
import { type AirdropTask, isPastDeadline, isTradeTask } from '@frontend/explore-content';
import { useVisibleEffect } from '@frontend/hooks';
import { getLogger } from '@frontend/logger';
import { backendNow } from '@frontend/zweb-request';
import { parseISO } from 'date-fns/parseISO';
import { useMemo, useState } from 'react';

const logger = getLogger('airdrop');

export const isPastDate = (time: string | undefined): boolean => isPastDeadline(time, backendNow());

/** Unlike the content package's check, it is right from the first render, and follows a new date. */
export function useDeadlineCheck(deadline: string | undefined): boolean {
  const [hasPassed, setHasPassed] = useState(() => isPastDate(deadline));
  useVisibleEffect(() => {
    let frame = 0;
    // Looks again on every frame until the deadline passes, then stops; the cleanup cancels the
    // frame still waiting.
    const check = () => {
      if (isPastDate(deadline)) setHasPassed(true);
      else frame = requestAnimationFrame(check);
    };
    // The state's initialiser runs only once, so a changed deadline must be judged anew here, also
    // back to false.
    setHasPassed(isPastDate(deadline));
    if (deadline) check();
    return () => cancelAnimationFrame(frame);
  }, [deadline]);
  return hasPassed;
}

/** `start` is in Unix seconds. */
export function hasSubscribedBeforeDeadline(
  start: number | string | undefined,
  deadline: Date,
): boolean {
  if (!start) return false;
  // Seconds become milliseconds: 1700000000 is compared as 1700000000000. A start exactly at the
  // deadline does not count as before it.
  if (Number.isFinite(Number(start))) return Number(start) * 1000 < deadline.getTime();
  logger.error('Error parsing subscription start date', {
    error: new RangeError(`Not a Unix time: ${start}`),
  });
  return false;
}

/**
 * Memoised on the string, so the Date keeps its identity between renders.
 */
export function useAirdropTradeStartDate({ tasks }: { tasks: readonly AirdropTask[] }) {
  const start = tasks.find(isTradeTask)?.trade_start_date;
  return useMemo(() => (start ? parseISO(start) : undefined), [start]);
}
