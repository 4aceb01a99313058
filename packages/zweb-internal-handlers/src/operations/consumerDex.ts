/*
 * Declares the calls to the consumer DEX service as route descriptions that `query` and
 * `operation` turn into functions, cache keys and, for reads, query options and a hook. A trade
 * runs through several of them in order: a quote is read, accepting it by `quoteId` gives a
 * `swapRequest`, the authorisation of that goes out with the same `quoteId` to place the order,
 * and the `orderId` that comes back serves to read the order. Orders, price history and the two
 * writes check their answers against a shape through `dataOf`. The other answers are typed
 * `unknown`, so callers have to narrow them before use.
 */
import { operation, query } from '../operation';
import { payload } from '../row';
import { dataOf, selectData } from '../selectors';
import type { TypeOf } from '../shape';
import * as shape from '../shape';

/**
 * A point's `time` may come out in either form, so code that sorts or plots points has to bring
 * both to one form first.
 */
const tokenPriceHistory = shape.record({
  points: shape.list(
    shape.record({
      /** Some come as dates in text. */
      time: shape.either(shape.unixSeconds, shape.text),
      value: shape.number,
    }),
  ),
});
/**
 * Derived from the shape, so a field changed there changes for callers too, and the two can't
 * drift apart.
 */
export type TokenPriceHistory = TypeOf<typeof tokenPriceHistory>;

/**
 * Used by both the list of orders and the read of a single one, so a change here reaches both.
 * `side` and `status` are plain text: a value that callers don't know still fits and needs a
 * fallback. An order may have no `transactionHash`, so no link or lookup may count on it.
 */
const onChainOrder = shape.record({
  id: shape.text,
  tokenId: shape.text,
  side: shape.text,
  status: shape.text,
  createdAt: shape.unixSeconds,
  updatedAt: shape.unixSeconds,
  grossUsdcAmount: shape.number,
  tokenAmount: shape.number,
  quoteId: shape.optional(shape.text, 'none'),
  transactionHash: shape.optional(shape.text),
});
export type OnChainOrder = TypeOf<typeof onChainOrder>;

/**
 * The exported names are built from the string handed to `query`: 'getV1ConsumerDexAuth' gives
 * itself, itself plus `CacheKeys`, `createGetV1ConsumerDexAuthQueryOptions` and
 * `useGetV1ConsumerDexAuth`. Rename the string and all four together, or the destructuring finds
 * nothing under the old names.
 */
export const {
  getV1ConsumerDexAuth,
  getV1ConsumerDexAuthCacheKeys,
  createGetV1ConsumerDexAuthQueryOptions,
  useGetV1ConsumerDexAuth,
} = query(
  'getV1ConsumerDexAuth',
  {
    module: 'consumerDexService',
    method: 'GET',
    route: '/v1/consumer-dex/auth',
    send: '2025',
    select: selectData<unknown>,
  },
  'preview',
);

/**
 * The entries have the same shape as the order in the single read, so the same code can handle an
 * order from either.
 */
export const {
  getV1ConsumerDexOrders,
  getV1ConsumerDexOrdersCacheKeys,
  createGetV1ConsumerDexOrdersQueryOptions,
  useGetV1ConsumerDexOrders,
} = query(
  'getV1ConsumerDexOrders',
  {
    module: 'consumerDexService',
    method: 'GET',
    route: '/v1/consumer-dex/orders',
    query: ['tokenId', 'statuses', 'cursor', 'pageSize', 'preferred_asset_name'],
    send: '2025',
    required: true,
    /** Complete, for an order that is not found here counts as never placed. */
    select: dataOf(shape.record({ orders: shape.completeList(onChainOrder) })),
  },
  'preview',
);

/**
 * The `orderId` in the route is the one that placing an order gives back. That one can be absent,
 * so check it before asking here. The order sits under `order` in the answer, not at its top.
 */
export const {
  getV1ConsumerDexOrdersOrderId,
  getV1ConsumerDexOrdersOrderIdCacheKeys,
  createGetV1ConsumerDexOrdersOrderIdQueryOptions,
  useGetV1ConsumerDexOrdersOrderId,
} = query(
  'getV1ConsumerDexOrdersOrderId',
  {
    module: 'consumerDexService',
    method: 'GET',
    route: '/v1/consumer-dex/orders/{orderId}',
    send: '2025',
    select: dataOf(shape.record({ order: onChainOrder })),
  },
  'preview',
);

/**
 * The only one of the three portfolio reads that takes an `interval`.
 */
export const {
  getV1ConsumerDexPortfolioChart,
  getV1ConsumerDexPortfolioChartCacheKeys,
  createGetV1ConsumerDexPortfolioChartQueryOptions,
  useGetV1ConsumerDexPortfolioChart,
} = query(
  'getV1ConsumerDexPortfolioChart',
  {
    module: 'consumerDexService',
    method: 'GET',
    route: '/v1/consumer-dex/portfolio/chart',
    query: ['interval', 'quoteCurrency', 'preferred_asset_name'],
    send: '2025',
    required: true,
    select: selectData<unknown>,
  },
  'preview',
);

export const {
  getV1ConsumerDexPortfolioPositions,
  getV1ConsumerDexPortfolioPositionsCacheKeys,
  createGetV1ConsumerDexPortfolioPositionsQueryOptions,
  useGetV1ConsumerDexPortfolioPositions,
} = query(
  'getV1ConsumerDexPortfolioPositions',
  {
    module: 'consumerDexService',
    method: 'GET',
    route: '/v1/consumer-dex/portfolio/positions',
    query: ['quoteCurrency', 'preferred_asset_name'],
    send: '2025',
    required: true,
    select: selectData<unknown>,
  },
  'preview',
);

/**
 * Takes the same query names as the positions, but has its own route and cache keys, so refreshing
 * one by its keys doesn't cover the other.
 */
export const {
  getV1ConsumerDexPortfolioSummary,
  getV1ConsumerDexPortfolioSummaryCacheKeys,
  createGetV1ConsumerDexPortfolioSummaryQueryOptions,
  useGetV1ConsumerDexPortfolioSummary,
} = query(
  'getV1ConsumerDexPortfolioSummary',
  {
    module: 'consumerDexService',
    method: 'GET',
    route: '/v1/consumer-dex/portfolio/summary',
    query: ['quoteCurrency', 'preferred_asset_name'],
    send: '2025',
    required: true,
    select: selectData<unknown>,
  },
  'preview',
);

/**
 * The quote's id is needed later, both to accept it and to place the order. As the answer is
 * `unknown` here, the caller has to check that the id is there before going on.
 */
export const {
  getV1ConsumerDexQuote,
  getV1ConsumerDexQuoteCacheKeys,
  createGetV1ConsumerDexQuoteQueryOptions,
  useGetV1ConsumerDexQuote,
} = query(
  'getV1ConsumerDexQuote',
  {
    module: 'consumerDexService',
    method: 'GET',
    route: '/v1/consumer-dex/quote',
    query: [
      'type',
      'tokenId',
      'fundingSource',
      'amount',
      'displayCurrency',
      'preferred_asset_name',
    ],
    send: '2025',
    required: true,
    select: selectData<unknown>,
  },
  'preview',
);

/**
 * Takes the same six query names as the plain quote. The lists are written out twice, so a name
 * added to one has to be added to the other by hand if both should send it.
 */
export const {
  getV1ConsumerDexQuoteProspective,
  getV1ConsumerDexQuoteProspectiveCacheKeys,
  createGetV1ConsumerDexQuoteProspectiveQueryOptions,
  useGetV1ConsumerDexQuoteProspective,
} = query(
  'getV1ConsumerDexQuoteProspective',
  {
    module: 'consumerDexService',
    method: 'GET',
    route: '/v1/consumer-dex/quote/prospective',
    query: [
      'type',
      'tokenId',
      'fundingSource',
      'amount',
      'displayCurrency',
      'preferred_asset_name',
    ],
    send: '2025',
    required: true,
    select: selectData<unknown>,
  },
  'preview',
);

export const {
  getV1ConsumerDexSearchTokens,
  getV1ConsumerDexSearchTokensCacheKeys,
  createGetV1ConsumerDexSearchTokensQueryOptions,
  useGetV1ConsumerDexSearchTokens,
} = query(
  'getV1ConsumerDexSearchTokens',
  {
    module: 'consumerDexService',
    method: 'GET',
    route: '/v1/consumer-dex/search/tokens',
    query: ['term', 'quoteCurrency', 'preferred_asset_name'],
    send: '2025',
    required: true,
    select: selectData<unknown>,
  },
  'preview',
);

/**
 * The route calls its parameter `id`, while the price history calls it `tokenId`. The names have
 * to match the braces in each route, so arguments can't be passed from one call to the other
 * unchanged.
 */
export const {
  getV1ConsumerDexTokensId,
  getV1ConsumerDexTokensIdCacheKeys,
  createGetV1ConsumerDexTokensIdQueryOptions,
  useGetV1ConsumerDexTokensId,
} = query(
  'getV1ConsumerDexTokensId',
  {
    module: 'consumerDexService',
    method: 'GET',
    route: '/v1/consumer-dex/tokens/{id}',
    query: ['quoteCurrency', 'preferred_asset_name'],
    send: '2025',
    select: selectData<unknown>,
  },
  'preview',
);

/**
 * Unlike the other token reads, this one has a shape, so its points reach the caller typed.
 */
export const {
  getV1ConsumerDexTokensTokenIdPriceHistory,
  getV1ConsumerDexTokensTokenIdPriceHistoryCacheKeys,
  createGetV1ConsumerDexTokensTokenIdPriceHistoryQueryOptions,
  useGetV1ConsumerDexTokensTokenIdPriceHistory,
} = query(
  'getV1ConsumerDexTokensTokenIdPriceHistory',
  {
    module: 'consumerDexService',
    method: 'GET',
    route: '/v1/consumer-dex/tokens/{tokenId}/price-history',
    query: ['interval', 'quoteCurrency', 'preferred_asset_name'],
    send: '2025',
    select: dataOf(tokenPriceHistory),
  },
  'preview',
);

export const {
  getV1ConsumerDexTopTokens,
  getV1ConsumerDexTopTokensCacheKeys,
  createGetV1ConsumerDexTopTokensQueryOptions,
  useGetV1ConsumerDexTopTokens,
} = query(
  'getV1ConsumerDexTopTokens',
  {
    module: 'consumerDexService',
    method: 'GET',
    route: '/v1/consumer-dex/top-tokens',
    query: ['quoteCurrency', 'preferred_asset_name'],
    send: '2025',
    required: true,
    select: selectData<unknown>,
  },
  'preview',
);

/** Gives the request that the customer's wallet has to authorise. */
export const { putV1ConsumerDexQuoteQuoteIdAccept, putV1ConsumerDexQuoteQuoteIdAcceptCacheKeys } =
  operation(
    'putV1ConsumerDexQuoteQuoteIdAccept',
    {
      module: 'consumerDexService',
      method: 'PUT',
      route: '/v1/consumer-dex/quote/{quoteId}/accept',
      body: payload<{ privyAccessToken: string }>(),
      send: '2025',
      select: dataOf(
        shape.record({
          acceptedQuote: shape.optional(
            shape.record({ swapRequest: shape.optional(shape.text, 'none') }),
            'none',
          ),
        }),
      ),
    },
    'preview',
  );

/**
 * Comes after the quote is accepted: `swapRequestAuthorization` is the authorisation of the
 * `swapRequest` from that step, and `quoteId` has to name the same quote. An answer without an
 * `orderId` still fits the shape, so callers must handle an order that they can't look up by id.
 */
export const { postV1ConsumerDexOrder, postV1ConsumerDexOrderCacheKeys } = operation(
  'postV1ConsumerDexOrder',
  {
    module: 'consumerDexService',
    method: 'POST',
    route: '/v1/consumer-dex/order',
    body: payload<{ quoteId: string; swapRequestAuthorization: string }>(),
    send: '2025',
    select: dataOf(shape.record({ orderId: shape.optional(shape.text, 'none') })),
  },
  'preview',
);

/** The time as a stream of events. */
export const { mockupSseTime, mockupSseTimeCacheKeys } = operation(
  'mockupSseTime',
  {
    module: 'mockupService',
    method: 'GET',
    route: '/mockup/sse/time',
    security: false,
    headerParams: true,
    send: 'sse',
    select: selectData<unknown>,
  },
  'preview',
);
