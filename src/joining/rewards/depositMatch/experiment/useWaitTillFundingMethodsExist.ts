import { type FundingMode, useFundingMethods } from '@frontend/funding-sdk';
import { useLatestCallback, useWaitForValueChange } from '@frontend/hooks';
import { useCallback } from 'react';

const REREAD_MS = 500;

/** Whoever has just been verified has no funding methods for a moment. */
export function useWaitTillFundingMethodsExist({ mode }: { mode: FundingMode }) {
  const { data, isFetching, refetch } = useFundingMethods(mode);
  // Asked for anew meanwhile, an answer that takes longer than the interval would never arrive.
  const reread = useLatestCallback(() => {
    if (!isFetching) refetch();
  });
  const wait = useWaitForValueChange({
    value: data ?? [],
    compareFn: (methods) => methods.length > 0,
    intervalCall: { fn: reread, every: REREAD_MS },
  });
  return useCallback(() => {
    reread();
    return wait();
  }, [reread, wait]);
}
