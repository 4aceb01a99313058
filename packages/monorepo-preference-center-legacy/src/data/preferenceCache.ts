import { queryClient } from '@frontend/app-core';
import {
  type CommunicationPreference,
  createPreferenceCache,
} from '@frontend/preference-center-core';
import { getUserCommunicationPreferencesCacheKeys } from '../operations';
import { preferenceCenterModuleConfig } from '../preferenceCenterModule';

export const getPreferencesParams = () => ({
  query: { platform: 'mobile', product: preferenceCenterModuleConfig('product') },
});

export const getUserCommunicationPreferencesQueryKey = () =>
  getUserCommunicationPreferencesCacheKeys(getPreferencesParams());

export const mobilePreferenceCache = createPreferenceCache(getUserCommunicationPreferencesQueryKey);

export const optimisticallyUpdatePreferenceItem = ({
  preference,
}: {
  preference: CommunicationPreference;
}): void =>
  mobilePreferenceCache.changePreferences(queryClient, (cached) =>
    cached.key === preference.key ? { ...preference } : cached,
  );

export const optimisticallyUpdateMultiplePreferenceItems = ({
  preferences,
}: {
  preferences: readonly CommunicationPreference[];
}): void =>
  mobilePreferenceCache.changePreferences(queryClient, (cached) => {
    const change = preferences.find(({ key }) => key === cached.key);
    return change ? { ...cached, enabled: change.enabled } : cached;
  });
