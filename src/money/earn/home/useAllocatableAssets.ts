/*
 * Joins the strategies on offer with the customer's portfolio into the list of assets that could
 * be put to earn, and tells an empty list from an unknown one.
 */
import { keepFailure } from '@frontend/hooks';
import { useMemo } from 'react';
import { usePortfolioDetail } from '../../../markets/markets';

import { useOfferedStrategies } from '../openStrategies';
import { getAllocatableAssets } from './allocatableAssets';

export function useAllocatableAssets() {
  const { strategies, ...offered } = useOfferedStrategies();
  const portfolio = usePortfolioDetail({ refetchInterval: null });
  // Whose balances aren't known may hold something all the same.
  const detail = keepFailure(portfolio);
  const assets = useMemo(
    () => getAllocatableAssets(strategies, detail.data?.assets ?? []),
    [strategies, detail.data],
  );
  const isKnown = offered.isKnown && detail.data !== undefined;
  // A failure or a lost connection counts as an error only while something is still unknown; once
  // both sources are known, a failed refresh stays silent.
  const hasFailed = [offered, detail].some(({ isError }) => isError);
  const isOffline = [offered, portfolio].some(({ isPaused }) => isPaused);
  return {
    assets,
    isLoading: offered.isLoading || detail.isLoading,
    /** Without it, an empty list means nothing. */
    isKnown,
    isError: !isKnown && (hasFailed || isOffline),
    refetch: () => Promise.all([offered.refetch(), detail.refetch()]),
  };
}
