/*
 * Selects the instant-trade assets from the store as a list, as its tokenized part and as maps by
 * name, and mirrors the full map for code outside screens. The status lookup reads through that
 * mirror, so it follows later loads.
 */
import { keyByCode } from '@frontend/formatting-core';
import type { PtlAsset } from '@frontend/zweb-internal-handlers';
import { proxy } from '@legendapp/state';
import { createSelector } from '@reduxjs/toolkit';
import { createStoreObservable, tracked } from './createStoreObservable';

/** The instant-trade slice; it has no list before the first load. */
interface StateWithPtl {
  ptl?: { assets?: readonly PtlAsset[] };
}

/**
 * The default covers the time before the first load, when the list is undefined.
 */
const toMap = (assets: readonly PtlAsset[] = []): Readonly<Record<string, PtlAsset>> =>
  keyByCode(assets, ({ name }) => name);

export const ptlAssetsSelector = ({ ptl }: StateWithPtl) => ptl?.assets;

export const tokenizedAssetsSelector = createSelector([ptlAssetsSelector], (assets = []) =>
  assets.filter(({ asset_class }) => asset_class === 'tokenized_asset'),
);
export { tokenizedAssetsSelector as ptlTokenizedAssetsSelector };

/**
 * Memoised, so an unchanged list gives the same map object, and the mirror below reports no
 * change.
 */
export const ptlAssetsMapSelector = createSelector([ptlAssetsSelector], toMap);
export const ptlTokenizedAssetsMapSelector = createSelector([tokenizedAssetsSelector], toMap);

export const ptlAssetsMap$ = createStoreObservable(ptlAssetsMapSelector);

/** Follows the status of each asset by its name. */
export const assetsStatuses$ = proxy((name: string) => tracked(ptlAssetsMap$)[name]?.status);
