export * from './atClose';
export * from './chartQueries';
export * from './intervals';
export * from './pairTickHistory';
export * from './series';
export * from './useAssetPriceHistory';
export * from './useAssetPriceRange';
export * from './useAssetStats';
