export * from './core';
export * from './hooks/assetHooks';
export * from './hooks/dateTimeHooks';
export type { FormattedMarket, MarketCache } from './hooks/marketCache';
export * from './hooks/marketHooks';
export * from './hooks/numberHooks';
export * from './hooks/queries';
export * from './hooks/settings';
export * from './operations';
