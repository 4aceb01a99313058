export * from './EarnSDKProvider';
export * from './operations';
