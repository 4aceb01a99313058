import { getCommonAssetName } from '@frontend/formatting-core';
import type { AssetInfo, Pair } from '@frontend/zweb-internal-handlers';
import { createReducer, createSelector } from '@reduxjs/toolkit';
import { setAssets, setPairs } from './appLoading';

/** The exchange's public lists, for selectors; each is missing until it is loaded. */
interface AssetsState {
  assets?: AssetInfo[];
  pairs?: Pair[];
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
    });
});

export const assetsSelector = ({ assets }: StateWithAssets) => assets.assets;

export const assetsLoadedSelector = (state: StateWithAssets) => assetsSelector(state) !== undefined;

const byName = (assets: readonly AssetInfo[] = []): Readonly<Record<string, AssetInfo>> =>
  Object.fromEntries(assets.map((info) => [info.asset, info]));

export const assetsMapSelector = createSelector([assetsSelector], byName);

export const availableAssetsSelector = createSelector([assetsSelector], (assets) =>
  assets?.filter(({ status }) => status === 'enabled'),
);
export const availableAssetsMapSelector = createSelector([availableAssetsSelector], byName);

export const availableAssetSelector = (
  state: StateWithAssets,
  { assetName }: { assetName: string },
): AssetInfo | undefined =>
  availableAssetsSelector(state)?.find(({ asset }) => getCommonAssetName(asset) === assetName);
