/*
 * Gives a function that reads the funding methods at once and then waits, with another read every
 * 500 ms, until there is at least one.
 */
import { type FundingMode, useFundingMethods } from '@frontend/funding-sdk';
import { useWaitForValueChange } from '@frontend/hooks';
import { useCallback, useEffect, useRef } from 'react';

const REREAD_MS = 500;

/** Whoever has just been verified has no funding methods for a moment. */
export function useWaitTillFundingMethodsExist({ mode }: { mode: FundingMode }) {
  const { data, refetch } = useFundingMethods(mode);
  const wait = useWaitForValueChange({
    value: data ?? [],
    compareFn: (methods) => methods.length > 0,
    intervalCall: { fn: refetch, every: REREAD_MS },
  });
  // Holds the refetch of the latest render, so the returned callback changes only when wait does.
  const reread = useRef(refetch);
  useEffect(() => {
    reread.current = refetch;
  });
  return useCallback(() => {
    void reread.current();
    return wait();
  }, [wait]);
}
