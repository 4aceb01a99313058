import { useAssets } from '@frontend/formatting-core';
import { normalizeAssetInfoData } from '@frontend/trade-foundation';

/** Nothing until the list of assets has loaded. */
export function useUsdAssetInfo() {
  const info = useAssets().assets.USD;
  return info && normalizeAssetInfoData(info);
}
