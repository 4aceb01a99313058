/*
 * Decides whether a trade may be followed by a spin, and limits how often the server is asked. The
 * time of the last answer is kept in storage, and the history is requested only when the game can
 * be opened and that time is old enough.
 */
import { useNow } from '@frontend/hooks';
import { useSpinGameHistory, useTradeSuccessFetchedAtStorage } from '@frontend/rewards-core';
import { differenceInDays } from 'date-fns';
import { useEffect } from 'react';
import { useOptionalRoute } from '../../../../base/navigation';

const DAYS_BETWEEN_CHECKS = 30;

/**
 * The limit is exclusive and counts whole days, so day 30 is still too early and day 31 is due.
 */
export const isSpinCheckDue = (checkedAt: string | null, now: number): boolean =>
  !checkedAt || differenceInDays(now, new Date(checkedAt)) > DAYS_BETWEEN_CHECKS;

/** Nothing while the game can't be opened. */
export function useNavigateToSpinGame() {
  const openPrimer = useOptionalRoute('SpinGamePrimer');
  return openPrimer && (() => openPrimer({ source: 'trade' }));
}

export function useShowSpinToWin({ wasEdited }: { wasEdited?: boolean } = {}) {
  const hasGame = useNavigateToSpinGame() !== undefined;
  const { tradeSuccessFetchedAt, setTradeSuccessFetchedAt } = useTradeSuccessFetchedAtStorage();
  const today = useNow('day');
  const mayFetch = hasGame && isSpinCheckDue(tradeSuccessFetchedAt, today);
  const { data, isLoading, isRefreshing } = useSpinGameHistory(mayFetch);
  // The time is saved only once data has arrived, so a failed request leaves the check due.
  useEffect(() => {
    if (data && mayFetch) setTradeSuccessFetchedAt(new Date().toISOString());
  }, [data, mayFetch, setTradeSuccessFetchedAt]);

  const isOffered = hasGame && !wasEdited;
  return {
    spinToWinLoading: isOffered && (isLoading || isRefreshing),
    shouldShowSpinToWinCard: isOffered && data?.status === 'can_play_first_time',
  };
}
