import type { AssetReference } from '@frontend/trading-utils';
import { useCallback } from 'react';
import { useSelector } from 'react-redux';
import { assetsMapSelector } from '../../base/appLoading';

/** Strategies name an asset by its code alone, and not all are coins: some are tokenized stocks. */
export function useToEarnAsset() {
  const assets = useSelector(assetsMapSelector);
  return useCallback(
    (asset: string): AssetReference => ({
      asset,
      asset_class: assets[asset]?.asset_class ?? 'currency',
    }),
    [assets],
  );
}

export const useEarnAsset = (asset: string): AssetReference => useToEarnAsset()(asset);
