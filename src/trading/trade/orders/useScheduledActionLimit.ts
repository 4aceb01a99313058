import { useGetScheduledActionLimits } from '@frontend/cts-core';

export interface ScheduledActionLimit {
  scheduledActionLimit: number | undefined;
  hasReachedMaxScheduledActions: boolean;
}

/** Limits that may be out of date block no order: the backend has the last word. */
export function useScheduledActionLimit(): ScheduledActionLimit {
  const { data, isFetching, isError } = useGetScheduledActionLimits();
  if (isFetching || isError || !data) {
    return { scheduledActionLimit: undefined, hasReachedMaxScheduledActions: false };
  }
  const scheduledActionLimit = Number(data.max_active_actions_per_user);
  return {
    scheduledActionLimit,
    hasReachedMaxScheduledActions: Number(data.used_actions) >= scheduledActionLimit,
  };
}
