import { ToastService } from '@frontend/design-system-ui-kit-mobile';
import { PREFERENCE_SAVES } from '@frontend/preference-center-core';
import {
  type PreferenceChanges,
  retryLostAnswer,
  updateUserCommunicationPreferences,
} from '@frontend/zweb-internal-handlers';
import { useMutation, useQueryClient } from '@tanstack/react-query';
import { t } from '../texts';
import { mobilePreferenceCache } from './preferenceCache';

const options = {
  headers: { 'x-initiated-through': '@frontend/monorepo-preference-center-legacy' },
};

export const showUpdateFailure = (): void =>
  ToastService.show({
    tone: 'negative',
    title: t('preferenceUpdateFailedNotification.title'),
    text: t('preferenceUpdateFailedNotification.text'),
  });

export function useUpdatePreferences() {
  const client = useQueryClient();
  const { mutateAsync, ...state } = useMutation({
    mutationFn: (payload: PreferenceChanges) =>
      updateUserCommunicationPreferences({ payload, options }),
    // Offline it fails at once, rather than changing something long after the customer has left.
    networkMode: 'always',
    retry: retryLostAnswer,
    scope: PREFERENCE_SAVES,
    onMutate: () => mobilePreferenceCache.getShown(client),
    onSuccess: (_answer, _changes, shown) => mobilePreferenceCache.keepChanges(client, shown),
    onError() {
      mobilePreferenceCache.undoChanges(client);
      showUpdateFailure();
    },
    onSettled: () => void mobilePreferenceCache.invalidate(client),
  });
  return { ...state, updatePreferences: mutateAsync };
}
