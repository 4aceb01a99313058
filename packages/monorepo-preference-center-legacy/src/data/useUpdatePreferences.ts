import { ToastService } from '@frontend/design-system-ui-kit-mobile';
import {
  type PreferenceChanges,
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
    ...mobilePreferenceCache.getSaveOptions(client, showUpdateFailure),
  });
  return { ...state, updatePreferences: mutateAsync };
}
