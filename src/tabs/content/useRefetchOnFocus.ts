import type { AssetTab } from '@frontend/explore-content';
import { useVisibleEffect } from '@frontend/hooks';
import { useRef } from 'react';

type Refetch = (options: { cancelRefetch: boolean }) => unknown;

/** Refetches stale data whenever its screen comes on show, and as it turns stale there. */
export function useRefetchWhenStale(refetch: Refetch, isStale: boolean, skipsFirstFocus = false) {
  const isSkipped = useRef(skipsFirstFocus);
  useVisibleEffect(() => {
    if (isSkipped.current) isSkipped.current = false;
    // A fetch that is under way, such as the first, is joined and not repeated.
    else if (isStale) refetch({ cancelRefetch: false });
  }, [refetch, isStale]);
}

/** The same for the tab on show alone, whose query has just loaded when it first comes there. */
export const useRefetchOnFocus = (
  refetch: Refetch,
  isStale: boolean,
  currentTab: AssetTab,
  assetTab: AssetTab,
): void => useRefetchWhenStale(refetch, isStale && currentTab === assetTab, true);
