import { query } from '../operation';
import { dataOf, selectData } from '../selectors';
import type { TypeOf } from '../shape';
import * as shape from '../shape';

const money = shape.record({ value: shape.number });

const onChainSummary = shape.record({ total: money, costBasis: money, unrealizedPnl: money });
export type OnChainSummary = TypeOf<typeof onChainSummary>;

const tokenSummary = shape.record({
  tokenId: shape.text,
  symbol: shape.text,
  name: shape.text,
  /** Of the price. */
  currency: shape.text,
  currentPrice: shape.optional(shape.number),
  change24hPct: shape.optional(shape.number),
});
export type DexTokenSummary = TypeOf<typeof tokenSummary>;

const tokenPriceHistory = shape.record({
  points: shape.list(shape.record({ time: shape.number, value: shape.number })),
});
export type TokenPriceHistory = TypeOf<typeof tokenPriceHistory>;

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
    select: selectData<unknown>,
  },
  'preview',
);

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
    select: selectData<unknown>,
  },
  'preview',
);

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
    select: dataOf(shape.record({ points: shape.list(shape.unchecked()) })),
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
    select: dataOf(onChainSummary),
  },
  'preview',
);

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
    select: dataOf(shape.record({ tokens: shape.list(tokenSummary) })),
  },
  'preview',
);
