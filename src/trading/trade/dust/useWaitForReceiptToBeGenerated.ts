/*
 * Polls the history until a recent sweep shows up or the time is over, and reports either through
 * a callback. The query finds the sweep, one effect announces it, and another runs the timer and
 * switches polling on and off.
 */
import {
  type getPortfolioTransactionsV2,
  selectResult,
  useGetPortfolioTransactionsV2,
} from '@frontend/zweb-internal-handlers';
import { startOfHour, subHours } from 'date-fns';
import { useEffect, useEffectEvent, useState } from 'react';

type Answer = Awaited<ReturnType<typeof getPortfolioTransactionsV2>>;

const POLL_INTERVAL_MS = 1500;

const holdsSweep = (answer: Answer | undefined) =>
  answer !== undefined && selectResult(answer).transactions.length > 0;

interface ReceiptWait {
  timeoutMs: number;
  enabled: boolean;
  onSuccess: () => void;
  onTimeout: () => void;
}

/** A sweep reaches the history a little after it is done. Any recent one is it: there is one a day. */
export function useWaitForReceiptToBeGenerated({ timeoutMs, enabled, ...on }: ReceiptWait): void {
  const [isPolling, setIsPolling] = useState(enabled);
  // Kept from the first render, so the query's parameters don't change with the clock. Opened at
  // 14:40, it asks from 02:00.
  const [openedAt] = useState(Date.now);
  const { data: hasSweep = false } = useGetPortfolioTransactionsV2({
    params: {
      query: {
        areas: ['simple_trading'],
        types: ['dust_sweep'],
        page_size: 1,
        from_time: startOfHour(subHours(openedAt, 12)).toISOString(),
      },
    },
    options: {
      // state.data is the answer before select, hence holdsSweep is applied here again.
      enabled: ({ state }) => isPolling && !holdsSweep(state.data),
      refetchInterval: POLL_INTERVAL_MS,
      select: holdsSweep,
    },
  });
  const isFound = enabled && hasSweep;
  const onSuccess = useEffectEvent(on.onSuccess);
  const onTimeout = useEffectEvent(on.onTimeout);

  useEffect(() => {
    if (isFound) onSuccess();
  }, [isFound]);

  useEffect(() => {
    const isWaiting = enabled && !isFound;
    setIsPolling(isWaiting);
    if (!isWaiting) return;
    const timer = setTimeout(() => {
      setIsPolling(false);
      onTimeout();
    }, timeoutMs);
    // Finding the receipt reruns the effect, and this clears the timer before it can report a
    // timeout.
    return () => clearTimeout(timer);
  }, [enabled, isFound, timeoutMs]);
}
