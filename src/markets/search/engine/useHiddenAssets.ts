import type { AssetReference } from '@frontend/trading-utils';
import { useGetCmsBundles, useIsBundlesEnabled } from '../../markets';

/** Bundles that are still being tried out. Nothing is hidden while their list is not there. */
export function useHiddenAssets(): { hiddenAssets: AssetReference[]; isLoading: boolean } {
  const { data, isLoading } = useGetCmsBundles({
    withDescription: false,
    staleTime: Number.POSITIVE_INFINITY,
    enabled: useIsBundlesEnabled(),
  });
  const hiddenAssets = (data ?? [])
    .filter(({ beta }) => beta)
    .map(({ symbol }) => ({ asset: symbol, asset_class: 'bundle' }));
  return { hiddenAssets, isLoading };
}
