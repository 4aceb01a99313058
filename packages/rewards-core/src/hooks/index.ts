export * from './useAssetConversion';
export * from './useIsVip';
export * from './useRewardAssetFormatter';
export * from './useRewardExperiment';
