import { hasFailed } from '@frontend/hooks';
import { useMemo } from 'react';
import { usePortfolioDetail } from '../../../markets/markets';

import { useOfferedStrategies } from '../openStrategies';
import { getAllocatableAssets } from './allocatableAssets';

export function useAllocatableAssets() {
  const { strategies, isLoading, isError, refetch } = useOfferedStrategies();
  const detail = usePortfolioDetail({ refetchInterval: null });
  const assets = useMemo(
    () => getAllocatableAssets(strategies, detail.data?.assets ?? []),
    [strategies, detail.data],
  );
  // Whose balances aren't known may hold something all the same.
  const areHoldingsMissing = hasFailed(detail);
  return {
    assets,
    isLoading: isLoading || (detail.isLoading && !areHoldingsMissing),
    isError: isError || areHoldingsMissing,
    refetch: () => Promise.all([refetch(), detail.refetch()]),
  };
}
