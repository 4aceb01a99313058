/*
 * Declares the calls by which a customer pre-orders shares of companies about to be listed, either
 * as IPO orders or through token sales. Where a shape is named, `resultOf` takes it as the
 * selector and `TypeOf` derives the exported type from it, so decoding and typing change together.
 * A client lists the IPOs, orders with an IPO's id in the path, then follows or cancels the order
 * by the ids in the answer. Both routes to shares use the same `allotment` shape.
 */
import { operation, query } from '../operation';
import { payload } from '../row';
import { resultOf, selectResult } from '../selectors';
import type { TypeOf } from '../shape';
import * as shape from '../shape';

/** What a pre-order has become once the company is listed. */
const allotment = shape.record({ shares: shape.decimal, cost: shape.decimal });
export type IpoAllotment = TypeOf<typeof allotment>;

/**
 * Listing, placing and cancelling all answer with this shape, so a field made mandatory here must
 * be present in all three answers. Code that reads `allotment` has to cope with an order that has
 * none.
 */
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
  allotment: shape.optional(allotment),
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
  anticipated_date: shape.optional(shape.text, 'unknown', ''),
  prospectus_url: shape.optional(shape.text, 'unknown', ''),
  about_description: shape.optional(shape.text, 'unknown', ''),
  /** "open", "cancel_only", "awaiting_listing" or "closed" */
  status: shape.text,
});
export type UpcomingIpoRecord = TypeOf<typeof upcomingIpo>;

/**
 * The one operation here with `security: false`; those that read or change orders leave the flag
 * out.
 */
export const { listUpcomingIpos, listUpcomingIposCacheKeys, createListUpcomingIposQueryOptions } =
  query('listUpcomingIpos', {
    module: 'ipos',
    method: 'GET',
    route: '/ipos',
    query: ['asset_class'],
    security: false,
    select: resultOf(shape.list(upcomingIpo)),
  });

/**
 * Can be narrowed by asset class only, so the orders for one IPO have to be picked out by their
 * `ipo_id`.
 */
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

/**
 * Both ids come from one `IpoOrder`: its `ipo_id` fills `{ipoId}` and its `id` fills `{orderId}`.
 * The answer is the whole order again, so its new status can be read without a second call.
 */
export const { cancelIpoOrder, cancelIpoOrderCacheKeys } = operation('cancelIpoOrder', {
  module: 'ipos',
  method: 'DELETE',
  route: '/ipos/{ipoId}/orders/{orderId}',
  select: resultOf(ipoOrder),
});

export interface IpoOrderRequest {
  /** Fresh for each request: a repeat of it orders nothing more. */
  nonce: string;
  /**
   * A string, so that an amount such as 0.1 is sent digit for digit and not as a binary float.
   */
  quote_amount: string;
  quote_currency: string;
}

export const { createIpoOrder } = operation('createIpoOrder', {
  module: 'ipos',
  method: 'POST',
  route: '/ipos/{ipoId}/orders',
  body: payload<IpoOrderRequest>(),
  select: resultOf(ipoOrder),
});

/** Of a token sale, by which tokenized shares are pre-ordered. */
export interface AllocationRequest {
  /**
   * Goes in the body because the route has no placeholder for the sale, unlike the IPO's id above.
   */
  token_sale_id: string;
  allocation_amount: string;
  asset: { class: string; name: { value: string } };
  nonce: string;
}

/**
 * Either id may be missing from a successful answer. `allocation_id` can be text or a number, here
 * and in `TokenSaleAllocation`, so turn both to text before matching them: 17 === '17' is false.
 */
export const { createAllocation } = operation('createAllocation', {
  module: 'tokenSales',
  method: 'POST',
  route: '/token-sales/allocations',
  body: payload<AllocationRequest>(),
  select: resultOf(
    shape.record({
      allocation_id: shape.optional(shape.either(shape.text, shape.number), 'none'),
      transfer_request_id: shape.optional(shape.text),
    }),
  ),
});

const tokenSale = shape.record({
  name: shape.text,
  token: shape.record({ symbol: shape.text }),
  /** "closed" once the tokens have been handed out. */
  status: shape.text,
});
export type TokenSale = TypeOf<typeof tokenSale>;

const allocation = shape.record({
  allocation_id: shape.optional(shape.either(shape.text, shape.number), 'none'),
  /** ISO 8601. */
  created_at: shape.optional(shape.text),
  allocation_amount: shape.optional(shape.decimal),
  accepted_asset: shape.optional(shape.record({ name: shape.record({ value: shape.text }) })),
  status: shape.text,
  allotment: shape.optional(allotment),
});
export type TokenSaleAllocation = TypeOf<typeof allocation>;

const tokenSaleUserState = shape.record({
  allocations: shape.optional(shape.list(allocation), 'none'),
});
export type TokenSaleUserState = TypeOf<typeof tokenSaleUserState>;

/**
 * Typed `unknown`, so callers must narrow the answer before they read a field.
 */
export const {
  listTokenSales,
  listTokenSalesCacheKeys,
  createListTokenSalesQueryOptions,
  useListTokenSales,
} = query(
  'listTokenSales',
  {
    module: 'tokenSales',
    method: 'GET',
    route: '/token-sales',
    select: selectResult<unknown>,
  },
  'preview',
);

export const {
  getTokenSaleState,
  getTokenSaleStateCacheKeys,
  createGetTokenSaleStateQueryOptions,
  useGetTokenSaleState,
} = query(
  'getTokenSaleState',
  {
    module: 'tokenSales',
    method: 'GET',
    route: '/token-sales/{saleId}',
    select: resultOf(tokenSale),
  },
  'preview',
);

export const {
  getTokenSaleUserState,
  getTokenSaleUserStateCacheKeys,
  createGetTokenSaleUserStateQueryOptions,
  useGetTokenSaleUserState,
} = query(
  'getTokenSaleUserState',
  {
    module: 'tokenSales',
    method: 'GET',
    route: '/token-sales/{saleId}/user',
    select: resultOf(tokenSaleUserState),
  },
  'preview',
);
