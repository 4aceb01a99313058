import type { AssetTab } from '@frontend/explore-content';
import { useVisibleEffect } from '@frontend/hooks';
import { useRef } from 'react';

type Refetch = (options: { cancelRefetch: boolean }) => unknown;

/** Refetches the tab on show as its data turns stale, and on each return to it. */
export function useRefetchOnFocus(
  refetch: Refetch,
  isStale: boolean,
  currentTab: AssetTab,
  assetTab: AssetTab,
): void {
  const isFirstFocus = useRef(true);
  useVisibleEffect(() => {
    if (isFirstFocus.current) isFirstFocus.current = false;
    // The query itself may have begun to fetch.
    else if (currentTab === assetTab && isStale) refetch({ cancelRefetch: false });
    return () => undefined;
  }, [refetch, isStale, currentTab, assetTab]);
}
