import * as shared from '@frontend/zweb-internal-handlers';

export const {
  readSettings,
  readSettingsCacheKeys,
  createReadSettingsQueryOptions,
  useReadSettings,
} = shared.bindQuery(shared.readSettings.declaration, 'fixed');

export const {
  listTwoFactorConfigurations,
  listTwoFactorConfigurationsCacheKeys,
  createListTwoFactorConfigurationsQueryOptions,
  useListTwoFactorConfigurations,
} = shared.bindQuery(shared.listTwoFactorConfigurations.declaration, 'fixed');
