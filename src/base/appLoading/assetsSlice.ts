/*
 * Stores the public lists of assets, pairs and market caps and derives lookups and sorted lists
 * from them. The actions come from the loading slice, and each one replaces its list as a whole.
 * The derived selectors build on one another and are memoized, so a map or a filtered list is
 * built anew only when its source changes.
 */
import { getCommonAssetName, keyByCode } from '@frontend/formatting-core';
import type { AssetInfo, MarketCaps, Pair } from '@frontend/zweb-internal-handlers';
import { createReducer, createSelector } from '@reduxjs/toolkit';
import { Decimal } from 'decimal.js';
import { setAssetMarketCaps, setAssets, setPairs } from './appLoadingSlice';

/** The exchange's public lists, for selectors; each is missing until it is loaded. */
interface AssetsState {
  assets?: AssetInfo[];
  pairs?: Pair[];
  marketCaps?: MarketCaps & { fetchedAtTimestamp: number };
}

export interface StateWithAssets {
  assets: AssetsState;
}

const initialState: AssetsState = {};

export const assetsReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(setAssets, (state, { payload }) => {
      state.assets = payload.assets;
    })
    .addCase(setPairs, (state, { payload }) => {
      state.pairs = payload.pairs;
    })
    .addCase(setAssetMarketCaps, (state, { payload }) => {
      // Skipping a failed load also keeps the old timestamp, so the time always belongs to the
      // data beside it.
      const { fetchedAtTimestamp, marketCaps, global } = payload;
      // A failed load tells only its errors, and yesterday's sizes are better than none.
      if (marketCaps) state.marketCaps = { fetchedAtTimestamp, data: marketCaps, global };
    });
});

export const assetsSelector = ({ assets }: StateWithAssets) => assets.assets;

/**
 * An empty list counts as loaded.
 */
export const assetsLoadedSelector = (state: StateWithAssets) => assetsSelector(state) !== undefined;

/**
 * Before the assets are loaded the default gives an empty map, so a lookup finds undefined instead
 * of failing.
 */
const byName = (assets: readonly AssetInfo[] = []): Readonly<Record<string, AssetInfo>> =>
  keyByCode(assets, ({ asset }) => asset);

export const assetsMapSelector = createSelector([assetsSelector], byName);

export const assetSelector = (
  state: StateWithAssets,
  { assetName }: { assetName: string },
): AssetInfo | undefined => assetsMapSelector(state)[assetName];

/**
 * Stays undefined until the assets are loaded, unlike the map built from it.
 */
export const availableAssetsSelector = createSelector([assetsSelector], (assets) =>
  assets?.filter(({ status }) => status === 'enabled'),
);
export const availableAssetsMapSelector = createSelector([availableAssetsSelector], byName);

/**
 * Compares the common name of each asset, where assetSelector looks up the asset's own code, so
 * the two may need different names for the same asset. The first match wins.
 */
export const availableAssetSelector = (
  state: StateWithAssets,
  { assetName }: { assetName: string },
): AssetInfo | undefined =>
  availableAssetsSelector(state)?.find(({ asset }) => getCommonAssetName(asset) === assetName);

export const marketCapDataSelector = ({ assets }: StateWithAssets) => assets.marketCaps?.data;
export const marketCapsFetchedAtSelector = ({ assets }: StateWithAssets) =>
  assets.marketCaps?.fetchedAtTimestamp;

/** The available assets, the dearest first; those without a known price end the list. */
export const assetsByPriceSelector = createSelector(
  [availableAssetsSelector, marketCapDataSelector],
  (assets = [], marketCaps = {}) => {
    const priceOf = ({ asset }: AssetInfo) => new Decimal(marketCaps[asset]?.price ?? 0);
    // Prices of 2, none and 30 come out as 30, 2, none, because a missing price counts as 0. The
    // copy is needed since sort works in place and would change the memoized list.
    return [...assets].sort((one, other) => priceOf(other).comparedTo(priceOf(one)));
  },
);
