import {
  type PendingEarnAllocation,
  usePendingAllocations as useSdkPendingAllocations,
} from '@frontend/earn-sdk';

const NONE: readonly PendingEarnAllocation[] = [];

/** What is on its way into a strategy or out of one, the newest first. */
export function usePendingAllocations() {
  const query = useSdkPendingAllocations();
  return { pendingAllocations: query.data ?? NONE, query };
}
