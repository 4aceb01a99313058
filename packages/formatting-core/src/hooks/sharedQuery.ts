import { queryRetry } from '@frontend/app-core';
import type { GeneratedQueryOptions } from '@frontend/zweb-internal-handlers';
import {
  type QueryClient,
  QueryObserver,
  type QueryState,
  useQueryClient,
} from '@tanstack/react-query';
import { useSyncExternalStore } from 'react';

interface Subscription<Snapshot> {
  getSnapshot(): Snapshot | undefined;
  isFailing(): boolean;
  refetch(): void;
  subscribe(listener: () => void): () => void;
}

const FIRST_PAUSE_MS = 2000;
const LONGEST_PAUSE_MS = 15_000;

/** Unlike the query's own error, this lasts through the next attempt. */
const isFailing = (state: Pick<QueryState, 'data' | 'errorUpdateCount'>) =>
  state.data === undefined && state.errorUpdateCount > 0;

/** Its readers stay mounted for the whole run, so nothing else would ask again after a failure. */
const pauseBeforeNextAttempt = ({ state }: { state: QueryState<unknown, unknown> }) =>
  isFailing(state) &&
  queryRetry(0, state.error) &&
  Math.min(LONGEST_PAUSE_MS, FIRST_PAUSE_MS * 2 ** (state.errorUpdateCount - 1));

type SharedQuery<Snapshot> = (client: QueryClient) => Subscription<Snapshot>;

/**
 * A query whose answer many components read in the same derived form. One observer for each query
 * client derives it once, however many amounts a screen shows.
 */
export function createSharedQuery<Answer, Data, Snapshot>(
  createOptions: () => GeneratedQueryOptions<Answer, Data>,
  derive: (data: NonNullable<Data>) => Snapshot,
): SharedQuery<Snapshot> {
  const subscriptions = new WeakMap<QueryClient, Subscription<Snapshot>>();

  function createSubscription(client: QueryClient): Subscription<Snapshot> {
    const { select, ...options } = createOptions();
    const observed = {
      ...options,
      notifyOnChangeProps: ['data' as const, 'errorUpdateCount' as const],
      refetchInterval: pauseBeforeNextAttempt,
      select: (answer: Answer) => {
        const data = select(answer);
        return data ? derive(data) : undefined;
      },
    };
    const observer = new QueryObserver(client, observed);
    return {
      getSnapshot: () => observer.getCurrentResult().data,
      isFailing: () => isFailing(observer.getCurrentResult()),
      refetch: () => void observer.refetch({ cancelRefetch: false }),
      subscribe: (listener) => {
        // The query may have left the cache since the last subscription, as on a sign-out.
        observer.setOptions(observed);
        return observer.subscribe(listener);
      },
    };
  }

  return (client) => {
    const subscription = subscriptions.get(client) ?? createSubscription(client);
    subscriptions.set(client, subscription);
    return subscription;
  };
}

export function useSharedQuery<Snapshot>(query: SharedQuery<Snapshot>): Snapshot | undefined {
  const { subscribe, getSnapshot } = query(useQueryClient());
  return useSyncExternalStore(subscribe, getSnapshot, getSnapshot);
}

export function useSharedQueryFailure(query: SharedQuery<unknown>) {
  const { subscribe, isFailing, refetch } = query(useQueryClient());
  return { isFailing: useSyncExternalStore(subscribe, isFailing, isFailing), refetch };
}
