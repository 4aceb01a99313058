/*
 * Works out which asset screen to open. An equity with a tokenized twin leads to the twin while
 * the flag and both features are on; otherwise an asset leads to its own screen. `navigateToAsset`
 * goes there at once, with the params that `getAssetNavigationParams` also gives to callers.
 */
import { useGetTokenizedAssetFromEquity } from '@frontend/equities-core';
import { useIsUnifiedEquitiesHoldexEnabled } from '@frontend/trade-foundation';
import type { AssetReference } from '@frontend/trading-utils';
import { useRootNavigation } from '../../base/navigation';
import { useIsEquitiesEnabled, useTokenizedAssetsConfig } from './equities/equitiesConfig';

/** Where a share and its tokenized twin are shown as one asset, the twin's screen stands for both. */
export function useUnifiedAssetDetailsNavigation() {
  const navigation = useRootNavigation();
  const isFlagOn = useIsUnifiedEquitiesHoldexEnabled();
  const equities = useIsEquitiesEnabled();
  const tokenizedAssets = useTokenizedAssetsConfig();
  const getTwin = useGetTokenizedAssetFromEquity({ allowMissing: true });
  const isUnified = isFlagOn && equities.enabled && tokenizedAssets.enabled;

  function getAssetNavigationParams({ asset, asset_class }: AssetReference) {
    const twin = isUnified && asset_class === 'equity' ? getTwin(asset) : undefined;
    // The fallback keeps the class asked for: an equity with a twin yields 'tokenized_asset' and
    // falls back to 'equity'.
    return {
      assetName: twin ?? asset,
      assetClass: twin ? 'tokenized_asset' : asset_class,
      fallbackAssetClass: asset_class,
    };
  }

  return {
    getAssetNavigationParams,
    navigateToAsset: (request: AssetReference) =>
      navigation.navigate('Asset', getAssetNavigationParams(request)),
  };
}
