import { useAllEarnStrategiesWithAllocation } from '@frontend/earn-sdk';
import { useCallback, useMemo } from 'react';
import { useIsAprToApyEnabled } from '../useIsAprToApyEnabled';
import { isBtcVault, useIsBtcVaultEnabled } from './btcVault';
import { getRatesByAsset, groupStrategies } from './strategyGroups';
import { useFormatRate } from './useFormatRate';

/** The rate that an asset's badge tells; without a text there is no badge. */
export function useAssetEarningStatusBadge({ allocatableOnly = false } = {}) {
  const preferApy = useIsAprToApyEnabled();
  const formatRate = useFormatRate();
  const { strategies, isLoading } = useAllEarnStrategiesWithAllocation();
  const isBtcVaultEnabled = useIsBtcVaultEnabled();
  const rates = useMemo(() => {
    const offered = strategies.filter((one) => isBtcVaultEnabled || !isBtcVault(one));
    // For somebody who allocates, the best rate counts and not what an asset earns already.
    const open = offered.flatMap(({ allocation, ...strategy }) =>
      strategy.can_allocate ? strategy : [],
    );
    return getRatesByAsset(groupStrategies(allocatableOnly ? open : offered), preferApy);
  }, [strategies, allocatableOnly, preferApy, isBtcVaultEnabled]);
  const getBadgeStatusForAsset = useCallback(
    (asset: string) => {
      const range = rates.get(asset);
      return { badgeText: range && formatRate(range) };
    },
    [rates, formatRate],
  );
  return { isLoading, getBadgeStatusForAsset };
}
