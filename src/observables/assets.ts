/*
 * Exposes four asset selectors of the Redux store as observables, so that code built on
 * observables can follow assets without a React hook.
 */
import {
  assetsLoadedSelector,
  assetsMapSelector,
  availableAssetsMapSelector,
  availableAssetsSelector,
} from '../store/reducers/assets';
import { createStoreObservable } from './createStoreObservable';

export const assetsLoaded$ = createStoreObservable(assetsLoadedSelector);
export const assetsMap$ = createStoreObservable(assetsMapSelector);
export const availableAssets$ = createStoreObservable(availableAssetsSelector);
export const availableAssetsMap$ = createStoreObservable(availableAssetsMapSelector);
