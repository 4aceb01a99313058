export * from './constants';
export * from './futuresRequest';
export * from './offers';
export {
  type FuturesCacheKey,
  type FuturesCall,
  type FuturesOperationRequest,
  type FuturesQueryOptions,
  selectFuturesResult,
} from './operation';
export * from './operations/account';
export * from './operations/accountInfo';
export * from './operations/market';
export * from './operations/payouts';
export type * from './operations/records';
export * from './operations/rfqs';
export * from './operations/trading';
