/*
 * Saves changed preferences and, once that has succeeded, makes the web app's cached ones load
 * again. Nothing is shown ahead of the answer here, so a failure has nothing to take back.
 */
import {
  type PreferenceChanges,
  updateUserCommunicationPreferences,
} from '@frontend/zweb-internal-handlers';
import { useMutation, useQueryClient } from '@tanstack/react-query';
import { getLogger } from './getLogger';
import { webPreferenceCache } from './preferenceCache';

const logger = getLogger('use-update-preferences');

export function useUpdatePreferences() {
  const client = useQueryClient();
  const { mutateAsync, ...state } = useMutation({
    mutationFn: (payload: PreferenceChanges) => updateUserCommunicationPreferences({ payload }),
    onError: (error) => logger.error('Error saving user preferences', { error }),
    onSuccess: () => void webPreferenceCache.invalidate(client),
  });
  // The promise of updatePreferences still rejects after the error is logged.
  return { ...state, updatePreferences: mutateAsync };
}
