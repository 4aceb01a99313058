import { getExponentialBackoff } from '@frontend/monorepo-websocket-legacy';
import { isZwebRequestError } from '@frontend/zweb-request';
import type { Query, QueryClient } from '@tanstack/react-query';
import { BACKOFF } from './waitForRetry';

/** What the backend has refused, or answers in a form that can't be read, it answers so again. */
export function mayPass(error: unknown): boolean {
  if (!isZwebRequestError(error)) return true;
  const { status = 500 } = error.response ?? {};
  return status >= 500 || status === 408 || status === 429;
}

/** Whether anything could not be loaded, and so what was made of the answers may change by itself. */
export const isAnswerMissing = (client: Pick<QueryClient, 'getQueryCache'>): boolean =>
  client
    .getQueryCache()
    .getAll()
    .some(({ state }) => state.status === 'error' && mayPass(state.error));

/**
 * A query that has failed for good is not repeated by itself, and most are asked for once: a short
 * outage would decide the rest of the day. So as soon as the backend answers anything again, what is
 * still shown or followed is asked for anew, each time after a longer pause.
 */
export function recoverFailedQueries(client: QueryClient): void {
  const failed = new Map<Query, { count: number; notBefore: number; timer?: unknown }>();

  function recover(query: Query): void {
    const failure = failed.get(query);
    if (failure) failure.timer = undefined;
    // Whoever opens its screen again asks for it anyway.
    if (query.state.status !== 'error' || !query.isActive()) return;
    const { queryKey } = query;
    void client.refetchQueries({ queryKey, exact: true, type: 'active' }, { cancelRefetch: false });
  }

  client.getQueryCache().subscribe((event) => {
    const { query } = event;
    if (event.type === 'removed') failed.delete(query);
    if (event.type !== 'updated') return;

    if (event.action.type === 'error' && mayPass(event.action.error)) {
      const { count = 0, timer } = failed.get(query) ?? {};
      const delay = getExponentialBackoff({ ...BACKOFF, retryCount: count + 1 });
      failed.set(query, { count: count + 1, notBefore: Date.now() + delay, timer });
    }
    if (event.action.type !== 'success' || event.action.manual) return;
    failed.delete(query);
    for (const [other, failure] of failed) {
      failure.timer ??= setTimeout(() => recover(other), failure.notBefore - Date.now());
    }
  });
}
