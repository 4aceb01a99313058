/*
 * Two components that render nothing and clear a customer's data when access ends: one the funding
 * queries, the other the stored amount of the last deposit. Both remember in a ref what came
 * before, so that mounting without access clears nothing.
 */
import { useEffect, useLayoutEffect, useRef } from 'react';
import { LAST_SUCCESSFUL_DEPOSIT_AMOUNT_STORAGE_KEY } from '../../../core/constants';
import { useFundingSDKContext } from '../../context';
import { useIsFundingQueriesEnabled } from '../queryGate/useIsFundingQueriesEnabled';
import { useInvalidateFundingSDK } from './useInvalidateFundingSDK';

/** Also for an account that loses its right to fund. */
export function ClearQueryCacheOnLogout(): null {
  const { disableAutoInvalidateFundingQueries } = useFundingSDKContext().sdkConfig;
  const { data: mayFund, isLoading } = useIsFundingQueriesEnabled();
  const invalidate = useInvalidateFundingSDK();
  const hasSettled = useRef(false);

  useLayoutEffect(() => {
    if (isLoading.ANY) return;
    // The first settled answer only sets the ref. `mayFund` has to be exactly false, as undefined
    // tells nothing about the right to fund.
    if (hasSettled.current && mayFund === false && !disableAutoInvalidateFundingQueries) {
      void invalidate('ALL_FUNDING', true);
    }
    hasSettled.current = true;
  }, [isLoading.ANY, mayFund, disableAutoInvalidateFundingQueries, invalidate]);
  return null;
}

export function ClearLastSuccessfulDepositAmountOnLogout(): null {
  const { isAuthenticated, sdkLocalStorage } = useFundingSDKContext();
  const wasAuthenticated = useRef(isAuthenticated);

  useEffect(() => {
    if (wasAuthenticated.current && !isAuthenticated) {
      sdkLocalStorage.removeItem(LAST_SUCCESSFUL_DEPOSIT_AMOUNT_STORAGE_KEY);
    }
    // Written after the check, which needs the value of the run before.
    wasAuthenticated.current = isAuthenticated;
  }, [isAuthenticated, sdkLocalStorage]);
  return null;
}
