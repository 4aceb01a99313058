import { useGetScreenById } from '@frontend/explore-content';
import { useVisibleEffect } from '@frontend/hooks';
import { useConsumerContent } from '../explore/data/useConsumerContent';

/** The sections of the More tab, as editors have laid them out. */
export function useGetMoreScreen(enabled = true) {
  const query = useGetScreenById({ ...useConsumerContent(), id: 'More', enabled });
  const { isStale, refetch } = query;
  useVisibleEffect(() => {
    // A fetch that is under way, such as the first, is joined and not repeated.
    if (isStale && enabled) void refetch({ cancelRefetch: false });
  }, [isStale, refetch, enabled]);
  return query;
}
