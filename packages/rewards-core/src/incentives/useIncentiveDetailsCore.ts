import { useState } from 'react';
import type { IncentivePlan, UserIncentiveListResult } from './useUserIncentiveListCore';

/** The plan stays while the list reloads, fails or lacks it for a moment. */
export function useIncentiveDetailsCore(incentiveId: string, list: UserIncentiveListResult) {
  const { isAvailable, isLoading, isRefreshing, refetch, error, data } = list;
  const found = error || !isAvailable ? undefined : data.find(({ name }) => name === incentiveId);
  const [last, setLast] = useState<{ id?: string; plan?: IncentivePlan }>({});
  const isOther = last.id !== incentiveId;
  if (isOther || (found && found !== last.plan)) setLast({ id: incentiveId, plan: found });
  return {
    incentiveDetails: found ?? (isOther ? undefined : last.plan),
    isLoading,
    isRefreshing,
    refetch,
  };
}

export type IncentiveDetailsResult = ReturnType<typeof useIncentiveDetailsCore>;
