import { keepFailure } from '@frontend/hooks';
import { useMemo } from 'react';
import { usePortfolioDetail } from '../../../markets/markets';

import { useOfferedStrategies } from '../openStrategies';
import { getAllocatableAssets } from './allocatableAssets';

export function useAllocatableAssets() {
  const { strategies, isLoading, isError, refetch } = useOfferedStrategies();
  // Whose balances aren't known may hold something all the same.
  const detail = keepFailure(usePortfolioDetail({ refetchInterval: null }));
  const assets = useMemo(
    () => getAllocatableAssets(strategies, detail.data?.assets ?? []),
    [strategies, detail.data],
  );
  return {
    assets,
    isLoading: isLoading || detail.isLoading,
    isError: isError || detail.isError,
    refetch: () => Promise.all([refetch(), detail.refetch()]),
  };
}
