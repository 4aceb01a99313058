import * as shared from '@frontend/zweb-internal-handlers';

export {
  confirmAccountTfa,
  createAccountTfa,
  createStepUpToken,
  getAccountSecretKeyInfo,
  useGetTwoFactorConfigurations,
} from '@frontend/zweb-internal-handlers';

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

export const { removeTwoFactorConfigurationV2 } = shared.bindOperation(
  shared.removeTwoFactorConfigurationV2.declaration,
  'fixed',
);
