import { operation, query } from '../operation';
import { selectResult } from '../selectors';
import type { QuoteAmount } from './quoteRecords';

/** A stock order that waits for the market to open. */
export interface QueuedEquityOrder {
  id: string;
  /** `pair` is the stock's symbol, a slash and the currency. */
  details: { type: 'buy' | 'sell'; pair: string };
  /** What is set aside for it: money for a buy, shares for a sell. */
  spend: QuoteAmount;
  /** At the price when it was placed. */
  estimated_receive: QuoteAmount;
  /** In seconds since the epoch. */
  open_time?: number;
}

export const { cancelOrder, cancelOrderCacheKeys } = operation('cancelOrder', {
  module: 'trades',
  method: 'DELETE',
  route: '/trades/orders/{id}',
  select: selectResult<{ id: string }>,
});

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
    select: selectResult<{ orders: QueuedEquityOrder[] }>,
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
