import { useAsyncMutex } from '@frontend/hooks';
import {
  getEquityAccountInfo,
  getEquityAccountInfoCacheKeys,
  getEquityRewardsCacheKeys,
  invalidateOperations,
  selectResult,
  sendOnce,
  setStockLending,
} from '@frontend/zweb-internal-handlers';
import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';

const change = (enabled: boolean) =>
  sendOnce(
    () => setStockLending({ payload: { enabled } }),
    async () => {
      const { stock_lending_status } = selectResult(await getEquityAccountInfo());
      return (stock_lending_status === 'enabled') === enabled;
    },
  );

/** `set` says whether it worked, once the screens know of the change. */
export function useSetStockLending() {
  const queryClient = useQueryClient();
  const { withMutex, isExecuting } = useAsyncMutex();
  const [hasFailed, setHasFailed] = useState(false);
  const set = (enabled: boolean) =>
    withMutex(async () => {
      setHasFailed(false);
      try {
        await change(enabled);
      } catch {
        setHasFailed(true);
        return false;
      }
      await invalidateOperations(queryClient, [
        getEquityAccountInfoCacheKeys(),
        getEquityRewardsCacheKeys(),
      ]);
      return true;
    });
  return { set, isSetting: isExecuting, hasFailed };
}
