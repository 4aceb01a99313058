import { getRecoveryDelay, mayPass } from '@frontend/app-core';
import type { Query, QueryClient } from '@tanstack/react-query';

/** Whether anything could not be loaded, and so what was made of the answers may change by itself. */
export const isAnswerMissing = (client: Pick<QueryClient, 'getQueryCache'>): boolean =>
  client
    .getQueryCache()
    .getAll()
    .some(({ state }) => state.status === 'error' && mayPass(state.error));

/**
 * Asks without the cache's knowledge. It would forget the failure while it asks, and every screen
 * that tells of it would give way to a wait, again and again.
 */
async function askQuietly(client: QueryClient, query: Query) {
  const { options, queryKey, meta } = query;
  if (typeof options.queryFn !== 'function' || 'initialPageParam' in options) {
    return client.refetchQueries({ queryKey, exact: true }, { cancelRefetch: false });
  }
  const { signal } = new AbortController();
  const answer = await options.queryFn({ client, queryKey, meta, signal });
  // The customer may have asked meanwhile, or left: the next one has a query of their own.
  const isCurrent = client.getQueryCache().get(query.queryHash) === query;
  if (isCurrent && query.state.status === 'error') client.setQueryData(queryKey, answer);
}

/**
 * A query that has failed for good is not repeated by itself, and most are asked for once: a short
 * outage would decide the rest of the day. So what is still shown or followed is asked for anew, each
 * time after a longer pause. Nobody else may be asking for anything meanwhile, so no answer is awaited.
 */
export function recoverFailedQueries(client: QueryClient): void {
  const failed = new Map<Query, { count: number; timer: ReturnType<typeof setTimeout> }>();

  function forget(query: Query): void {
    clearTimeout(failed.get(query)?.timer);
    failed.delete(query);
  }

  function note(query: Query, error: unknown): void {
    const count = (failed.get(query)?.count ?? 0) + 1;
    forget(query);
    if (!mayPass(error)) return;
    const timer = setTimeout(() => void recover(query), getRecoveryDelay(count));
    failed.set(query, { count, timer });
  }

  async function recover(query: Query): Promise<void> {
    const { status, fetchStatus } = query.state;
    // Whoever opens its screen again asks for it anyway, and a request under way tells how it ends.
    if (status !== 'error' || fetchStatus !== 'idle' || !query.isActive()) return;
    try {
      await askQuietly(client, query);
    } catch (error) {
      if (failed.has(query)) note(query, error);
    }
  }

  client.getQueryCache().subscribe((event) => {
    const { query } = event;
    if (event.type === 'removed') forget(query);
    if (event.type !== 'updated') return;
    if (event.action.type === 'success') forget(query);
    if (event.action.type === 'error') note(query, event.action.error);
  });
}
