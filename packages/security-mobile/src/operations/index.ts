import * as shared from '@frontend/zweb-internal-handlers';

export {
  beginDeviceTrust,
  beginDeviceTrustCacheKeys,
  getPowChallenge,
  getPowChallengeCacheKeys,
  initSession,
  initSessionCacheKeys,
  loginV2,
  loginV2CacheKeys,
  logout,
  logoutCacheKeys,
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
