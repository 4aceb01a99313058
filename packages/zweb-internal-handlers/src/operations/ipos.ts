import { operation, query } from '../operation';
import { resultOf } from '../selectors';
import type { TypeOf } from '../shape';
import * as shape from '../shape';

const ipoOrder = shape.record({
  id: shape.text,
  ipo_id: shape.text,
  symbol: shape.text,
  asset_class: shape.text,
  /** Of the company. */
  name: shape.text,
  status: shape.text,
  quote_amount: shape.decimal,
  quote_currency: shape.text,
  /** ISO 8601. */
  created_at: shape.text,
});
export type IpoOrder = TypeOf<typeof ipoOrder>;

export const { listIpoOrders, listIpoOrdersCacheKeys, createListIpoOrdersQueryOptions } = query(
  'listIpoOrders',
  {
    module: 'ipos',
    method: 'GET',
    route: '/ipos/orders',
    query: ['asset_class'],
    select: resultOf(shape.list(ipoOrder)),
  },
);

export const { cancelIpoOrder, cancelIpoOrderCacheKeys } = operation('cancelIpoOrder', {
  module: 'ipos',
  method: 'DELETE',
  route: '/ipos/{ipoId}/orders/{orderId}',
  select: resultOf(ipoOrder),
});
