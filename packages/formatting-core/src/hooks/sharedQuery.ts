import type { GeneratedQueryOptions } from '@frontend/zweb-internal-handlers';
import { type QueryClient, QueryObserver, useQueryClient } from '@tanstack/react-query';
import { useSyncExternalStore } from 'react';

interface Subscription<Snapshot> {
  getSnapshot(): Snapshot | undefined;
  subscribe(listener: () => void): () => void;
}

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
      notifyOnChangeProps: ['data' as const],
      select: (answer: Answer) => {
        const data = select(answer);
        return data ? derive(data) : undefined;
      },
    };
    const observer = new QueryObserver(client, observed);
    return {
      getSnapshot: () => observer.getCurrentResult().data,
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
