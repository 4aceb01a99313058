import { useGetScreenById } from '@frontend/explore-content';
import { useConsumerContent, useRefetchWhenStale } from '../content';

/** The sections of the More tab, as editors have laid them out. */
export function useGetMoreScreen(enabled = true) {
  const query = useGetScreenById({ ...useConsumerContent(), id: 'More', enabled });
  useRefetchWhenStale(query.refetch, query.isStale && enabled);
  return query;
}
