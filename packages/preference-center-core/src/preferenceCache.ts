import { isPay, isPro } from '@frontend/design-system-core';
import {
  type CommunicationPreference,
  type CommunicationPreferences,
  type getUserCommunicationPreferences,
  getUserCommunicationPreferencesCacheKeys,
} from '@frontend/zweb-internal-handlers';
import type { QueryClient, QueryKey } from '@tanstack/react-query';

type Answer = Awaited<ReturnType<typeof getUserCommunicationPreferences>>;
type Result = CommunicationPreferences;

/**
 * What may be done to one app's cached preferences. `getKey` is asked each time, since the app may
 * say only later which product it is.
 */
export function createPreferenceCache(getKey: () => QueryKey) {
  const write = (client: QueryClient, change: (result: Partial<Result> | undefined) => Result) =>
    client.setQueryData<Answer>(
      getKey(),
      (answer) =>
        answer?.data && {
          ...answer,
          data: { ...answer.data, result: change(answer.data.result) },
        },
    );

  return {
    getKey,
    invalidate: (client: QueryClient) => client.invalidateQueries({ queryKey: getKey() }),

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
      const cached = client.getQueryData<Answer>(getKey())?.data?.result;
      if (!cached?.preferences) return;
      write(client, () => ({ ...cached, preferences: cached.preferences.map(change) }));
    },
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
