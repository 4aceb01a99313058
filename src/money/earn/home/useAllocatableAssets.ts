import { isAutoEarnStrategy, useAllEarnStrategiesWithAllocation } from '@frontend/earn-sdk';
import { useMemo } from 'react';
import { isBtcVault, useIsBtcVaultEnabled } from '../../../markets/earnRates';
import { usePortfolioDetail } from '../../../markets/markets';

import { getAllocatableAssets } from './allocatableAssets';

export function useAllocatableAssets() {
  const isBtcVaultEnabled = useIsBtcVaultEnabled();
  const { strategies, isLoading, isError, refetch } = useAllEarnStrategiesWithAllocation();
  const detail = usePortfolioDetail({ refetchInterval: null });
  const assets = useMemo(() => {
    const offered = strategies.filter(
      (strategy) => !isAutoEarnStrategy(strategy) && (isBtcVaultEnabled || !isBtcVault(strategy)),
    );
    return getAllocatableAssets(offered, detail.data?.assets ?? []);
  }, [strategies, detail.data, isBtcVaultEnabled]);
  return {
    assets,
    isLoading: isLoading || detail.isLoading,
    // Whose balances aren't known may hold something all the same.
    isError: isError || (detail.isError && !detail.data),
    refetch: () => Promise.all([refetch(), detail.refetch()]),
  };
}
