export * from './autoEarn';
export * from './EarnSDKProvider';
export * from './operations';
export * from './singleAsset';
