import * as shared from '@frontend/zweb-internal-handlers';

export const {
  getAssetInfo,
  getAssetInfoCacheKeys,
  createGetAssetInfoQueryOptions,
  useGetAssetInfo,
} = shared.bindQuery(shared.getAssetInfo.declaration, 'fixed');

export const {
  getPtlAssets,
  getPtlAssetsCacheKeys,
  createGetPtlAssetsQueryOptions,
  useGetPtlAssets,
} = shared.bindQuery(shared.getPtlAssets.declaration, 'fixed');

export const { getPairs, getPairsCacheKeys, createGetPairsQueryOptions, useGetPairs } =
  shared.bindQuery(shared.getPairs.declaration, 'fixed');

export const {
  getAllFuturesContracts,
  getAllFuturesContractsCacheKeys,
  createGetAllFuturesContractsQueryOptions,
  useGetAllFuturesContracts,
} = shared.bindQuery(shared.getAllFuturesContracts.declaration, 'fixed');

export const {
  getPreferences,
  getPreferencesCacheKeys,
  createGetPreferencesQueryOptions,
  useGetPreferences,
} = shared.bindQuery(shared.getPreferences.declaration, 'fixed');

export const {
  readSettings,
  readSettingsCacheKeys,
  createReadSettingsQueryOptions,
  useReadSettings,
} = shared.bindQuery(shared.readSettings.declaration, 'fixed');
