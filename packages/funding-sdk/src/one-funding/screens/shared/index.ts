export * from './Body';
export * from './InfoMessage';
export * from './screenActions';
export * from './useFundingTrackingWithDefaultProps';
export * from './useLoadingScreenProps';
export * from './useQRCodeScanner';
