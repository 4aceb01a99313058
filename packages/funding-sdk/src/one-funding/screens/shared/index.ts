export * from './Body';
export * from './screenActions';
export * from './useFundingTrackingWithDefaultProps';
export * from './useLoadingScreenProps';
export * from './useQRCodeScanner';
