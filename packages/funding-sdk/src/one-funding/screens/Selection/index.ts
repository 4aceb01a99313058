export * from './methodLists';
export * from './useAssetSelectionScreen';
export * from './useAutoEarnAssetDisclaimerScreen';
export * from './useCryptoNetworkSelectionScreen';
