export * from './Body';
export * from './screenActions';
export * from './useLoadingScreenProps';
