/*
 * Reads the past runs of an order page by page through React Query and joins them into one list.
 * The id of the last run on a page is the cursor for the next request, and the list and the
 * statistics are worked out from the cached pages on each render.
 */
import { queryRequestParam } from '@frontend/app-core';
import { getScheduledActionHistory } from '@frontend/cts-core';
import { type ScheduledActionHistory, selectResult } from '@frontend/zweb-internal-handlers';
import { useInfiniteQuery } from '@tanstack/react-query';

const PAGE_SIZE = 50;

/** The runs of one order, the newest first. Only an empty page tells that there are no more. */
export function useScheduledActionHistory(
  id: string,
  options?: { enabled?: boolean; staleTime?: number },
) {
  const { data, isFetching, isError, hasNextPage, fetchNextPage, refetch } = useInfiniteQuery({
    queryKey: ['scheduledActionHistory', id],
    queryFn: async ({ pageParam: after }): Promise<ScheduledActionHistory> =>
      selectResult(
        await getScheduledActionHistory({
          path: { id },
          query: {
            ...queryRequestParam,
            limit: PAGE_SIZE,
            after,
            include_statistics: true,
            include_executed_action_details: true,
          },
        }),
      ),
    initialPageParam: undefined as string | undefined,
    // An empty page gives undefined, which React Query takes as the end. Reading 120 runs thus
    // takes four requests, with 50, 50, 20 and 0 runs.
    getNextPageParam: ({ occurrences }) => occurrences.at(-1)?.id,
    ...options,
  });
  // Before the first answer the history is an empty list, so data has to tell “not read yet” from
  // “no runs”.
  const pages = data?.pages ?? [];
  return {
    data,
    history: pages.flatMap(({ occurrences }) => occurrences),
    statistics: pages.find(({ statistics }) => statistics)?.statistics,
    isFetching,
    isError,
    hasNextPage,
    fetchNextPage,
    refetch,
  };
}
