export { useTargetPriceRestrictions } from '../orders/useTargetPriceRestrictions';
export type { TradeEntryAsset } from './entryChecks';
export { CONVERTIBLE_ASSET_CLASSES, isConvertDefineSupportedAsset } from './entryChecks';
export * from './params';
export { useTradeRouterPrefetches } from './prefetches';
export * from './renderingSwitches';
export * from './useHasMadeFirstTrade';
export * from './useTradeCallbacks';
