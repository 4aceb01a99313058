/*
 * Lists the forex assets that have a price, ordered by the day's change. The flow follows the
 * store's list and the time at which all prices were last read, but only peeks at each single
 * price, so one ticking price does not reorder the rows.
 */
import { flow$, fromObservableStore$, useTap } from '@frontend/app-core';
import { type AssetInfoEntry, normalizeAssetInfoData } from '@frontend/trade-foundation';
import { createStoreObservable } from '../../../base/observables';
import { assetNameForAsset } from '../assetNames';
import { forexSelector } from '../assetSelectors';
import { allPricesReadAt$ } from '../prices/allPricesRead';
import { pricesStore$ } from '../prices/pricesStore';
import { NO_ASSETS } from './sortAssets';

const listed$ = fromObservableStore$(createStoreObservable(forexSelector));
const nothing$ = flow$((): readonly AssetInfoEntry[] => NO_ASSETS);

const sorted$ = flow$((): readonly AssetInfoEntry[] => {
  // Read only to depend on it: without this line a new round of prices would not sort the list
  // again.
  allPricesReadAt$.get();
  return listed$
    .get()
    .flatMap((info) => {
      const price = pricesStore$(info.asset).peek();
      // Two unknown changes subtract to NaN, which the `|| 0` in the sort turns into a tie.
      return price ? { info, change: price.change ?? Number.NEGATIVE_INFINITY } : [];
    })
    .sort((one, other) => other.change - one.change || 0)
    .map(({ info }) =>
      normalizeAssetInfoData({ ...info, name: assetNameForAsset({ asset: info.asset }) }),
    );
});

/** The currencies that have a price, the day's best first, and last those whose change isn't known. */
export const useSortedFiatAssets = ({ enabled = true } = {}): readonly AssetInfoEntry[] =>
  useTap(enabled ? sorted$ : nothing$);
