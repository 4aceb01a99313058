import { isFiat } from '@frontend/formatting-core';
import type { AssetReference } from '@frontend/trading-utils';
import { useGetAssetInfo } from './operations';
import { catalogRequest } from './request';

const USUAL_DECIMALS = 8;

/** What an asset has whose decimals the backend doesn't tell: with more, money would be refused. */
const getUsualDecimals = (currency: string): number =>
  isFiat(currency)
    ? (new Intl.NumberFormat('en', { style: 'currency', currency }).resolvedOptions()
        .maximumFractionDigits ?? 2)
    : USUAL_DECIMALS;

/** How finely an asset can be traded. Nothing while the catalogue loads, or if it lacks the asset. */
export function useAssetCatalogTradeMetadata(
  reference: AssetReference | undefined,
): { decimals: number } | undefined {
  const { data } = useGetAssetInfo({
    params: catalogRequest,
    options: { enabled: Boolean(reference) },
  });
  const info = data?.find(
    ({ asset, asset_class = 'currency' }) =>
      asset === reference?.asset && asset_class === reference.asset_class,
  );
  return info && { decimals: info.decimals ?? getUsualDecimals(info.asset) };
}
