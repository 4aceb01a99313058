import { isPay, isPro } from '@frontend/design-system-core';
import {
  type CommunicationPreference,
  type CommunicationPreferences,
  type getUserCommunicationPreferences,
  getUserCommunicationPreferencesCacheKeys,
  retryLostAnswer,
} from '@frontend/zweb-internal-handlers';
import type { QueryClient, QueryKey } from '@tanstack/react-query';

type Answer = Awaited<ReturnType<typeof getUserCommunicationPreferences>>;
type Result = CommunicationPreferences;

/**
 * What may be done to one app's cached preferences. `getKey` is asked each time, since the app may
 * say only later which product it is.
 */
export function createPreferenceCache(getKey: () => QueryKey) {
  const read = (client: QueryClient) => client.getQueryData<Answer>(getKey());
  /** By an answer as it was changed here: the one that the backend gave. */
  const confirmed = new WeakMap<Answer, Answer>();

  function write(client: QueryClient, change: (result: Partial<Result> | undefined) => Result) {
    const answer = read(client);
    if (!answer?.data) return;
    const data = { ...answer.data, result: change(answer.data.result) };
    client.setQueryData<Answer>(getKey(), { ...answer, data });
    // The cache keeps a copy.
    const changed = read(client);
    if (changed) confirmed.set(changed, confirmed.get(answer) ?? answer);
  }

  /** A later refusal then goes back to what was saved, and no further. */
  function keepChanges(client: QueryClient, saved: Answer | undefined): void {
    const answer = read(client);
    if (!answer || !saved) return;
    if (answer === saved) confirmed.delete(answer);
    else if (confirmed.has(answer)) confirmed.set(answer, saved);
  }

  /** Offline, the backend can't be asked how things stand. */
  function undoChanges(client: QueryClient): void {
    const answer = read(client);
    const former = answer && confirmed.get(answer);
    if (former) client.setQueryData(getKey(), former);
  }

  const invalidate = (client: QueryClient) => client.invalidateQueries({ queryKey: getKey() });

  return {
    getKey,
    invalidate,

    async setActiveBundle(client: QueryClient, active_bundle_id: string): Promise<void> {
      // An answer that is still on its way would bring the former bundle back.
      await client.cancelQueries({ queryKey: getKey() });
      write(client, (result) => ({ preferences: result?.preferences ?? [], active_bundle_id }));
    },

    /** Changes the entries that are cached, and adds none. */
    changePreferences(
      client: QueryClient,
      change: (preference: CommunicationPreference) => CommunicationPreference,
    ): void {
      const cached = read(client)?.data?.result;
      if (!cached?.preferences) return;
      write(client, () => ({ ...cached, preferences: cached.preferences.map(change) }));
    },

    /** For a mutation that saves what is shown already. */
    getSaveOptions: (client: QueryClient, onRefusal: (error: Error) => void) => ({
      // Offline it fails at once, rather than changing something long after the customer has left.
      networkMode: 'always' as const,
      retry: retryLostAnswer,
      // One after the other, so that the last choice is the one that stays.
      scope: { id: 'communicationPreferences' },
      onMutate: () => read(client),
      onSuccess: (_answer: unknown, _changes: unknown, shown: Answer | undefined) =>
        keepChanges(client, shown),
      onError(error: Error) {
        undoChanges(client);
        onRefusal(error);
      },
      onSettled: () => void invalidate(client),
    }),
  };
}

export type PreferenceCache = ReturnType<typeof createPreferenceCache>;

const getProduct = () => {
  if (isPro) return 'pro';
  return isPay ? 'pay' : 'consumer';
};

export const userCommunicationPreferencesQueryKey = getUserCommunicationPreferencesCacheKeys({
  query: { platform: 'web', product: getProduct() },
});

export const webPreferenceCache = createPreferenceCache(() => userCommunicationPreferencesQueryKey);
