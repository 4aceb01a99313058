/*
 * Answers questions about assets for other parts of the app: whether the customer has ever owned
 * any, and what is known of one by its name.
 */
import { useAllAssetsEverOwned } from '@frontend/portfolio-sdk';
import { useSelector } from 'react-redux';
import { assetsLoadedSelector, assetsMapSelector } from '../../base/appLoading';

/** `hasEverOwnedAnyAsset` is absent until it is known. */
export function useHasEverOwnedAnyAsset({ enabled = true } = {}) {
  const { assets, isLoading } = useAllAssetsEverOwned({ enabled });
  // An empty list gives false, while a missing one stays undefined.
  return { hasEverOwnedAnyAsset: assets && assets.length > 0, isLoading };
}

export function useGetAssetDetail() {
  const assets = useSelector(assetsMapSelector);
  return {
    getAssetDetail: (assetName?: string) => (assetName ? assets[assetName] : undefined),
    hasLoaded: useSelector(assetsLoadedSelector),
  };
}
