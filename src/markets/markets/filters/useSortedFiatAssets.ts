import { fromObservableStore$, useTap } from '@frontend/app-core';
import { tickersStore$ } from '@frontend/monorepo-websocket-legacy';
import { type AssetInfoEntry, normalizeAssetInfoData } from '@frontend/trade-foundation';
import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { assetNameForAsset } from '../assetNames';
import { forexSelector } from '../assetSelectors';
import { pricesStore$ } from '../prices/pricesStore';
import { NO_ASSETS } from './sortAssets';

/** On the first start after an installation, the currencies come before their prices. */
const arePricesFresh$ = fromObservableStore$(tickersStore$.tickersUpdated);

/** The currencies that have a price, the day's best first. A tick does not reorder them. */
export function useSortedFiatAssets({
  enabled = true,
}: {
  enabled?: boolean;
} = {}): readonly AssetInfoEntry[] {
  const fiat = useSelector(forexSelector);
  const arePricesFresh = useTap(arePricesFresh$);
  // biome-ignore lint/correctness/useExhaustiveDependencies(arePricesFresh): the prices are only peeked at
  return useMemo(() => {
    if (!enabled || fiat.length === 0) return NO_ASSETS;
    return fiat
      .flatMap((info) => {
        const price = pricesStore$(info.asset).peek();
        return price ? { info, change: price.change } : [];
      })
      .sort((one, other) => other.change - one.change)
      .map(({ info }) =>
        normalizeAssetInfoData({ ...info, name: assetNameForAsset({ asset: info.asset }) }),
      );
  }, [enabled, fiat, arePricesFresh]);
}
