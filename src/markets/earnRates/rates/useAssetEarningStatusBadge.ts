import { isAutoEarnStrategy, useAllEarnStrategiesWithAllocation } from '@frontend/earn-sdk';
import { useCallback, useMemo } from 'react';
import { useIsAprToApyEnabled } from '../useIsAprToApyEnabled';
import { isBtcVault, useIsBtcVaultEnabled } from './btcVault';
import { getRatesByAsset, groupStrategies } from './strategyGroups';
import { useFormatRate } from './useFormatRate';

interface Options {
  /** The best that is open, and not what an asset earns already. */
  allocatableOnly?: boolean;
  /** What an asset earns by itself, whatever else it could earn. */
  autoEarnOnly?: boolean;
}

/** The rate that an asset's badge tells; without a text there is no badge. */
export function useAssetEarningStatusBadge({
  allocatableOnly = false,
  autoEarnOnly = false,
}: Options = {}) {
  const preferApy = useIsAprToApyEnabled();
  const formatRate = useFormatRate();
  const { strategies, isLoading } = useAllEarnStrategiesWithAllocation();
  const isBtcVaultEnabled = useIsBtcVaultEnabled();
  const rates = useMemo(() => {
    const offered = strategies.filter((one) => isBtcVaultEnabled || !isBtcVault(one));
    if (autoEarnOnly) {
      // Whether anything is held plays no part.
      const byThemselves = offered.filter(isAutoEarnStrategy);
      const all = byThemselves.map(({ allocation, ...one }) => ({ ...one, can_allocate: true }));
      return getRatesByAsset(groupStrategies(all), preferApy);
    }
    const open = offered.flatMap(({ allocation, ...strategy }) =>
      strategy.can_allocate ? strategy : [],
    );
    return getRatesByAsset(groupStrategies(allocatableOnly ? open : offered), preferApy);
  }, [strategies, allocatableOnly, autoEarnOnly, preferApy, isBtcVaultEnabled]);
  const getBadgeStatusForAsset = useCallback(
    (asset: string) => {
      const rate = rates.get(asset);
      return {
        badgeText: rate && formatRate(rate),
        isAutoEarn: rate !== undefined && isAutoEarnStrategy(rate.strategy),
      };
    },
    [rates, formatRate],
  );
  return { isLoading, getBadgeStatusForAsset };
}
