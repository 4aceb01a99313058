import { operation, query } from '../operation';
import { resultOf, selectResult, withoutContent } from '../selectors';
import type { TypeOf } from '../shape';
import * as shape from '../shape';
import { quoteAmount } from './quoteRecords';

/** A stock order that waits for the market to open. */
const queuedEquityOrder = shape.record({
  transaction_id: shape.text,
  /** `pair` is the stock's symbol, a slash and the currency. */
  details: shape.record({ type: shape.oneOf<'buy' | 'sell'>(), pair: shape.text }),
  /** Short codes: without them, the order is for a number of shares. */
  order_flags: shape.optional(shape.list(shape.text)),
  /** What is set aside for it: money for a buy, shares for a sell. */
  spend: shape.optional(quoteAmount),
  /** At the price when it was placed. */
  estimated_receive: shape.optional(quoteAmount),
  open_time: shape.optional(shape.unixSeconds),
});
export type QueuedEquityOrder = TypeOf<typeof queuedEquityOrder>;

export const { cancelOrder, cancelOrderCacheKeys } = operation('cancelOrder', {
  module: 'trades',
  method: 'DELETE',
  route: '/trades/orders/{id}',
  select: withoutContent,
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
    select: resultOf(shape.record({ orders: shape.list(queuedEquityOrder) })),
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
