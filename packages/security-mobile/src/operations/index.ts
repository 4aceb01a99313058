import * as shared from '@frontend/zweb-internal-handlers';

export {
  beginDeviceTrust,
  beginDeviceTrustCacheKeys,
  checkDeviceApproval,
  createDeviceTrustProcess,
  createListDeviceTrustProcessesQueryOptions,
  getAccountSecretKeyInfo,
  getPowChallenge,
  getPowChallengeCacheKeys,
  getTwoFactorConfigurations,
  getTwoFactorConfigurationsCacheKeys,
  initSession,
  initSessionCacheKeys,
  listDeviceTrustProcesses,
  listDeviceTrustProcessesCacheKeys,
  loginV2,
  loginV2CacheKeys,
  logout,
  logoutCacheKeys,
  requestPasswordReset,
  requestUsername,
  resendDeviceApproval,
  resetPassword,
  useGetTwoFactorConfigurations,
  useListDeviceTrustProcesses,
} from '@frontend/zweb-internal-handlers';

export const {
  checkDeviceTrust,
  checkDeviceTrustCacheKeys,
  createCheckDeviceTrustQueryOptions,
  useCheckDeviceTrust,
} = shared.bindQuery(shared.checkDeviceTrust.declaration, 'early');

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
