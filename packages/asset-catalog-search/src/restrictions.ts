import type { AssetReference } from '@frontend/trading-utils';
import type { PtlAsset } from '@frontend/zweb-internal-handlers';
import { useGetPtlAssets } from './operations';
import { catalogRequest } from './request';

const NO_ASSET = { asset: 'DUMMY_DOESNT_EXIST_FOR_TYPE_CHECK', asset_class: 'currency' };

/** An override for the other asset's class stands in for the asset's own rule. */
export function isRestrictedAgainst(asset: PtlAsset | undefined, other: AssetReference): boolean {
  const override = asset?.conditional_overrides?.find(({ other_asset_class }) =>
    other_asset_class.includes(other.asset_class),
  );
  if (override?.status !== undefined && override.status !== 'tradable') return true;
  return (override?.disabled_against ?? asset?.disabled_against ?? []).includes(other.asset);
}

/** Nothing is restricted until the rules have loaded. */
export function useAssetCatalogRestrictions(
  reference: AssetReference,
  { enabled = true }: { enabled?: boolean } = {},
) {
  const { data, isLoading, isError } = useGetPtlAssets({
    params: catalogRequest,
    options: { enabled },
  });
  const rules = data?.find(
    ({ name, asset_class = reference.asset_class }) =>
      name === reference.asset && asset_class === reference.asset_class,
  );
  return {
    isRestrictedAgainst: (other: AssetReference) => isRestrictedAgainst(rules, other),
    isLoading,
    isError,
  };
}

export function useAssetPairRestrictedCheck(
  asset: AssetReference | undefined,
  other: AssetReference | undefined,
) {
  const { isLoading, isError, ...restrictions } = useAssetCatalogRestrictions(asset ?? NO_ASSET, {
    enabled: Boolean(asset && other),
  });
  return { data: asset && other && restrictions.isRestrictedAgainst(other), isLoading, isError };
}
