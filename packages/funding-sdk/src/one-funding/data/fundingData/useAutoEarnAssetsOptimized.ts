import { useAssetAutoEarn, useAutoEarnAssets } from '@frontend/earn-sdk';
import { useMemo } from 'react';
import type { DataOptions } from '../queryGate/useIsFundingQueriesEnabled';

/** What earns by itself as it arrives: the same set for as long as it has the same members. */
export function useAutoEarnAssetsOptimized({
  enabled = true,
}: DataOptions = {}): ReadonlySet<string> {
  const { assets } = useAutoEarnAssets({ enabled });
  const autoEarnOf = useAssetAutoEarn({ enabled });
  const earning = [...assets.keys()].filter((asset) => autoEarnOf(asset) === 'earning');
  const names = earning.sort().join(' ');
  return useMemo(() => new Set(names.split(' ').filter(Boolean)), [names]);
}
