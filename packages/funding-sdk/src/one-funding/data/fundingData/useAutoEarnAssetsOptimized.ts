import { useAutoEarnAssets } from '@frontend/earn-sdk';
import { useMemo } from 'react';
import type { DataOptions } from '../queryGate/useIsFundingQueriesEnabled';

/** The same set for as long as it has the same members. */
export function useAutoEarnAssetsOptimized({
  enabled = true,
}: DataOptions = {}): ReadonlySet<string> {
  const { assets } = useAutoEarnAssets({ enabled });
  const names = [...assets.keys()].sort().join(' ');
  return useMemo(() => new Set(names.split(' ').filter(Boolean)), [names]);
}
