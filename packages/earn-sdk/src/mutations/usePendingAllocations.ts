/*
 * Flattens allocations into a list of pending amounts, undated ones first and then from newest to
 * oldest. Each allocation is split by the states in `amount_allocated`, and the entries are then
 * narrowed to one strategy and sorted. The hook runs this as the `select` of the allocations
 * query, so the strategy filters the answer and is not part of the request.
 */
import {
  type EarnAllocation,
  type EarnAmount,
  type listAllocations,
  selectResult,
} from '@frontend/zweb-internal-handlers';
import { useCallback } from 'react';
import { isPendingStatus, type PendingStatus } from '../model/pendingStatuses';
import type { AnswerOf } from '../queries/types';
import { type AllocationsOptions, useListAllocations } from '../queries/useListAllocations';

export interface PendingEarnAllocation {
  status: PendingStatus;
  asset: string;
  strategy_id: string;
  amount: EarnAmount;
  expires_at?: string;
  created_at?: string;
}

/** The separate amounts of each state where the backend lists them, else the state's as one. */
function toPendingEntries({ native_asset, strategy_id, amount_allocated }: EarnAllocation) {
  return Object.entries(amount_allocated).flatMap(([status, bucket]): PendingEarnAllocation[] => {
    if (!isPendingStatus(status) || !bucket) return [];
    const of = { status, asset: native_asset, strategy_id };
    // An empty list is not a missing one: it yields no entry, while a missing one yields the sum
    // of the state.
    if (!bucket.allocations) {
      return [{ ...of, amount: { native: bucket.native, converted: bucket.converted } }];
    }
    return bucket.allocations.map(({ native, converted, expires, created_at }) => ({
      ...of,
      amount: { native, converted },
      expires_at: expires,
      created_at,
    }));
  });
}

/** What has no date, such as the sum of a state, stands first. */
const timeOf = ({ created_at }: PendingEarnAllocation) =>
  created_at ? Date.parse(created_at) : Number.MAX_VALUE;

/**
 * Undated entries compare as equal and keep their order, since the sort is stable. Without a
 * strategy id everything passes.
 */
export const toPendingAllocations = (allocations: readonly EarnAllocation[], strategyId?: string) =>
  allocations
    .flatMap(toPendingEntries)
    .filter(({ strategy_id }) => strategyId === undefined || strategy_id === strategyId)
    .toSorted((one, other) => timeOf(other) - timeOf(one));

interface Args {
  query?: { account_id?: string; strategy_id?: string };
}

export function usePendingAllocations(
  { query: { account_id, strategy_id } = {} }: Args = {},
  options: Omit<AllocationsOptions<PendingEarnAllocation[]>, 'select'> = {},
) {
  // Its identity changes only with the strategy, so a mere render gives no reason to select again.
  const select = useCallback(
    (answer: AnswerOf<typeof listAllocations>) =>
      toPendingAllocations(selectResult(answer).items, strategy_id),
    [strategy_id],
  );
  return useListAllocations({ query: { account_id } }, { ...options, select });
}
