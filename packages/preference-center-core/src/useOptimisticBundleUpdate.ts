import { useQueryClient } from '@tanstack/react-query';
import { useCallback } from 'react';
import { webPreferenceCache } from './preferenceCache';
import type { PreferenceBundleId } from './preferences';

/** Shows a bundle as chosen before the backend has answered. A refusal takes that back. */
export function useOptimisticBundleUpdate(cache = webPreferenceCache) {
  const client = useQueryClient();
  return useCallback(
    (bundleId: PreferenceBundleId) => cache.setActiveBundle(client, bundleId),
    [cache, client],
  );
}
