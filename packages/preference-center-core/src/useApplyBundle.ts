/*
 * Saves the choice of a preference bundle. The request goes out through sendOnce, together with a
 * check that reads the preferences back and compares the active bundle with the wanted one. The
 * rest of the mutation's options come from the cache, which ties a change that is already on
 * screen to the outcome of this save.
 */
import {
  applyUserCommunicationPreferenceBundle,
  getUserCommunicationPreferences,
  selectResult,
  sendOnce,
} from '@frontend/zweb-internal-handlers';
import { useMutation, useQueryClient } from '@tanstack/react-query';
import { getLogger } from './getLogger';
import { type PreferenceCache, webPreferenceCache } from './preferenceCache';
import type { PreferenceBundleId } from './preferences';

const logger = getLogger('use-apply-bundle');
const options = { headers: { 'x-initiated-through': '@frontend/preference-center-core' } };

interface ApplyBundleOptions {
  preferenceCenter?: string;
  /** Whose preferences are asked for, where the answer is lost. */
  platform?: 'mobile' | 'web';
  /** Of the app that shows the preferences. */
  cache?: PreferenceCache;
}

/**
 * The cache must be the one in which the bundle was shown as chosen; with another, that change
 * stays unclaimed and this save's outcome never reaches it.
 */
export function useApplyBundle({
  preferenceCenter,
  platform = 'web',
  cache = webPreferenceCache,
}: ApplyBundleOptions = {}) {
  const client = useQueryClient();
  const { mutateAsync, ...state } = useMutation({
    mutationFn: ({ preference_bundle_id }: { preference_bundle_id: PreferenceBundleId }) =>
      sendOnce(
        () =>
          applyUserCommunicationPreferenceBundle({
            payload: { preference_bundle_id, preference_center: preferenceCenter },
            options,
          }),
        async () => {
          const query = { platform, product: preferenceCenter };
          const answer = await getUserCommunicationPreferences({ query, options });
          return selectResult(answer).active_bundle_id === preference_bundle_id;
        },
      ),
    ...cache.getSaveOptions(client, (error) => logger.error('Failed to apply bundle', { error })),
  });
  // A failure is logged and also rejects the promise of applyBundle, so callers have to handle it.
  return { ...state, applyBundle: mutateAsync };
}
