import { queryClient } from '@frontend/app-core';
import {
  createGetPreferencesQueryOptions,
  type PreferenceMap,
} from '@frontend/zweb-internal-handlers';
import { requestOptions } from '../requestOptions';

/** Always asks the backend anew, once, and leaves nothing in the cache. */
export async function getAccountPreferencesTyped(keys: readonly string[]): Promise<PreferenceMap> {
  const options = createGetPreferencesQueryOptions({
    params: { query: { keys }, options: requestOptions },
  });
  const { data } = await queryClient.fetchQuery({
    ...options,
    gcTime: 0,
    staleTime: 0,
    retry: false,
  });
  return data.result ?? {};
}
