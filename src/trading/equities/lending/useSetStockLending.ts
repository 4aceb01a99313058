import { useAsyncMutex } from '@frontend/hooks';
import {
  getEquityAccountInfo,
  getEquityAccountInfoCacheKeys,
  getEquityRewardsCacheKeys,
  invalidateOperations,
  selectResult,
  setStockLending,
} from '@frontend/zweb-internal-handlers';
import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';

async function change(enabled: boolean): Promise<void> {
  try {
    selectResult(await setStockLending({ payload: { enabled } }));
  } catch (error) {
    // Perhaps only the answer was lost.
    const account = selectResult(await getEquityAccountInfo());
    if ((account.stock_lending_status === 'enabled') !== enabled) throw error;
  }
}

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
