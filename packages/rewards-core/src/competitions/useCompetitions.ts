import { useMemo } from 'react';
import { useUserIncentiveListCore } from '../incentives/useUserIncentiveListCore';
import { filterActiveEnrolledCompetitions, filterCompletedEnrolledCompetitions } from './lists';

const QUERY = { plan_types: ['trading_challenge'] };

export function useCompetitionsListData({ enabled = true } = {}) {
  const list = useUserIncentiveListCore({ enabled, query: QUERY });
  const { isLoading, isRefreshing, refetch, error, data } = list;
  return { isLoading, isError: Boolean(error), isRefreshing, refetch, data };
}

/** The competitions that the customer has joined. A list stays as it is until it is read again. */
export function useMyOverviewData({ enabled = true } = {}) {
  const { data, ...list } = useCompetitionsListData({ enabled });
  return {
    ...list,
    activeItems: useMemo(() => filterActiveEnrolledCompetitions(data), [data]),
    completedItems: useMemo(() => filterCompletedEnrolledCompetitions(data), [data]),
  };
}
