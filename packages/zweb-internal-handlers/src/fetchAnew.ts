import type { FetchQueryOptions, Query, QueryClient } from '@tanstack/react-query';

const loadedIntoStore = new WeakSet<object>();

/** Such an answer is loaded anew for the store when its time has come. */
export const isLoadedIntoStore = (query: Query): boolean => loadedIntoStore.has(query);

/**
 * For what is loaded into the store: asks the backend in any case, once, since a change may have led
 * here that a load under way does not know of. Screens have the same answer from the cache, so that
 * nothing is asked for twice at the start.
 */
export async function fetchAnew<Answer>(
  queryClient: Pick<QueryClient, 'fetchQuery' | 'getQueryCache'>,
  options: FetchQueryOptions<Answer>,
): Promise<Answer> {
  const filter = { queryKey: options.queryKey };
  // Whoever waits for the earlier load gets the new answer.
  void queryClient.getQueryCache().find(filter)?.cancel({ silent: true });
  const answer = queryClient.fetchQuery({
    ...options,
    staleTime: 0,
    retry: false,
    networkMode: 'always',
  });
  const query = queryClient.getQueryCache().find(filter);
  if (query) loadedIntoStore.add(query);
  return answer;
}
