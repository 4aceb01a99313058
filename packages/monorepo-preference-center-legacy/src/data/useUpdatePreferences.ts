import { ToastService } from '@frontend/design-system-ui-kit-mobile';
import { failureText } from '@frontend/monorepo-intl-legacy';
import {
  type PreferenceChanges,
  selectResult,
  sendOnce,
  UnknownOutcomeError,
  updateUserCommunicationPreferences,
} from '@frontend/zweb-internal-handlers';
import { useMutation, useQueryClient } from '@tanstack/react-query';
import { getUserCommunicationPreferences } from '../operations';
import { t } from '../texts';
import { getPreferencesParams, mobilePreferenceCache } from './preferenceCache';

const options = {
  headers: { 'x-initiated-through': '@frontend/monorepo-preference-center-legacy' },
};

export function showUpdateFailure(error: unknown): void {
  const isUnknown = error instanceof UnknownOutcomeError;
  ToastService.show({
    tone: 'negative',
    title: isUnknown ? undefined : t('preferenceUpdateFailedNotification.title'),
    text: failureText(error, t('preferenceUpdateFailedNotification.text')),
  });
}

async function areSaved({ preferences }: PreferenceChanges): Promise<boolean> {
  const saved = selectResult(await getUserCommunicationPreferences(getPreferencesParams()));
  const isOn = (key: string) => saved.preferences.some((each) => each.key === key && each.enabled);
  return preferences.every(({ key, enabled }) => isOn(key) === enabled);
}

export function useUpdatePreferences() {
  const client = useQueryClient();
  const { mutateAsync, ...state } = useMutation({
    mutationFn: (payload: PreferenceChanges) =>
      sendOnce(
        () => updateUserCommunicationPreferences({ payload, options }),
        () => areSaved(payload),
      ),
    ...mobilePreferenceCache.getSaveOptions(client, showUpdateFailure),
  });
  return { ...state, updatePreferences: mutateAsync };
}
