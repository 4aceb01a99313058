/*
 * Switches stock lending on or off, then brings the cached account and rewards into line with it.
 * The work runs inside a mutex, whose state is given out as `isSetting`. A failed change ends
 * early with a text in `failure` and leaves the cache alone.
 */
import { useAsyncMutex } from '@frontend/hooks';
import { failureText } from '@frontend/monorepo-intl-legacy';
import {
  type EquityAccount,
  getEquityAccountInfo,
  getEquityRewardsCacheKeys,
  invalidateOperations,
  selectResult,
  sendOnce,
  setStockLending,
  showChange,
} from '@frontend/zweb-internal-handlers';
import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { t } from './texts';

const isLending = (account: EquityAccount) => account.stock_lending_status === 'enabled';

/**
 * The second function reads the account and tells whether it already has the wanted state. For
 * `false`, any status other than `enabled` will do.
 */
const change = (enabled: boolean) =>
  sendOnce(
    () => setStockLending({ payload: { enabled } }),
    async () => isLending(selectResult(await getEquityAccountInfo())) === enabled,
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
      // An account that already agrees is kept as it is, so switching off does not overwrite
      // another status that isn't `enabled` with `disabled`.
      await showChange(queryClient, getEquityAccountInfo, (account) =>
        isLending(account) === enabled
          ? account
          : { ...account, stock_lending_status: enabled ? 'enabled' : 'disabled' },
      );
      await invalidateOperations(queryClient, [getEquityRewardsCacheKeys()]);
      return true;
    });
  return { set, isSetting: isExecuting, failure };
}
