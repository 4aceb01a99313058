import { isPay, isPro } from '@frontend/design-system-core';
import {
  type CommunicationPreference,
  type CommunicationPreferences,
  type getUserCommunicationPreferences,
  getUserCommunicationPreferencesCacheKeys,
  invalidateOperations,
} from '@frontend/zweb-internal-handlers';
import { hashKey, type QueryCache, type QueryClient, type QueryKey } from '@tanstack/react-query';

/** For as long, the copies that the backend reads from may not know of what it has saved. */
const LAG_MS = 1000;

type Answer = Awaited<ReturnType<typeof getUserCommunicationPreferences>>;
type Result = CommunicationPreferences;
type Change = (answer: Answer) => Answer;

const inResult =
  (change: (result: Partial<Result> | undefined) => Result): Change =>
  (answer) =>
    answer.data
      ? { ...answer, data: { ...answer.data, result: change(answer.data.result) } }
      : answer;

/** What is shown as changed while the backend is still asked to save it. */
interface Unsaved {
  /** As the backend has it. */
  confirmed: Answer;
  /** The oldest first, each saved by one mutation. */
  changes: Change[];
  stop: () => void;
}

/**
 * What may be done to one app's cached preferences. A change stands over every answer that arrives
 * until one can know that it is saved, and a refused one goes without the others. `getKey` is asked each
 * time, since the app may say only later which product it is.
 */
export function createPreferenceCache(getKey: () => QueryKey) {
  /** By what all handles of a client have in common. */
  const unsavedOf = new WeakMap<QueryCache, Unsaved>();
  const claimed = new WeakSet<Change>();

  const show = (client: QueryClient, { confirmed, changes }: Unsaved) =>
    client.setQueryData<Answer>(
      getKey(),
      changes.reduce((answer, change) => change(answer), confirmed),
    );

  function forget(client: QueryClient, unsaved: Unsaved): void {
    unsaved.stop();
    unsavedOf.delete(client.getQueryCache());
  }

  function begin(client: QueryClient, confirmed: Answer): Unsaved {
    const hash = hashKey(getKey());
    const stop = client.getQueryCache().subscribe((event) => {
      if (event.query.queryHash !== hash) return;
      // The customer has left.
      if (event.type === 'removed') forget(client, unsaved);
      if (event.type !== 'updated' || event.action.type !== 'success' || event.action.manual)
        return;
      unsaved.confirmed = event.query.state.data;
      show(client, unsaved);
    });
    const unsaved: Unsaved = { confirmed, changes: [], stop };
    unsavedOf.set(client.getQueryCache(), unsaved);
    return unsaved;
  }

  function write(client: QueryClient, change: Change): void {
    const answer = client.getQueryData<Answer>(getKey());
    if (!answer?.data) return;
    const unsaved = unsavedOf.get(client.getQueryCache()) ?? begin(client, answer);
    unsaved.changes.push(change);
    show(client, unsaved);
  }

  function end(client: QueryClient, change: Change | undefined, isSaved: boolean): void {
    const unsaved = unsavedOf.get(client.getQueryCache());
    if (!unsaved || !change || !unsaved.changes.includes(change)) return;
    unsaved.changes = unsaved.changes.filter((other) => other !== change);
    if (isSaved) unsaved.confirmed = change(unsaved.confirmed);
    show(client, unsaved);
    if (unsaved.changes.length === 0) forget(client, unsaved);
  }

  const invalidate = (client: QueryClient) => invalidateOperations(client, [getKey()]);

  return {
    getKey,
    invalidate,

    async setActiveBundle(client: QueryClient, active_bundle_id: string): Promise<void> {
      await client.cancelQueries({ queryKey: getKey() });
      write(
        client,
        inResult((result) => ({ preferences: result?.preferences ?? [], active_bundle_id })),
      );
    },

    /** Changes the entries that are cached, and adds none. */
    changePreferences(
      client: QueryClient,
      change: (preference: CommunicationPreference) => CommunicationPreference,
    ): void {
      if (!client.getQueryData<Answer>(getKey())?.data?.result?.preferences) return;
      write(
        client,
        inResult((result) => ({
          ...result,
          preferences: result?.preferences?.map(change) ?? [],
        })),
      );
    },

    /** For the mutation that saves the change that has just been shown. */
    getSaveOptions: (client: QueryClient, onRefusal: (error: Error) => void) => ({
      // One after the other, so that the last choice is the one that stays.
      scope: { id: 'communicationPreferences' },
      onMutate(): Change | undefined {
        const change = unsavedOf
          .get(client.getQueryCache())
          ?.changes.find((one) => !claimed.has(one));
        if (change) claimed.add(change);
        return change;
      },
      onSuccess: (_answer: unknown, _changes: unknown, change: Change | undefined) =>
        void setTimeout(() => end(client, change, true), LAG_MS),
      onError(error: Error, _changes: unknown, change: Change | undefined) {
        end(client, change, false);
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
