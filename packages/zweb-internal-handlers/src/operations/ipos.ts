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

const upcomingIpo = shape.record({
  id: shape.text,
  symbol: shape.text,
  asset_class: shape.text,
  /** Of the company. */
  name: shape.text,
  /** In US dollars per share. */
  price_range: shape.record({ min: shape.decimal, max: shape.decimal }),
  final_price: shape.optional(shape.decimal),
  /** The expected day of the listing, in ISO 8601. */
  anticipated_date: shape.text,
  prospectus_url: shape.text,
  about_description: shape.text,
  /** "open", "cancel_only", "awaiting_listing" or "closed" */
  status: shape.text,
});
export type UpcomingIpoRecord = TypeOf<typeof upcomingIpo>;

export const { listUpcomingIpos, listUpcomingIposCacheKeys, createListUpcomingIposQueryOptions } =
  query('listUpcomingIpos', {
    module: 'ipos',
    method: 'GET',
    route: '/ipos',
    query: ['asset_class'],
    security: false,
    select: resultOf(shape.list(upcomingIpo)),
  });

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
