import { useIsHybridOperationInProgress } from '@frontend/hybrid-earn-sdk';
import { accountSettingsSelector } from '@frontend/monorepo-user-account-legacy';
import { useEffect, useRef } from 'react';
import { useSelector } from 'react-redux';
import { useRefreshEarn } from '../useRefreshEarn';

/** A vault does one thing at a time, on its chain. */
export function useHybridOperationUnavailable({
  isHybridStrategy,
  strategyId,
}: {
  isHybridStrategy: boolean;
  strategyId: string;
}): boolean {
  const accountId = useSelector(accountSettingsSelector)?.account_id ?? '';
  const { isHybridAllocationInProgress } = useIsHybridOperationInProgress({
    accountId,
    strategyId,
    enabled: isHybridStrategy,
  });
  const isBusy = isHybridStrategy && isHybridAllocationInProgress;
  const wasBusy = useRef(isBusy);
  const refresh = useRefreshEarn();
  useEffect(() => {
    // What was on its way has arrived, and must not count in both places.
    if (wasBusy.current && !isBusy) refresh();
    wasBusy.current = isBusy;
  }, [isBusy, refresh]);
  return isBusy;
}
