import type { GeneratedQueryOptions } from '@frontend/zweb-internal-handlers';
import { weakMapMemoize } from '@reduxjs/toolkit';
import { type QueryClient, QueryObserver, useQueryClient } from '@tanstack/react-query';
import { useSyncExternalStore } from 'react';

interface Subscription<Snapshot> {
  getSnapshot(): Snapshot | undefined;
  isFailing(): boolean;
  refetch(): void;
  subscribe(listener: () => void): () => void;
}

type SharedQuery<Snapshot> = (client: QueryClient) => Subscription<Snapshot>;

/**
 * A query whose answer many components read in the same derived form, which is worked out once for all
 * of them. A screen follows it by one observer, however many amounts it shows.
 */
export function createSharedQuery<Answer, Data, Snapshot>(
  createOptions: () => GeneratedQueryOptions<Answer, Data>,
  derive: (data: NonNullable<Data>) => Snapshot,
): SharedQuery<Snapshot> {
  const subscriptions = new WeakMap<QueryClient, Subscription<Snapshot>>();
  const deriveOnce = weakMapMemoize(derive);

  function createSubscription(client: QueryClient): Subscription<Snapshot> {
    const { select, ...options } = createOptions();
    const observed = {
      ...options,
      notifyOnChangeProps: ['data' as const, 'errorUpdateCount' as const],
      select: (answer: Answer) => {
        const data = select(answer);
        return data ? deriveOnce(data) : undefined;
      },
    };
    const observer = new QueryObserver(client, observed);
    return {
      getSnapshot: () => observer.getCurrentResult().data,
      isFailing() {
        const { data, errorUpdateCount } = observer.getCurrentResult();
        // Unlike the query's own error, this lasts through the next attempt.
        return data === undefined && errorUpdateCount > 0;
      },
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
