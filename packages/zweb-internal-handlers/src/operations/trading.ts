import { query } from '../operation';
import { selectResult } from '../selectors';

export const {
  getOpenOrders,
  getOpenOrdersCacheKeys,
  createGetOpenOrdersQueryOptions,
  useGetOpenOrders,
} = query(
  'getOpenOrders',
  {
    module: 'trades',
    method: 'GET',
    route: '/trades/orders/open',
    query: ['account_id', 'preferred_asset_name'],
    select: selectResult<unknown>,
  },
  'preview',
);

export const {
  getOrderHistory,
  getOrderHistoryCacheKeys,
  createGetOrderHistoryQueryOptions,
  useGetOrderHistory,
} = query(
  'getOrderHistory',
  {
    module: 'trades',
    method: 'GET',
    route: '/trades/orders/history',
    query: ['account_id', 'preferred_asset_name'],
    select: selectResult<unknown>,
  },
  'preview',
);

export const {
  getOpenPositions,
  getOpenPositionsCacheKeys,
  createGetOpenPositionsQueryOptions,
  useGetOpenPositions,
} = query(
  'getOpenPositions',
  {
    module: 'trades',
    method: 'GET',
    route: '/trades/positions/open',
    query: ['account_id', 'preferred_asset_name'],
    select: selectResult<unknown>,
  },
  'preview',
);

export const {
  getTradesBalance,
  getTradesBalanceCacheKeys,
  createGetTradesBalanceQueryOptions,
  useGetTradesBalance,
} = query(
  'getTradesBalance',
  {
    module: 'trades',
    method: 'GET',
    route: '/trades/balance',
    query: ['account_id', 'preferred_asset_name'],
    select: selectResult<unknown>,
  },
  'preview',
);

export const {
  getTradesHistory,
  getTradesHistoryCacheKeys,
  createGetTradesHistoryQueryOptions,
  useGetTradesHistory,
} = query(
  'getTradesHistory',
  {
    module: 'trades',
    method: 'GET',
    route: '/trades/history',
    query: ['account_id', 'preferred_asset_name'],
    select: selectResult<unknown>,
  },
  'preview',
);
