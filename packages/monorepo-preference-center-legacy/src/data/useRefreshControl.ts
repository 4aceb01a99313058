import { useCallback, useState } from 'react';

export function useRefreshControl() {
  const [isRefreshing, setIsRefreshing] = useState(false);
  const onRefresh = useCallback(async (refresh: () => Promise<unknown>) => {
    setIsRefreshing(true);
    try {
      await refresh();
    } finally {
      setIsRefreshing(false);
    }
  }, []);
  return { onRefresh, isRefreshing };
}
