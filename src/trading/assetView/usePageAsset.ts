import { isUnifiedAssetClass } from '@frontend/trade-foundation';
import { useMemo } from 'react';
import { useAssetWithData } from '../../markets/markets';
import type { PageAsset } from './params';
import { useCatalogueRecord } from './useHideAssetInfo';

export type PageStatus = 'loading' | 'success' | 'error' | 'unknown';

/** Notifications call a coin's class "crypto": for all but shares, the catalogue's word holds. */
export function usePageAsset(assetName: string, assetClass: string) {
  const record = useCatalogueRecord(assetName, assetClass);
  const asset_class = isUnifiedAssetClass(assetClass)
    ? assetClass
    : (record?.asset_class ?? 'currency');
  const lookUp = useAssetWithData({ asset: assetName, asset_class });
  const found = lookUp.asset;
  const subclass = found?.subclass;
  const asset: PageAsset = useMemo(
    () => ({ asset: assetName, asset_class, subclass }),
    [assetName, asset_class, subclass],
  );

  function getStatus(): PageStatus {
    if (found) return 'success';
    if (lookUp.isError) return 'error';
    // A coin may have been listed since the device kept the list.
    const mayBeNew = lookUp.isFetching && !isUnifiedAssetClass(assetClass);
    return lookUp.isSuccess && !mayBeNew ? 'unknown' : 'loading';
  }
  return { asset, status: getStatus(), reload: () => void lookUp.refetch() };
}
