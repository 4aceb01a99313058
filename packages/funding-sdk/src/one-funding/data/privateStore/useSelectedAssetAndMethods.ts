/*
 * Resolves the mode and asset of the public state into the asset maps, the selected asset and its
 * methods. The asset's info supplies the class with which the methods are asked for, and the
 * queries behind it all are merged into one combined result.
 */
import { useMemo } from 'react';
import type { FundingSDKPublicState } from '../../../core/types';
import { useAssetsMapV0, useFundingSDKAssetsMapByParams } from '../assetLists/AssetsPerMode';
import { getFundingSDKAsset } from '../assetLists/getFundingSDKAsset';
import { useMethodSources } from '../methods/MethodSources';
import { useFundingSDKMethodsByParams } from '../methods/useFundingSDKMethodsByParams';
import { useQueryResultsRecombined } from '../queryGate/useQueryResultCombined';

export function useSelectedAssetAndMethods({ mode, asset }: FundingSDKPublicState) {
  const assets = useFundingSDKAssetsMapByParams({ mode });
  const sdkAssetsMap = assets.data;
  const sdkAssetsMapV0 = useAssetsMapV0(mode);
  const assetInfo = useMethodSources().data.assetInfoMap?.get(asset ?? '');
  const assetClass = assetInfo && (assetInfo.asset_class ?? 'currency');
  const methods = useFundingSDKMethodsByParams({ mode, asset, assetClass });

  // An asset that the mode's map lacks still gets an entry, with no methods, but only after the
  // map has come.
  const selectedSDKAsset = useMemo(
    () =>
      mode &&
      assetInfo &&
      sdkAssetsMap &&
      (sdkAssetsMap.get(assetInfo.asset) ??
        getFundingSDKAsset({ mode, assetInfo, sdkMethods: [] })),
    [mode, assetInfo, sdkAssetsMap],
  );
  const sdkMethods = methods.data;
  const data = useMemo(
    () => ({ sdkAssetsMap, sdkAssetsMapV0, selectedSDKAsset, sdkMethods }),
    [sdkAssetsMap, sdkAssetsMapV0, selectedSDKAsset, sdkMethods],
  );
  // `methods` is the list of all assets until that has come, and then the selected asset's own.
  const awaitsAll = !assetInfo || !assets.queries.methods?.data;
  // The later of two entries with one name wins, so the third puts the list's `methods` query back
  // over the asset's own.
  return useQueryResultsRecombined(
    [assets, methods, awaitsAll ? { queries: { methods: assets.queries.methods } } : undefined],
    data,
  );
}
