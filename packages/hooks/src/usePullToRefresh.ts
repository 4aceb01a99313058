import { useState } from 'react';
import { useLatestCallback } from './useLatestCallback';

/**
 * For `<PullToRefresh {...usePullToRefresh(refetch, isFetching)} />`. Only what the customer pulled
 * shows the spinner, since screens also read anew by themselves. Offline, a request waits for the
 * network: with `isFetching`, no spinner waits with it.
 */
export function usePullToRefresh(refetch: () => unknown, isFetching = true) {
  const [isPulled, setIsPulled] = useState(false);
  const onRefresh = useLatestCallback(async () => {
    setIsPulled(true);
    try {
      await refetch();
    } finally {
      setIsPulled(false);
    }
  });
  return { onRefresh, refreshing: isPulled && isFetching };
}
