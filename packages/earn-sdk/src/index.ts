export * from './assetPositions';
export * from './autoEarn';
export * from './EarnSDKProvider';
export * from './earnMode';
export * from './operations';
export * from './singleAsset';
