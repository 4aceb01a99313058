/*
 * Joins the fiat assets in Redux with the price store, drops those without a price and sorts the
 * rest by their change, largest first. The names are added last, to the entries that remain.
 */
import { type AssetInfoEntry, normalizeAssetInfoData } from '@frontend/trade-foundation';
import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { assetNameForAsset } from '../assetNames';
import { allFiatAssetsSelector } from '../assetSelectors';
import { pricesStore$ } from '../prices/pricesStore';
import { NO_ASSETS } from './sortAssets';

/** The currencies that have a price, the day's best first. A tick does not reorder them. */
export function useSortedFiatAssets({
  enabled = true,
}: {
  enabled?: boolean;
} = {}): readonly AssetInfoEntry[] {
  const fiat = useSelector(allFiatAssetsSelector);
  return useMemo(() => {
    // One shared constant, so the reference stays the same between runs.
    if (!enabled || fiat.length === 0) return NO_ASSETS;
    return fiat
      .flatMap((info) => {
        const price = pricesStore$(info.asset).peek();
        // The test is on the price object, not on its change, so a currency with a change of 0
        // stays.
        return price ? { info, change: price.change } : [];
      })
      .sort((one, other) => other.change - one.change)
      .map(({ info }) =>
        normalizeAssetInfoData({ ...info, name: assetNameForAsset({ asset: info.asset }) }),
      );
  }, [enabled, fiat]);
}
