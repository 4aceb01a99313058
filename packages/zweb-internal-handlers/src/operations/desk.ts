/*
 * Declares the reads behind the trading desk: options trading under `otc`, and pairs, orders,
 * quotes, trades and settlement under `prime`. Every entry is a GET made with `query`, so each has
 * a plain function, cache keys, query options and a hook. None describes its answer:
 * `selectResult<unknown>` leaves the type open, and callers have to narrow it themselves. The
 * entries that list query names also set `required`, and those without any leave it out.
 */
import { query } from '../operation';
import { selectResult } from '../selectors';

/**
 * The string handed to `query` decides the exported names: 'checkOtcOptionsClient' gives
 * `createCheckOtcOptionsClientQueryOptions` and `useCheckOtcOptionsClient`, with its first letter
 * raised after the prefix. A new entry has to follow this, or the destructured names don't exist.
 */
export const {
  checkOtcOptionsClient,
  checkOtcOptionsClientCacheKeys,
  createCheckOtcOptionsClientQueryOptions,
  useCheckOtcOptionsClient,
} = query(
  'checkOtcOptionsClient',
  {
    module: 'otc',
    method: 'GET',
    route: '/otc/client/options',
    select: selectResult<unknown>,
  },
  'preview',
);

export const {
  getOtcOptionsPairs,
  getOtcOptionsPairsCacheKeys,
  createGetOtcOptionsPairsQueryOptions,
  useGetOtcOptionsPairs,
} = query(
  'getOtcOptionsPairs',
  {
    module: 'otc',
    method: 'GET',
    route: '/otc/pairs/options',
    select: selectResult<unknown>,
  },
  'preview',
);

/**
 * Shares the start of its route with the quote history, but the two have separate cache keys, so a
 * quote that moves from one to the other calls for refreshing both.
 */
export const {
  getOtcActiveOptionsQuotes,
  getOtcActiveOptionsQuotesCacheKeys,
  createGetOtcActiveOptionsQuotesQueryOptions,
  useGetOtcActiveOptionsQuotes,
} = query(
  'getOtcActiveOptionsQuotes',
  {
    module: 'otc',
    method: 'GET',
    route: '/otc/quotes/options',
    select: selectResult<unknown>,
  },
  'preview',
);

export const {
  getOtcOptionsDashboardOverview,
  getOtcOptionsDashboardOverviewCacheKeys,
  createGetOtcOptionsDashboardOverviewQueryOptions,
  useGetOtcOptionsDashboardOverview,
} = query(
  'getOtcOptionsDashboardOverview',
  {
    module: 'otc',
    method: 'GET',
    route: '/otc/dashboard/options',
    select: selectResult<unknown>,
  },
  'preview',
);

/**
 * Takes no time window, unlike the trade history below, so a caller who wants a period has to pick
 * it out of the answer.
 */
export const {
  getOtcOptionsQuoteHistory,
  getOtcOptionsQuoteHistoryCacheKeys,
  createGetOtcOptionsQuoteHistoryQueryOptions,
  useGetOtcOptionsQuoteHistory,
} = query(
  'getOtcOptionsQuoteHistory',
  {
    module: 'otc',
    method: 'GET',
    route: '/otc/quotes/options/history',
    select: selectResult<unknown>,
  },
  'preview',
);

/**
 * The window is given by `from_time` and `until_time`. Nothing here says in which unit or format,
 * so keep to what existing callers send.
 */
export const {
  getOtcOptionsTradeHistory,
  getOtcOptionsTradeHistoryCacheKeys,
  createGetOtcOptionsTradeHistoryQueryOptions,
  useGetOtcOptionsTradeHistory,
} = query(
  'getOtcOptionsTradeHistory',
  {
    module: 'otc',
    method: 'GET',
    route: '/otc/trades/options/history',
    query: ['from_time', 'until_time', 'preferred_asset_name'],
    required: true,
    select: selectResult<unknown>,
  },
  'preview',
);

export const {
  getPrimePairs,
  getPrimePairsCacheKeys,
  createGetPrimePairsQueryOptions,
  useGetPrimePairs,
} = query(
  'getPrimePairs',
  {
    module: 'prime',
    method: 'GET',
    route: '/prime/pairs',
    select: selectResult<unknown>,
  },
  'preview',
);

/**
 * Reads one order by its id; the plural below takes a time window instead and can't be asked for a
 * single id.
 */
export const {
  getPrimeOrder,
  getPrimeOrderCacheKeys,
  createGetPrimeOrderQueryOptions,
  useGetPrimeOrder,
} = query(
  'getPrimeOrder',
  {
    module: 'prime',
    method: 'GET',
    route: '/prime/order',
    query: ['order_id', 'preferred_asset_name'],
    required: true,
    select: selectResult<unknown>,
  },
  'preview',
);

export const {
  getPrimeOrders,
  getPrimeOrdersCacheKeys,
  createGetPrimeOrdersQueryOptions,
  useGetPrimeOrders,
} = query(
  'getPrimeOrders',
  {
    module: 'prime',
    method: 'GET',
    route: '/prime/orders',
    query: ['from_time', 'until_time', 'preferred_asset_name'],
    required: true,
    select: selectResult<unknown>,
  },
  'preview',
);

/**
 * Looked up by `order_id`, as the order itself is; there is no id of the quote to pass.
 */
export const {
  getPrimeQuote,
  getPrimeQuoteCacheKeys,
  createGetPrimeQuoteQueryOptions,
  useGetPrimeQuote,
} = query(
  'getPrimeQuote',
  {
    module: 'prime',
    method: 'GET',
    route: '/prime/rfq/quote',
    query: ['order_id', 'preferred_asset_name'],
    required: true,
    select: selectResult<unknown>,
  },
  'preview',
);

export const {
  getPrimeQuotes,
  getPrimeQuotesCacheKeys,
  createGetPrimeQuotesQueryOptions,
  useGetPrimeQuotes,
} = query(
  'getPrimeQuotes',
  {
    module: 'prime',
    method: 'GET',
    route: '/prime/rfq/quotes',
    select: selectResult<unknown>,
  },
  'preview',
);

/**
 * Takes a `trade_id`, while the plural below takes an `order_id`. Both are ids in a query, so
 * mixing them up is easy to miss.
 */
export const {
  getPrimeTrade,
  getPrimeTradeCacheKeys,
  createGetPrimeTradeQueryOptions,
  useGetPrimeTrade,
} = query(
  'getPrimeTrade',
  {
    module: 'prime',
    method: 'GET',
    route: '/prime/trade',
    query: ['trade_id', 'preferred_asset_name'],
    required: true,
    select: selectResult<unknown>,
  },
  'preview',
);

/**
 * The trades of one order. For trades across orders there is the separate read below, which takes
 * no query at all.
 */
export const {
  getPrimeTrades,
  getPrimeTradesCacheKeys,
  createGetPrimeTradesQueryOptions,
  useGetPrimeTrades,
} = query(
  'getPrimeTrades',
  {
    module: 'prime',
    method: 'GET',
    route: '/prime/trades',
    query: ['order_id', 'preferred_asset_name'],
    required: true,
    select: selectResult<unknown>,
  },
  'preview',
);

export const {
  getPrimeAllTrades,
  getPrimeAllTradesCacheKeys,
  createGetPrimeAllTradesQueryOptions,
  useGetPrimeAllTrades,
} = query(
  'getPrimeAllTrades',
  {
    module: 'prime',
    method: 'GET',
    route: '/prime/trades/all',
    select: selectResult<unknown>,
  },
  'preview',
);

/**
 * The token comes back as `unknown` like the rest, so check that it is there before opening a
 * socket with it.
 */
export const {
  getPrimeWebSocketsToken,
  getPrimeWebSocketsTokenCacheKeys,
  createGetPrimeWebSocketsTokenQueryOptions,
  useGetPrimeWebSocketsToken,
} = query(
  'getPrimeWebSocketsToken',
  {
    module: 'prime',
    method: 'GET',
    route: '/prime/websockets/token',
    select: selectResult<unknown>,
  },
  'preview',
);

/**
 * Named with "list" instead of "get", so the derived names follow suit:
 * `useListPrimeSettlementBatches`, not `useGetPrimeSettlementBatches`.
 */
export const {
  listPrimeSettlementBatches,
  listPrimeSettlementBatchesCacheKeys,
  createListPrimeSettlementBatchesQueryOptions,
  useListPrimeSettlementBatches,
} = query(
  'listPrimeSettlementBatches',
  {
    module: 'prime',
    method: 'GET',
    route: '/prime/settlement/batches',
    select: selectResult<unknown>,
  },
  'preview',
);
