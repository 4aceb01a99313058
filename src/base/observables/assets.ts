/*
 * Mirrors the asset selectors of app loading, one observable for each, so that code outside
 * screens can read and follow them.
 */
import type { MarketCaps } from '@frontend/zweb-internal-handlers';
import {
  assetsByPriceSelector,
  assetsLoadedSelector,
  assetsMapSelector,
  availableAssetsMapSelector,
  availableAssetsSelector,
  marketCapDataSelector,
} from '../appLoading';
import { createStoreObservable } from './createStoreObservable';

export const assetsLoaded$ = createStoreObservable(assetsLoadedSelector);
export const assetsMap$ = createStoreObservable(assetsMapSelector);
export const availableAssets$ = createStoreObservable(availableAssetsSelector);
export const availableAssetsMap$ = createStoreObservable(availableAssetsMapSelector);
export const assetsByPrice$ = createStoreObservable(assetsByPriceSelector);

/**
 * One shared object, because a new {} at each call would differ by identity and count as a change
 * on each store update.
 */
const NO_MARKET_CAPS: MarketCaps['data'] = {};

export const marketCapData$ = createStoreObservable(
  (state) => marketCapDataSelector(state) ?? NO_MARKET_CAPS,
);
