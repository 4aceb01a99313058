/*
 * Memoizes sumAllocated. Arguments are compared by reference, so a lockTypes array written inline
 * is summed again on each render.
 */
import { useMemo } from 'react';
import { sumAllocated } from './breakdown';

type Args = Parameters<typeof sumAllocated>[0];

export default function useEarnAllocatedBalances({ allocations, strategies, lockTypes }: Args) {
  return useMemo(
    () => sumAllocated({ allocations, strategies, lockTypes }),
    [allocations, strategies, lockTypes],
  );
}
