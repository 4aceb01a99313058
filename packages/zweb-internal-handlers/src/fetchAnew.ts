import type { FetchQueryOptions, QueryClient } from '@tanstack/react-query';

/**
 * For what is loaded into the store: asks the backend in any case, once, since a change may have led
 * here that a load under way does not know of. Screens have the same answer from the cache, so that
 * nothing is asked for twice at the start.
 */
export function fetchAnew<Answer>(
  queryClient: Pick<QueryClient, 'fetchQuery' | 'getQueryCache'>,
  options: FetchQueryOptions<Answer>,
): Promise<Answer> {
  const earlier = queryClient.getQueryCache().find({ queryKey: options.queryKey });
  // Whoever waits for the earlier load gets the new answer.
  void earlier?.cancel({ silent: true });
  return queryClient.fetchQuery({ ...options, staleTime: 0, retry: false, networkMode: 'always' });
}
