import { useAsyncMutex } from '@frontend/hooks';
import { failureText } from '@frontend/monorepo-intl-legacy';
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
import { t } from './texts';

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
  const [failure, setFailure] = useState<string>();
  const set = (enabled: boolean) =>
    withMutex(async () => {
      setFailure(undefined);
      try {
        await change(enabled);
      } catch (error) {
        setFailure(failureText(error, t('STOCK_LENDING.FAILED')));
        return false;
      }
      await invalidateOperations(queryClient, [
        getEquityAccountInfoCacheKeys(),
        getEquityRewardsCacheKeys(),
      ]);
      return true;
    });
  return { set, isSetting: isExecuting, failure };
}
