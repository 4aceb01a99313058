/*
 * Gives a lookup from an asset to the text of its rate badge. The strategies are grouped by asset
 * once and kept as a map, so that a long list of assets can ask for each without grouping again.
 */
import { useAllEarnStrategiesWithAllocation } from '@frontend/earn-sdk';
import { useCallback, useMemo } from 'react';
import { useIsAprToApyEnabled } from '../useIsAprToApyEnabled';
import { getRatesByAsset, groupStrategies } from './strategyGroups';
import { useFormatRate } from './useFormatRate';

/** The rate that an asset's badge tells; without a text there is no badge. */
export function useAssetEarningStatusBadge({ allocatableOnly = false } = {}) {
  const preferApy = useIsAprToApyEnabled();
  const formatRate = useFormatRate();
  const { strategies, isLoading } = useAllEarnStrategiesWithAllocation();
  // Worked out anew when the strategies, the filter or the choice between APR and APY changes.
  // With allocatableOnly, strategies closed to new money don't count towards the range.
  const rates = useMemo(() => {
    const counted = allocatableOnly
      ? strategies.filter(({ can_allocate }) => can_allocate)
      : strategies;
    return getRatesByAsset(groupStrategies(counted), preferApy);
  }, [strategies, allocatableOnly, preferApy]);
  const getBadgeStatusForAsset = useCallback(
    (asset: string) => {
      const range = rates.get(asset);
      // An asset without strategies has no range, which leaves badgeText undefined.
      return { badgeText: range && formatRate(range) };
    },
    [rates, formatRate],
  );
  return { isLoading, getBadgeStatusForAsset };
}
