import { query } from '../operation';
import { selectResult } from '../selectors';

export interface AssetInfo {
  asset: string;
  name?: string;
  decimals: number;
  display_decimals: number;
  funding_decimals?: number;
  rate_decimals?: number;
  virtual?: boolean;
  asset_class?: string;
  subclass?: string;
  /** "enabled" while the asset is offered. */
  status?: string;
  metadata?: { color_code?: string };
}

export interface UserAssetInfo {
  asset: string;
  status: string;
}

export interface Pair {
  name: string;
  /** "online" while the pair trades. */
  status: string;
  base_asset: string;
  quote_asset: string;
  pair_decimals: number;
}

export interface AssetRate {
  base: string;
  quote: string;
  /** Price of one unit of the base in the quote. */
  rate: string;
  asset?: string;
}

export interface TickHistory {
  data: { time: number | string; close: number | string }[];
}

type Numeric = number | string;

export interface PairTicker {
  bid: Numeric;
  last: Numeric;
  high: Numeric;
  low: Numeric;
  volume: Numeric;
  bid_volume?: Numeric;
  volume_wap?: Numeric;
  change_pct_24?: Numeric;
  index?: Numeric;
}

/** The size of one crypto asset's market, in US dollars. */
export interface MarketCap {
  /** 1 for the largest. */
  market_cap_rank: number;
  market_cap: string;
  price: string;
  volume_24h: string;
  /** In per cent. */
  change_pct_24h: string;
}

export interface MarketCaps {
  /** By asset name. */
  data: Record<string, MarketCap>;
  /** Of all assets together. */
  global?: Pick<MarketCap, 'market_cap' | 'volume_24h'>;
}

export interface MarketAlertTrigger {
  id: string;
  condition: {
    type: string;
    left: { type: string; pair_name?: string; is_futures?: boolean };
    right: { type: string; value?: Numeric };
    predicate?: string;
  };
  handlers: { type: string }[];
}

export interface MarketAlertTriggerPage {
  items: MarketAlertTrigger[];
  /** The last page has none, or one that is not above 0. */
  next_offset?: Numeric;
}

export const {
  getAssetInfo,
  getAssetInfoCacheKeys,
  createGetAssetInfoQueryOptions,
  useGetAssetInfo,
} = query('getAssetInfo', {
  module: 'markets',
  method: 'GET',
  route: '/markets/assets',
  query: ['preferred_asset_name', 'include_tokenized_assets'],
  security: false,
  select: selectResult<AssetInfo[]>,
});

export const {
  getUserAssetInfo,
  getUserAssetInfoCacheKeys,
  createGetUserAssetInfoQueryOptions,
  useGetUserAssetInfo,
} = query('getUserAssetInfo', {
  module: 'markets',
  method: 'GET',
  route: '/markets/assets/user',
  query: ['preferred_asset_name', 'include_tokenized_assets'],
  select: selectResult<UserAssetInfo[]>,
});

export const {
  getAllAssetCategories,
  getAllAssetCategoriesCacheKeys,
  createGetAllAssetCategoriesQueryOptions,
  useGetAllAssetCategories,
} = query('getAllAssetCategories', {
  module: 'markets',
  method: 'GET',
  route: '/markets/assets/categories',
  security: false,
  select: selectResult<unknown>,
});

export const {
  getAssetsRates,
  getAssetsRatesCacheKeys,
  createGetAssetsRatesQueryOptions,
  useGetAssetsRates,
} = query('getAssetsRates', {
  module: 'markets',
  method: 'GET',
  route: '/markets/assets/rates',
  query: ['base', 'quote', 'pairs', 'preferred_asset_name'],
  security: false,
  select: selectResult<AssetRate[]>,
});

export const {
  getAssetsRatesHistory,
  getAssetsRatesHistoryCacheKeys,
  createGetAssetsRatesHistoryQueryOptions,
  useGetAssetsRatesHistory,
} = query('getAssetsRatesHistory', {
  module: 'markets',
  method: 'GET',
  route: '/markets/assets/rates/history',
  query: ['base', 'quote', 'interval', 'preferred_asset_name'],
  security: false,
  required: true,
  select: selectResult<unknown>,
});

/** Its key without a query begins the key of every other markets operation: never invalidate by it. */
export const { getPairs, getPairsCacheKeys, createGetPairsQueryOptions, useGetPairs } = query(
  'getPairs',
  {
    module: 'markets',
    method: 'GET',
    route: '/markets',
    query: [
      'geo_restrict',
      'preferred_asset_name',
      'source',
      'include_tokenized_assets',
      'include_fees',
    ],
    security: false,
    select: selectResult<Pair[]>,
  },
);

export const {
  getExternalPairs,
  getExternalPairsCacheKeys,
  createGetExternalPairsQueryOptions,
  useGetExternalPairs,
} = query('getExternalPairs', {
  module: 'markets',
  method: 'GET',
  route: '/markets/external',
  security: false,
  select: selectResult<{ pairs: { name: string }[] }>,
});

export const {
  getAllExternalMarkets,
  getAllExternalMarketsCacheKeys,
  createGetAllExternalMarketsQueryOptions,
  useGetAllExternalMarkets,
} = query(
  'getAllExternalMarkets',
  {
    module: 'markets',
    method: 'GET',
    route: '/markets/all/external',
    query: ['tradable', 'page_size', 'preferred_asset_name'],
    security: false,
    select: selectResult<{ data: { symbol: string; base?: string; base_name?: string }[] }>,
  },
  'preview',
);

export const {
  getPairTickers,
  getPairTickersCacheKeys,
  createGetPairTickersQueryOptions,
  useGetPairTickers,
} = query('getPairTickers', {
  module: 'markets',
  method: 'GET',
  route: '/markets/tickers',
  query: ['pairs', 'asset_class', 'quote_filter', 'preferred_asset_name'],
  security: false,
  select: selectResult<{ data: Record<string, PairTicker> }>,
});

export const {
  getMarketCap,
  getMarketCapCacheKeys,
  createGetMarketCapQueryOptions,
  useGetMarketCap,
} = query('getMarketCap', {
  module: 'markets',
  method: 'GET',
  route: '/markets/market-cap',
  query: ['sort_by', 'sort_order', 'tradable', 'preferred_asset_name'],
  security: false,
  select: selectResult<MarketCaps>,
});

export const {
  getMarketTicker,
  getMarketTickerCacheKeys,
  createGetMarketTickerQueryOptions,
  useGetMarketTicker,
} = query('getMarketTicker', {
  module: 'markets',
  method: 'GET',
  route: '/markets/{pair}/ticker',
  query: ['asset_class', 'preferred_asset_name'],
  security: false,
  select: selectResult<unknown>,
});

export const {
  getPairTickHistory,
  getPairTickHistoryCacheKeys,
  createGetPairTickHistoryQueryOptions,
  useGetPairTickHistory,
} = query('getPairTickHistory', {
  module: 'markets',
  method: 'GET',
  route: '/markets/{pair}/ticker/history',
  query: ['asset_class', 'interval', 'count', 'since', 'include_range', 'preferred_asset_name'],
  security: false,
  select: selectResult<TickHistory>,
});

export const {
  getAllMarketCharts,
  getAllMarketChartsCacheKeys,
  createGetAllMarketChartsQueryOptions,
  useGetAllMarketCharts,
} = query('getAllMarketCharts', {
  module: 'markets',
  method: 'GET',
  route: '/markets/all/charts',
  query: ['asset_class', 'interval', 'preferred_asset_name'],
  security: false,
  required: true,
  select: selectResult<unknown>,
});

export const {
  getAllFuturesContracts,
  getAllFuturesContractsCacheKeys,
  createGetAllFuturesContractsQueryOptions,
  useGetAllFuturesContracts,
} = query('getAllFuturesContracts', {
  module: 'markets',
  method: 'GET',
  route: '/markets/all/futures',
  security: false,
  select: selectResult<{ symbol: string }[]>,
});

export const {
  getMarketAlertTriggers,
  getMarketAlertTriggersCacheKeys,
  createGetMarketAlertTriggersQueryOptions,
  useGetMarketAlertTriggers,
} = query('getMarketAlertTriggers', {
  module: 'markets',
  method: 'GET',
  route: '/markets/alerts',
  query: ['alert_type', 'market_pair_name', 'limit', 'offset', 'preferred_asset_name'],
  select: selectResult<MarketAlertTriggerPage>,
});

export const {
  searchMarkets,
  searchMarketsCacheKeys,
  createSearchMarketsQueryOptions,
  useSearchMarkets,
} = query(
  'searchMarkets',
  {
    module: 'markets',
    method: 'GET',
    route: '/markets/search',
    query: ['search', 'limit', 'preferred_asset_name'],
    security: false,
    required: true,
    select: selectResult<unknown>,
  },
  'preview',
);

export const {
  searchMarketsV2,
  searchMarketsV2CacheKeys,
  createSearchMarketsV2QueryOptions,
  useSearchMarketsV2,
} = query(
  'searchMarketsV2',
  {
    module: 'markets',
    method: 'GET',
    route: '/markets/search/v2',
    query: ['search', 'limit', 'preferred_asset_name'],
    security: false,
    required: true,
    select: selectResult<unknown>,
  },
  'preview',
);

export const {
  searchUserMarkets,
  searchUserMarketsCacheKeys,
  createSearchUserMarketsQueryOptions,
  useSearchUserMarkets,
} = query(
  'searchUserMarkets',
  {
    module: 'markets',
    method: 'GET',
    route: '/markets/user/search',
    query: ['search', 'limit', 'preferred_asset_name'],
    select: selectResult<unknown>,
  },
  'preview',
);

export const {
  searchUserMarketsV2,
  searchUserMarketsV2CacheKeys,
  createSearchUserMarketsV2QueryOptions,
  useSearchUserMarketsV2,
} = query(
  'searchUserMarketsV2',
  {
    module: 'markets',
    method: 'GET',
    route: '/markets/user/search/v2',
    query: ['search', 'limit', 'preferred_asset_name'],
    required: true,
    select: selectResult<unknown>,
  },
  'preview',
);

export const { searchNews, searchNewsCacheKeys, createSearchNewsQueryOptions, useSearchNews } =
  query(
    'searchNews',
    {
      module: 'news',
      method: 'GET',
      route: '/news/search',
      query: ['search', 'limit', 'preferred_asset_name'],
      security: false,
      select: selectResult<unknown>,
    },
    'preview',
  );
