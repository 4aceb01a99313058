export * from './assetEntries';
export * from './assetKinds';
export * from './cachedSymbols';
export * from './createGatedQueryFactory';
export * from './flagObservables';
export * from './guards';
export * from './queryObservables';
export * from './tradeFoundationModule';
