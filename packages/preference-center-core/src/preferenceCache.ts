import { isPay, isPro } from '@frontend/design-system-core';
import {
  type CommunicationPreference,
  type CommunicationPreferences,
  getUserCommunicationPreferences,
  getUserCommunicationPreferencesCacheKeys,
  invalidateOperations,
  showUnsavedChange,
} from '@frontend/zweb-internal-handlers';
import type { QueryClient, QueryKey } from '@tanstack/react-query';

type EndSaving = (isSaved: boolean) => void;

/**
 * What may be done to one app's cached preferences. A change stands over every answer that arrives
 * until one has it, and a refused one goes without the others. `getKey` is asked each time, since the
 * app may say only later which product it is.
 */
export function createPreferenceCache(getKey: () => QueryKey) {
  /** Of the changes that are shown and that no mutation saves yet. */
  const unclaimed: EndSaving[] = [];

  const show = (
    client: QueryClient,
    change: (result: CommunicationPreferences) => CommunicationPreferences,
  ) => void unclaimed.push(showUnsavedChange(client, getUserCommunicationPreferences, change));

  const invalidate = (client: QueryClient) => invalidateOperations(client, [getKey()]);

  return {
    getKey,
    invalidate,

    async setActiveBundle(client: QueryClient, active_bundle_id: string): Promise<void> {
      await client.cancelQueries({ queryKey: getKey() });
      show(client, (result) =>
        result.active_bundle_id === active_bundle_id
          ? result
          : { preferences: result.preferences ?? [], active_bundle_id },
      );
    },

    /** Changes the entries that are cached, and adds none. */
    changePreferences(
      client: QueryClient,
      change: (preference: CommunicationPreference) => CommunicationPreference,
    ): void {
      show(client, (result) =>
        result.preferences ? { ...result, preferences: result.preferences.map(change) } : result,
      );
    },

    /** For the mutation that saves the change that has just been shown. */
    getSaveOptions: (client: QueryClient, onRefusal: (error: Error) => void) => ({
      // One after the other, so that the last choice is the one that stays.
      scope: { id: 'communicationPreferences' },
      onMutate: () => unclaimed.splice(0),
      onError: onRefusal,
      onSettled(_answer: unknown, error: unknown, _changes: unknown, shown: EndSaving[] = []) {
        for (const end of shown) end(!error);
        if (shown.length === 0) void invalidate(client);
      },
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
