import * as shared from '@frontend/zweb-internal-handlers';

export const {
  listTwoFactorConfigurations,
  listTwoFactorConfigurationsCacheKeys,
  createListTwoFactorConfigurationsQueryOptions,
  useListTwoFactorConfigurations,
} = shared.bindQuery(shared.listTwoFactorConfigurations.declaration, 'early');

export const {
  readSettings,
  readSettingsCacheKeys,
  createReadSettingsQueryOptions,
  useReadSettings,
} = shared.bindQuery(shared.readSettings.declaration, 'early');

export const {
  getPreferences,
  getPreferencesCacheKeys,
  createGetPreferencesQueryOptions,
  useGetPreferences,
} = shared.bindQuery(shared.getPreferences.declaration, 'early');
