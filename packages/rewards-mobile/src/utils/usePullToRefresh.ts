import { useLatestCallback } from '@frontend/hooks';
import { useState } from 'react';

/** Only what the customer pulled shows the spinner: screens also read anew by themselves. */
export function usePullToRefresh(isRefetching: boolean, refetch: () => Promise<unknown>) {
  const [isPulled, setIsPulled] = useState(false);
  const handleRefresh = useLatestCallback(async () => {
    setIsPulled(true);
    try {
      await refetch();
    } finally {
      setIsPulled(false);
    }
  });
  return { isRefreshing: isPulled && isRefetching, handleRefresh };
}
