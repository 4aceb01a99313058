export * from './EarnSDKProvider';
export * from './operations';
export * from './singleAsset';
