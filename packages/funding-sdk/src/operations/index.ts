/*
 * The one place from which the package takes its backend operations. Each operation comes as a set
 * of four: the function, its cache keys, a factory of query options and a hook. Most sets are
 * passed on from the shared handlers as they are. The five below are instead bound here, from the
 * declaration that the shared operation carries, which is why the shared module is also imported
 * as a namespace.
 */
import * as shared from '@frontend/zweb-internal-handlers';

export {
  checkDeviceTrust,
  checkDeviceTrustCacheKeys,
  createCheckDeviceTrustQueryOptions,
  createGetAssetInfoQueryOptions,
  createGetAssetsRatesQueryOptions,
  createGetDepositMethodsQueryOptions,
  createGetDepositsLimitsQueryOptions,
  createGetKycAttributesQueryOptions,
  createGetPreferencesQueryOptions,
  createGetPtlAssetsQueryOptions,
  createGetTravelRuleEligibilityQueryOptions,
  createInstantMethodsQueryOptions,
  createListDepositStatusQueryOptions,
  createListTwoFactorConfigurationsQueryOptions,
  createReadProfileQueryOptions,
  createReadSettingsQueryOptions,
  getAssetInfo,
  getAssetInfoCacheKeys,
  getAssetsRates,
  getAssetsRatesCacheKeys,
  getDepositMethods,
  getDepositMethodsCacheKeys,
  getDepositsLimits,
  getDepositsLimitsCacheKeys,
  getKycAttributes,
  getKycAttributesCacheKeys,
  getPreferences,
  getPreferencesCacheKeys,
  getPtlAssets,
  getPtlAssetsCacheKeys,
  getTravelRuleEligibility,
  getTravelRuleEligibilityCacheKeys,
  instantMethods,
  instantMethodsCacheKeys,
  listDepositStatus,
  listDepositStatusCacheKeys,
  listTwoFactorConfigurations,
  listTwoFactorConfigurationsCacheKeys,
  readProfile,
  readProfileCacheKeys,
  readSettings,
  readSettingsCacheKeys,
  useCheckDeviceTrust,
  useGetAssetInfo,
  useGetAssetsRates,
  useGetDepositMethods,
  useGetDepositsLimits,
  useGetKycAttributes,
  useGetPreferences,
  useGetPtlAssets,
  useGetTravelRuleEligibility,
  useInstantMethods,
  useListDepositStatus,
  useListTwoFactorConfigurations,
  useReadProfile,
  useReadSettings,
} from '@frontend/zweb-internal-handlers';

/**
 * `bindQuery` returns an object whose keys follow the operation's name, so these must be spelled
 * exactly as it builds them: `getAllEquities` gives `createGetAllEquitiesQueryOptions` and
 * `useGetAllEquities`. The binding runs once, when the module loads.
 */
export const {
  getAllEquities,
  getAllEquitiesCacheKeys,
  createGetAllEquitiesQueryOptions,
  useGetAllEquities,
} = shared.bindQuery(shared.getAllEquities.declaration, 'stable');

/**
 * Import these from here and not from the shared handlers, so that all callers use the same
 * binding.
 */
export const {
  getOrganizationUser,
  getOrganizationUserCacheKeys,
  createGetOrganizationUserQueryOptions,
  useGetOrganizationUser,
} = shared.bindQuery(shared.getOrganizationUser.declaration, 'stable');

/**
 * The version suffix belongs to the operation's name, so it stands before `CacheKeys` and
 * `QueryOptions`.
 */
export const {
  listFundingAddressesV1,
  listFundingAddressesV1CacheKeys,
  createListFundingAddressesV1QueryOptions,
  useListFundingAddressesV1,
} = shared.bindQuery(shared.listFundingAddressesV1.declaration, 'stable');

export const {
  listFundingAssetsV1,
  listFundingAssetsV1CacheKeys,
  createListFundingAssetsV1QueryOptions,
  useListFundingAssetsV1,
} = shared.bindQuery(shared.listFundingAssetsV1.declaration, 'stable');

/**
 * A further operation bound this way needs its own call with its own declaration, and all four
 * names taken out.
 */
export const {
  listFundingMethodsV1,
  listFundingMethodsV1CacheKeys,
  createListFundingMethodsV1QueryOptions,
  useListFundingMethodsV1,
} = shared.bindQuery(shared.listFundingMethodsV1.declaration, 'stable');
