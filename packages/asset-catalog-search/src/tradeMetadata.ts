import type { AssetReference } from '@frontend/trading-utils';
import { useGetAssetInfo } from './operations';
import { CATALOG_STALE_TIME_MS, catalogRequest } from './request';

/** What an asset has whose decimals the backend doesn't tell. */
const USUAL_DECIMALS = 8;

/** How finely an asset can be traded. Nothing while the catalogue loads, or if it lacks the asset. */
export function useAssetCatalogTradeMetadata(
  reference: AssetReference | undefined,
): { decimals: number } | undefined {
  const { data } = useGetAssetInfo({
    params: catalogRequest,
    options: { enabled: Boolean(reference), staleTime: CATALOG_STALE_TIME_MS },
  });
  const info = data?.find(
    ({ asset, asset_class = 'currency' }) =>
      asset === reference?.asset && asset_class === reference.asset_class,
  );
  return info && { decimals: info.decimals ?? USUAL_DECIMALS };
}
