export * from './methodLists';
export * from './useAssetSelectionScreen';
