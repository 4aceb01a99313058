import * as shared from '@frontend/zweb-internal-handlers';

export const { readProfile, readProfileCacheKeys, createReadProfileQueryOptions, useReadProfile } =
  shared.bindQuery(shared.readProfile.declaration, 'fixed');

export const { useGetPtlAssets } = shared.bindQuery(shared.getPtlAssets.declaration, 'fixed');

export const { useGetAssetInfo } = shared.bindQuery(shared.getAssetInfo.declaration, 'fixed');

export const { searchAssetCatalog, searchAssetCatalogCacheKeys } = shared.bindOperation(
  shared.searchAssetCatalog.declaration,
  'fixed',
);
