/*
 * The one place from which this package's code imports its backend operations. One block passes
 * operations of the shared package through unchanged; the three queries below it are bound here
 * from their declarations, as 'early'.
 */
import * as shared from '@frontend/zweb-internal-handlers';

export {
  authenticateWithIdentityProvider,
  beginDeviceTrust,
  beginDeviceTrustCacheKeys,
  changePassword,
  checkDeviceApproval,
  confirmEmailChange,
  createDeviceTrustProcess,
  createListDeviceTrustProcessesQueryOptions,
  createListIdentityProviderLinksQueryOptions,
  getAccountSecretKeyInfo,
  getPasskeyChallenge,
  getPowChallenge,
  getPowChallengeCacheKeys,
  getTwoFactorConfigurations,
  getTwoFactorConfigurationsCacheKeys,
  initSession,
  initSessionCacheKeys,
  linkIdentityProvider,
  listDeviceTrustProcesses,
  listDeviceTrustProcessesCacheKeys,
  listIdentityProviderLinks,
  listIdentityProviderLinksCacheKeys,
  loginV2,
  loginV2CacheKeys,
  logout,
  logoutCacheKeys,
  requestEmailChange,
  requestPasswordReset,
  requestUsername,
  resendDeviceApproval,
  resetPassword,
  unlinkIdentityProvider,
  updateTwoFactorConfiguration,
  useGetTwoFactorConfigurations,
  useListDeviceTrustProcesses,
  useListIdentityProviderLinks,
} from '@frontend/zweb-internal-handlers';

/**
 * The call, its cache keys, its query options and its hook come from one binding, so use them
 * together.
 */
export const {
  checkDeviceTrust,
  checkDeviceTrustCacheKeys,
  createCheckDeviceTrustQueryOptions,
  useCheckDeviceTrust,
} = shared.bindQuery(shared.checkDeviceTrust.declaration, 'early');

/**
 * operations/fixed.ts exports the same four names, bound as 'fixed'. The import path decides which
 * list a screen gets; this one isn't refreshed when a method is removed.
 */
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
