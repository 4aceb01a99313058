/*
 * Loads the `trading_challenge` plans and splits those that the customer has joined into running
 * and ended ones. `useMyOverviewData` passes on the loading state of `useCompetitionsListData`,
 * but replaces its `data` with the two lists.
 */
import { useNow } from '@frontend/hooks';
import { useMemo } from 'react';
import { useUserIncentiveListCore } from '../incentives/useUserIncentiveListCore';
import { filterActiveEnrolledCompetitions, filterCompletedEnrolledCompetitions } from './lists';

/**
 * Kept outside the hook so that each render passes the same object.
 */
const QUERY = { plan_types: ['trading_challenge'] };

export function useCompetitionsListData({ enabled = true } = {}) {
  const list = useUserIncentiveListCore({ enabled, query: QUERY });
  const { isLoading, isRefreshing, refetch, error, data } = list;
  return { isLoading, isError: Boolean(error), isRefreshing, refetch, data };
}

/** The competitions that the customer has joined. */
export function useMyOverviewData({ enabled = true } = {}) {
  const { data, ...list } = useCompetitionsListData({ enabled });
  const now = useNow();
  return {
    ...list,
    activeItems: useMemo(() => filterActiveEnrolledCompetitions(data, now), [data, now]),
    completedItems: useMemo(() => filterCompletedEnrolledCompetitions(data, now), [data, now]),
  };
}
