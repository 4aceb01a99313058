export { appStore$ } from './appStore';
export { assetsMap$, availableAssets$, marketCapData$ } from './assets';
export { createStoreObservable } from './createStoreObservable';
export { currentTime } from './currentTime';
export { gate$ } from './gate';
export {
  ptlAssetsMap$,
  ptlAssetsMapSelector,
  ptlAssetsSelector,
  tokenizedAssetsSelector,
} from './ptlAssets';
export { areEquivalentUnifiedFavourites, normalizeUnifiedFavourites } from './unifiedFavourites';
