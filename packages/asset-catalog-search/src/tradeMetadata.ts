import type { AssetReference } from '@frontend/trading-utils';
import { useGetAssetInfo } from './operations';
import { CATALOG_STALE_TIME_MS, catalogRequest } from './request';

/** How finely an asset can be traded. Nothing while the catalogue loads, or if it lacks the asset. */
export function useAssetCatalogTradeMetadata(
  reference: AssetReference | undefined,
): { decimals: number } | undefined {
  const { data } = useGetAssetInfo({
    params: catalogRequest,
    options: { enabled: Boolean(reference), staleTime: CATALOG_STALE_TIME_MS },
  });
  return data?.find(
    ({ asset, asset_class = 'currency' }) =>
      asset === reference?.asset && asset_class === reference.asset_class,
  );
}
