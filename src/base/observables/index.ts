export * from './appStore';
export * from './assets';
export * from './createStoreObservable';
export * from './gate';
export * from './gatedQueries';
export * from './ptlAssets';
export * from './symbolLookups';
export * from './unifiedFavourites';
