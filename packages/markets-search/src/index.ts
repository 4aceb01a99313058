export * from './marketCache';
export * from './queryMarketsSearch';
export * from './useMarket';
export * from './useMarketsSearch';
