import { useGetScreenById } from '@frontend/explore-content';
import { useConsumerContent } from '../explore/data/useConsumerContent';
import { useRefetchWhenStale } from '../explore/data/useRefetchOnFocus';

/** The sections of the More tab, as editors have laid them out. */
export function useGetMoreScreen(enabled = true) {
  const query = useGetScreenById({ ...useConsumerContent(), id: 'More', enabled });
  useRefetchWhenStale(query.refetch, query.isStale && enabled);
  return query;
}
