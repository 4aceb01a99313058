/*
 * Declares GET queries for on-chain market data and on-chain quotes, each made by the same `query`
 * call with "preview" as its last argument. A call yields four exports named after the operation:
 * the request itself, its cache keys, its query options and its hook. None of them describes its
 * result: `selectResult<unknown>` leaves the type open, so a reader has to narrow the value before
 * using a field. No declaration relies on another, so their order doesn't matter.
 */
import { query } from '../operation';
import { selectResult } from '../selectors';

/**
 * The text given as first argument returns in all four names, with a capital after `createG` and
 * `useG` only where the prefix meets it. A rename has to change the argument and the names
 * together.
 */
export const {
  getV1TessivanMarketBlockedTokenizedStockAddresses,
  getV1TessivanMarketBlockedTokenizedStockAddressesCacheKeys,
  createGetV1TessivanMarketBlockedTokenizedStockAddressesQueryOptions,
  useGetV1TessivanMarketBlockedTokenizedStockAddresses,
} = query(
  'getV1TessivanMarketBlockedTokenizedStockAddresses',
  {
    module: 'market',
    method: 'GET',
    route: '/v1/tessivan/market/blocked-tokenized-stock-addresses',
    select: selectResult<unknown>,
  },
  'preview',
);

/**
 * The route is the operation's name in lower case with hyphens, after the version and the module.
 * Keeping to that makes a wrong pairing visible, which the types can't do while the result is
 * unknown.
 */
export const {
  getV1TessivanMarketMissedMarketDataUpdates,
  getV1TessivanMarketMissedMarketDataUpdatesCacheKeys,
  createGetV1TessivanMarketMissedMarketDataUpdatesQueryOptions,
  useGetV1TessivanMarketMissedMarketDataUpdates,
} = query(
  'getV1TessivanMarketMissedMarketDataUpdates',
  {
    module: 'market',
    method: 'GET',
    route: '/v1/tessivan/market/missed-market-data-updates',
    select: selectResult<unknown>,
  },
  'preview',
);

/**
 * One of three OHLCV queries, that is open, high, low, close and volume. The other two name a pool
 * or a token in their route; this one names a timeframe.
 */
export const {
  getV1TessivanMarketOhlcvForTimeframe,
  getV1TessivanMarketOhlcvForTimeframeCacheKeys,
  createGetV1TessivanMarketOhlcvForTimeframeQueryOptions,
  useGetV1TessivanMarketOhlcvForTimeframe,
} = query(
  'getV1TessivanMarketOhlcvForTimeframe',
  {
    module: 'market',
    method: 'GET',
    route: '/v1/tessivan/market/ohlcv-for-timeframe',
    select: selectResult<unknown>,
  },
  'preview',
);

/**
 * Pool data without candles; those have a query of their own, with separate cache keys.
 */
export const {
  getV1TessivanMarketPoolData,
  getV1TessivanMarketPoolDataCacheKeys,
  createGetV1TessivanMarketPoolDataQueryOptions,
  useGetV1TessivanMarketPoolData,
} = query(
  'getV1TessivanMarketPoolData',
  {
    module: 'market',
    method: 'GET',
    route: '/v1/tessivan/market/pool-data',
    select: selectResult<unknown>,
  },
  'preview',
);

/**
 * The pool's counterpart of `getV1TessivanMarketTokenOhlcv`. Both give unknown, so swapping them
 * still compiles.
 */
export const {
  getV1TessivanMarketPoolOhlcv,
  getV1TessivanMarketPoolOhlcvCacheKeys,
  createGetV1TessivanMarketPoolOhlcvQueryOptions,
  useGetV1TessivanMarketPoolOhlcv,
} = query(
  'getV1TessivanMarketPoolOhlcv',
  {
    module: 'market',
    method: 'GET',
    route: '/v1/tessivan/market/pool-ohlcv',
    select: selectResult<unknown>,
  },
  'preview',
);

/**
 * The route is a fixed text: chain and address belong to its name and aren't placeholders to be
 * filled in.
 */
export const {
  getV1TessivanMarketTokenByChainAddress,
  getV1TessivanMarketTokenByChainAddressCacheKeys,
  createGetV1TessivanMarketTokenByChainAddressQueryOptions,
  useGetV1TessivanMarketTokenByChainAddress,
} = query(
  'getV1TessivanMarketTokenByChainAddress',
  {
    module: 'market',
    method: 'GET',
    route: '/v1/tessivan/market/token-by-chain-address',
    select: selectResult<unknown>,
  },
  'preview',
);

/**
 * Concerns the categories themselves; the tokens within one are the matter of
 * `getV1TessivanMarketTokensByCategory`.
 */
export const {
  getV1TessivanMarketTokenCategories,
  getV1TessivanMarketTokenCategoriesCacheKeys,
  createGetV1TessivanMarketTokenCategoriesQueryOptions,
  useGetV1TessivanMarketTokenCategories,
} = query(
  'getV1TessivanMarketTokenCategories',
  {
    module: 'market',
    method: 'GET',
    route: '/v1/tessivan/market/token-categories',
    select: selectResult<unknown>,
  },
  'preview',
);

/**
 * One letter away from `getV1TessivanMarketTokensInfo`, in the name as in the route. Since both
 * results are unknown, the compiler doesn't notice if one is used for the other.
 */
export const {
  getV1TessivanMarketTokenInfo,
  getV1TessivanMarketTokenInfoCacheKeys,
  createGetV1TessivanMarketTokenInfoQueryOptions,
  useGetV1TessivanMarketTokenInfo,
} = query(
  'getV1TessivanMarketTokenInfo',
  {
    module: 'market',
    method: 'GET',
    route: '/v1/tessivan/market/token-info',
    select: selectResult<unknown>,
  },
  'preview',
);

/**
 * Has its own route and cache keys beside token info, so refreshing one under its keys doesn't
 * address the other.
 */
export const {
  getV1TessivanMarketTokenMarketData,
  getV1TessivanMarketTokenMarketDataCacheKeys,
  createGetV1TessivanMarketTokenMarketDataQueryOptions,
  useGetV1TessivanMarketTokenMarketData,
} = query(
  'getV1TessivanMarketTokenMarketData',
  {
    module: 'market',
    method: 'GET',
    route: '/v1/tessivan/market/token-market-data',
    select: selectResult<unknown>,
  },
  'preview',
);

/**
 * Nothing here fixes whether a candle is a list or a record, so a chart must check the form before
 * it picks out the open or the close.
 */
export const {
  getV1TessivanMarketTokenOhlcv,
  getV1TessivanMarketTokenOhlcvCacheKeys,
  createGetV1TessivanMarketTokenOhlcvQueryOptions,
  useGetV1TessivanMarketTokenOhlcv,
} = query(
  'getV1TessivanMarketTokenOhlcv',
  {
    module: 'market',
    method: 'GET',
    route: '/v1/tessivan/market/token-ohlcv',
    select: selectResult<unknown>,
  },
  'preview',
);

/**
 * The shortest token route, and the beginning of several others such as `token-info`. Matching
 * routes by prefix would confuse them.
 */
export const {
  getV1TessivanMarketToken,
  getV1TessivanMarketTokenCacheKeys,
  createGetV1TessivanMarketTokenQueryOptions,
  useGetV1TessivanMarketToken,
} = query(
  'getV1TessivanMarketToken',
  {
    module: 'market',
    method: 'GET',
    route: '/v1/tessivan/market/token',
    select: selectResult<unknown>,
  },
  'preview',
);

/**
 * "Tokens" is plural here and "category" singular, the reverse of
 * `getV1TessivanMarketTokenCategories`.
 */
export const {
  getV1TessivanMarketTokensByCategory,
  getV1TessivanMarketTokensByCategoryCacheKeys,
  createGetV1TessivanMarketTokensByCategoryQueryOptions,
  useGetV1TessivanMarketTokensByCategory,
} = query(
  'getV1TessivanMarketTokensByCategory',
  {
    module: 'market',
    method: 'GET',
    route: '/v1/tessivan/market/tokens-by-category',
    select: selectResult<unknown>,
  },
  'preview',
);

/**
 * The plural partner of `getV1TessivanMarketTokenInfo`. Whether the tokens come as a list or keyed
 * by something isn't settled by the type.
 */
export const {
  getV1TessivanMarketTokensInfo,
  getV1TessivanMarketTokensInfoCacheKeys,
  createGetV1TessivanMarketTokensInfoQueryOptions,
  useGetV1TessivanMarketTokensInfo,
} = query(
  'getV1TessivanMarketTokensInfo',
  {
    module: 'market',
    method: 'GET',
    route: '/v1/tessivan/market/tokens-info',
    select: selectResult<unknown>,
  },
  'preview',
);

/**
 * Differs from `getV1TessivanMarketToken` by the final "s" alone, in all four exports too.
 */
export const {
  getV1TessivanMarketTokens,
  getV1TessivanMarketTokensCacheKeys,
  createGetV1TessivanMarketTokensQueryOptions,
  useGetV1TessivanMarketTokens,
} = query(
  'getV1TessivanMarketTokens',
  {
    module: 'market',
    method: 'GET',
    route: '/v1/tessivan/market/tokens',
    select: selectResult<unknown>,
  },
  'preview',
);

/**
 * Searching is a route of its own and not a filter on `getV1TessivanMarketTokens`, so the two have
 * separate cache keys.
 */
export const {
  getV1TessivanMarketTokensSearch,
  getV1TessivanMarketTokensSearchCacheKeys,
  createGetV1TessivanMarketTokensSearchQueryOptions,
  useGetV1TessivanMarketTokensSearch,
} = query(
  'getV1TessivanMarketTokensSearch',
  {
    module: 'market',
    method: 'GET',
    route: '/v1/tessivan/market/tokens-search',
    select: selectResult<unknown>,
  },
  'preview',
);

/**
 * From here on the module is "quote" and the route changes with it. Moving a query between the
 * groups means changing both.
 */
export const {
  getV1TessivanQuoteOnchainQuote,
  getV1TessivanQuoteOnchainQuoteCacheKeys,
  createGetV1TessivanQuoteOnchainQuoteQueryOptions,
  useGetV1TessivanQuoteOnchainQuote,
} = query(
  'getV1TessivanQuoteOnchainQuote',
  {
    module: 'quote',
    method: 'GET',
    route: '/v1/tessivan/quote/onchain-quote',
    select: selectResult<unknown>,
  },
  'preview',
);

/**
 * Filed under "quote" although it concerns a transaction; the history of transactions uses the
 * module "transaction".
 */
export const {
  getV1TessivanQuoteOnchainTransactionStatus,
  getV1TessivanQuoteOnchainTransactionStatusCacheKeys,
  createGetV1TessivanQuoteOnchainTransactionStatusQueryOptions,
  useGetV1TessivanQuoteOnchainTransactionStatus,
} = query(
  'getV1TessivanQuoteOnchainTransactionStatus',
  {
    module: 'quote',
    method: 'GET',
    route: '/v1/tessivan/quote/onchain-transaction-status',
    select: selectResult<unknown>,
  },
  'preview',
);

/**
 * The name limits it to EVM hashes. The result is unknown, so even a resolved hash has to be
 * checked to be text before it is used as one.
 */
export const {
  getV1TessivanQuoteResolveOnchainEvmTransactionHash,
  getV1TessivanQuoteResolveOnchainEvmTransactionHashCacheKeys,
  createGetV1TessivanQuoteResolveOnchainEvmTransactionHashQueryOptions,
  useGetV1TessivanQuoteResolveOnchainEvmTransactionHash,
} = query(
  'getV1TessivanQuoteResolveOnchainEvmTransactionHash',
  {
    module: 'quote',
    method: 'GET',
    route: '/v1/tessivan/quote/resolve-onchain-evm-transaction-hash',
    select: selectResult<unknown>,
  },
  'preview',
);
