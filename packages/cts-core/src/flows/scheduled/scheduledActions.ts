/*
 * Wraps the scheduled-action queries for screens: the customer's limits, a single action, an order
 * to edit and an action's history. Reads about one action share `aboutAction`, which puts the id
 * in the path and the flags in the query.
 */
import { useMemo } from 'react';
import * as operations from '../../operations';
import { asTradeRequest } from '../../request';

interface Switch {
  enabled?: boolean;
}

/** Limits that have not loaded count as not reached. */
export function useScheduledActionLimitDetails() {
  const query = operations.useGetScheduledActionLimits();
  const limits = query.data;
  // `Number` matters if the counts come as text, where "9" >= "10" would be true. Reaching the
  // limit already counts as over it, so 5 used of 5 gives true.
  const data = useMemo(
    () => ({
      ...limits,
      isOverScheduledOrderLimit:
        limits !== undefined &&
        Number(limits.used_actions) >= Number(limits.max_active_actions_per_user),
    }),
    [limits],
  );
  return { ...query, data };
}

const aboutAction = (id: string, query: Record<string, boolean | undefined>) => ({
  ...asTradeRequest({ query }),
  path: { id },
});

export const useGetScheduledAction = ({ id }: { id: string }, { enabled = true }: Switch = {}) =>
  operations.useGetScheduledAction({
    params: aboutAction(id, { include_parent_details: true }),
    options: { enabled },
  });

/** The order as it stands, for editing it. */
export function useExistingScheduledOrder(
  {
    id = '',
    query = {},
  }: { id?: string; query?: { include_parent_details?: boolean; include_statistics?: boolean } },
  { enabled = true }: Switch = {},
) {
  const { data, refetch, isLoading, error } = operations.useGetScheduledAction({
    params: aboutAction(id, query),
    options: { enabled },
  });
  return {
    existingScheduledOrder: data,
    // Waits for the new read but drops its result; callers find the fresh order in
    // `existingScheduledOrder`.
    refetch: async (): Promise<void> => void (await refetch()),
    isLoading,
    error,
  };
}

export const useGetScheduledActionHistory = ({ id }: { id: string }, { enabled = true }: Switch) =>
  operations.useGetScheduledActionHistory({
    params: aboutAction(id, { include_executed_action_details: true }),
    options: { enabled },
  });
