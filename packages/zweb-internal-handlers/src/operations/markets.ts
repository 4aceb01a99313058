/*
 * Declares the reads of market data (assets, pairs, rates, tickers, charts, searches) and the
 * reading and writing of price alerts. Reads that are the same for everyone carry `security:
 * false`; those about the customer, and all writes to alerts, leave it out. Most answers pass
 * through a shape that also gives the exported type, but a few are handed on as `unknown` for the
 * caller to check. Alerts are loaded page by page, and the writes return no content, so a change
 * shows only once the alerts are loaded again.
 */
import { isRecord } from '@frontend/guards';
import { operation, query } from '../operation';
import { payload } from '../row';
import { resultOf, selectResult, withoutContent } from '../selectors';
import type { TypeOf } from '../shape';
import * as shape from '../shape';

// All rows below "/markets" stay in this file, so that they load together. At a sign-out the app tells
// a customer's stored answers from the public ones by their rows.

const assetInfo = shape.record({
  asset: shape.text,
  /** Missing where the asset has none but its code. */
  name: shape.optional(shape.text, 'none'),
  name_full: shape.optional(shape.text),
  decimals: shape.optional(shape.places),
  display_decimals: shape.optional(shape.places),
  funding_decimals: shape.optional(shape.places),
  rate_decimals: shape.optional(shape.places),
  virtual: shape.optional(shape.boolean),
  /** Coins and money may do without; a share always has one. */
  asset_class: shape.optional(shape.text, 'none'),
  subclass: shape.optional(shape.text, 'none'),
  /** "enabled" while the asset is offered. */
  status: shape.optional(shape.text, 'none'),
  metadata: shape.optional(shape.record({ color_code: shape.optional(shape.text) })),
  /** The share of its worth that secures loans. */
  collateral_value: shape.optional(shape.number),
});
/**
 * Describes an asset for both `getAssetInfo` and `getAllAssets`. Only the code in `asset` is
 * certain to be there, so a label needs a fallback when `name` is missing.
 */
export type AssetInfo = TypeOf<typeof assetInfo>;

/**
 * What differs per customer, without names or decimals: join it by `asset` with an `AssetInfo` to
 * display it. `status` is mandatory here though optional there.
 */
const userAssetInfo = shape.record({
  asset: shape.text,
  status: shape.text,
  collateral_value: shape.optional(shape.number),
});

/**
 * `status` is plain text, so test for "online" and treat any other value as not trading, rather
 * than listing the values that stop it.
 */
const pair = shape.record({
  name: shape.text,
  /** "online" while the pair trades. */
  status: shape.text,
  base_asset: shape.text,
  quote_asset: shape.text,
  pair_decimals: shape.places,
});
export type Pair = TypeOf<typeof pair>;

/**
 * With a base of BTC, a quote of USD and a rate of 60000, 0.5 BTC is worth 30000 USD; going from
 * quote to base divides by the rate instead.
 */
const assetRate = shape.record({
  base: shape.text,
  quote: shape.text,
  /** Price of one unit of the base in the quote. */
  rate: shape.decimal,
  asset: shape.optional(shape.text),
});
export type AssetRate = TypeOf<typeof assetRate>;

/**
 * Only the time and closing price of each tick are typed, which is enough for a line but not for
 * candles.
 */
const tickHistory = shape.record({
  data: shape.optional(
    shape.series(shape.record({ time: shape.unixSeconds, close: shape.numeric })),
    'none',
    [],
  ),
});
export type TickHistory = TypeOf<typeof tickHistory>;

/**
 * Used for a single market and for each entry of the tickers table alike. Only `bid` and `last`
 * are certain; a missing high, low or volume isn't 0.
 */
const pairTicker = shape.record({
  bid: shape.numeric,
  last: shape.numeric,
  high: shape.optional(shape.numeric),
  low: shape.optional(shape.numeric),
  volume: shape.optional(shape.numeric),
  bid_volume: shape.optional(shape.numeric),
  volume_wap: shape.optional(shape.numeric),
  change_pct_24: shape.optional(shape.numeric),
  index: shape.optional(shape.numeric),
});
export type PairTicker = TypeOf<typeof pairTicker>;

/** The size of one crypto asset's market, in US dollars. */
const marketCap = shape.record({
  /** 1 for the largest; missing where a coin has none. */
  market_cap_rank: shape.optional(shape.number, 'none'),
  market_cap: shape.optional(shape.decimal),
  price: shape.optional(shape.decimal),
  volume_24h: shape.optional(shape.decimal),
  /** In per cent. */
  change_pct_24h: shape.optional(shape.decimal),
});
export type MarketCap = TypeOf<typeof marketCap>;

/**
 * The totals in `global` may be missing even when the table is there. Don't replace them with a
 * sum over `data`, which covers just the assets in the answer.
 */
const marketCaps = shape.record({
  /** By asset name. */
  data: shape.table(marketCap),
  /** Of all assets together. */
  global: shape.optional(
    shape.record({
      market_cap: shape.optional(shape.decimal),
      volume_24h: shape.optional(shape.decimal),
    }),
  ),
});
export type MarketCaps = TypeOf<typeof marketCaps>;

/**
 * A condition compares `left` with `right` by `predicate`. For a price alert, `left` names the
 * pair and `right` holds the price to compare with, so both `pair_name` and `value` need a check
 * before use, as other kinds may lack them.
 */
const marketAlertTrigger = shape.record({
  id: shape.text,
  condition: shape.record({
    type: shape.text,
    left: shape.record({
      type: shape.text,
      pair_name: shape.optional(shape.text, 'none'),
      is_futures: shape.optional(shape.boolean),
    }),
    right: shape.record({ type: shape.text, value: shape.optional(shape.numeric, 'none') }),
    predicate: shape.optional(shape.text, 'none'),
  }),
  handlers: shape.list(shape.record({ type: shape.text })),
});
export type MarketAlertTrigger = TypeOf<typeof marketAlertTrigger>;
/**
 * An alert has no id until the backend has stored it, so creating takes this type and updating the
 * full one.
 */
export type NewMarketAlertTrigger = Omit<MarketAlertTrigger, 'id'>;

/**
 * Takes `unknown` because it looks at data whose form isn't settled. The order of the checks
 * matters: `left` is read only from a condition that is a record, and `type` only from a `left`
 * that is one, so a malformed alert gives false instead of throwing.
 */
const isPriceAlert = (condition: unknown) =>
  isRecord(condition) && isRecord(condition.left) && condition.left.type === 'trading_pair_price';

/**
 * The filter can leave a page shorter than was asked for: of ten alerts with three of another
 * kind, seven remain. So take the next offset from `next_offset`, never from the number of items,
 * and don't read a short or empty page as the last.
 */
const marketAlertTriggerPage = shape.record({
  // The backend may watch other things for the customer than the price of a coin.
  items: shape.list(marketAlertTrigger, ({ condition }) => isPriceAlert(condition)),
  /** The last page has none, or one that is not above 0. */
  next_offset: shape.optional(shape.numeric),
});

/**
 * The stale time is 24 × 60 × 60 × 1000 milliseconds, one day. It is the only query here that sets
 * one, so a newly offered asset may take that long to appear in a client that holds the list.
 */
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
  // It is megabytes long, and seldom changes.
  staleTime: 86_400_000,
  select: resultOf(shape.list(assetInfo)),
});

/** Those of every class, tokenized stocks included. */
export const {
  getAllAssets,
  getAllAssetsCacheKeys,
  createGetAllAssetsQueryOptions,
  useGetAllAssets,
} = query('getAllAssets', {
  module: 'markets',
  method: 'GET',
  route: '/markets/assets/all',
  security: false,
  select: resultOf(shape.list(assetInfo)),
});

/**
 * Takes the same parameters as `getAssetInfo`; pass the same values to both, or the two lists may
 * not cover the same assets.
 */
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
  select: resultOf(shape.list(userAssetInfo)),
});

/**
 * Carries the class beside the code, so that a member of a category can be handled without looking
 * it up in the asset list.
 */
const categorisedAsset = shape.record({ asset: shape.text, asset_class: shape.text });

/** A theme among the coins. */
const assetCategory = shape.record({
  category: shape.text,
  assets: shape.optional(shape.list(categorisedAsset)),
  /** Over the last 24 hours, in the display asset. */
  top_gainers: shape.optional(shape.list(categorisedAsset)),
  /** What editors say of it. */
  cms_data: shape.optional(
    shape.record({
      consumer_name: shape.text,
      short_desc: shape.text,
      card_image: shape.record({ url: shape.text }),
      cover_image: shape.record({ url: shape.text }),
      gradient_type: shape.text,
    }),
  ),
});
/**
 * `cms_data` is all or nothing: it may be missing, but if present it needs both texts, both images
 * and the gradient. Without it, `category` is the only name left to show.
 */
export type AssetCategory = TypeOf<typeof assetCategory>;

/**
 * The gainers are measured in `display_asset`, so a change of display asset needs a new request,
 * not just a conversion of the old answer.
 */
export const {
  getAllAssetCategories,
  getAllAssetCategoriesCacheKeys,
  createGetAllAssetCategoriesQueryOptions,
  useGetAllAssetCategories,
} = query('getAllAssetCategories', {
  module: 'markets',
  method: 'GET',
  route: '/markets/assets/categories',
  query: ['display_asset'],
  security: false,
  select: resultOf(shape.list(assetCategory)),
});

/**
 * Each rate names its own `base` and `quote`; match on those rather than on the position in the
 * list.
 */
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
  select: resultOf(shape.list(assetRate)),
});

/**
 * Reads past rates for one base and quote. The answer has no shape, so its points must be checked
 * before they are drawn.
 */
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
    select: resultOf(shape.list(pair)),
  },
);

/** A market of another venue, on which a prop account trades. */
const externalPair = shape.record({
  name: shape.text,
  /** Volumes are multiples of it. */
  min_lot: shape.optional(shape.decimal, 'none'),
  max_leverage: shape.optional(shape.number),
});
/**
 * With a `min_lot` of 0.01, a volume of 0.05 fits and 0.015 doesn't. Where it is missing, there is
 * no step to round to.
 */
export type ExternalPair = TypeOf<typeof externalPair>;

const externalMarket = shape.record({
  symbol: shape.text,
  base: shape.optional(shape.text),
  base_name: shape.optional(shape.text),
  /** Of the last 24 hours, in per cent. */
  change_pct_24: shape.optional(shape.decimal),
  /** Of the last 24 hours, in US dollars. */
  volume_24: shape.optional(shape.decimal),
});
/**
 * A change of 2.5 means 2.5 percent, not 250. The field names end in `_24` here but in `_24h` in
 * `MarketCap`, so the two records can't stand in for each other.
 */
export type ExternalMarket = TypeOf<typeof externalMarket>;

/**
 * The list sits under `pairs`, while that of `getAllExternalMarkets` sits under `data`.
 */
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
  // Without a list, there are none; the same goes for the markets below.
  select: resultOf(shape.record({ pairs: shape.optional(shape.list(externalPair), 'none') })),
});

/**
 * Takes a `page_size` but no page or cursor, so it can ask for a longer list but not for the next
 * part of one.
 */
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
    select: resultOf(shape.record({ data: shape.optional(shape.list(externalMarket), 'none') })),
  },
  'preview',
);

/**
 * The answer is a table, not a list: look a market up by its key and expect no entry for one that
 * the backend left out.
 */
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
  select: resultOf(shape.record({ data: shape.table(pairTicker) })),
});

/**
 * `sort_by` and `sort_order` shape the request, yet the answer is a table by asset name. Take the
 * place of a coin from `market_cap_rank` instead of relying on the order of the keys.
 */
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
  select: resultOf(marketCaps),
});

/**
 * The pair is part of the path here, and the answer is one bare ticker without the `data` table
 * that `getPairTickers` wraps around several.
 */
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
  select: resultOf(pairTicker),
});

/**
 * Covers one pair, named in the path; `interval`, `count` and `since` decide which ticks come
 * back.
 */
export const {
  getPairTickHistory,
  getPairTickHistoryCacheKeys,
  createGetPairTickHistoryQueryOptions,
  useGetPairTickHistory,
} = query('getPairTickHistory', {
  module: 'markets',
  method: 'GET',
  route: '/markets/{pair}/ticker/history',
  query: [
    'asset_class',
    'interval',
    'count',
    'since',
    'include_range',
    'backfill_coingecko_data',
    'preferred_asset_name',
  ],
  security: false,
  select: resultOf(tickHistory),
});

/**
 * Charts for many markets in one request, as against one pair per request above. They aren't
 * decoded as a `TickHistory`, so don't pass them to code that expects one.
 */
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

/**
 * Only the symbol of each contract is typed; add a field to the shape before reading it.
 */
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
  select: resultOf(shape.list(shape.record({ symbol: shape.text }))),
});

/** Ten at a time: the customer's list is `usePriceAlertsInfiniteQuery`. */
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
  select: resultOf(marketAlertTriggerPage),
});

/**
 * Returns no content, so the new alert's id isn't known from the call. Load the alerts again
 * before updating or archiving it.
 */
export const { createMarketAlertTrigger, createMarketAlertTriggerCacheKeys } = operation(
  'createMarketAlertTrigger',
  {
    module: 'markets',
    method: 'POST',
    route: '/markets/alerts',
    body: payload<NewMarketAlertTrigger>(),
    select: withoutContent,
  },
);

/**
 * The route has no id, so the backend can tell the alert only by the `id` in the body. The type
 * demands the whole trigger: start from the loaded one and change it, rather than sending just the
 * changed part.
 */
export const { updateMarketAlertTrigger, updateMarketAlertTriggerCacheKeys } = operation(
  'updateMarketAlertTrigger',
  {
    module: 'markets',
    method: 'PUT',
    route: '/markets/alerts',
    body: payload<MarketAlertTrigger>(),
    select: withoutContent,
  },
);

/**
 * Takes several ids at once. The type allows `archived` and nothing else, so there is no way back
 * through this call.
 */
export const { setMarketAlertTriggerState, setMarketAlertTriggerStateCacheKeys } = operation(
  'setMarketAlertTriggerState',
  {
    module: 'markets',
    method: 'POST',
    route: '/markets/alerts/state',
    body: payload<{ ids: string[]; state: 'archived' }>(),
    select: withoutContent,
  },
);

/**
 * As `volume` is in each market's own quote asset, two records compare only if their quotes are
 * the same: a volume of 1000000 in JPY is far less than 1000000 in USD. Convert before sorting
 * across quotes.
 */
const marketRecord = shape.record({
  symbol: shape.text,
  /** "forex" for a pair of currencies or coins. */
  asset_class: shape.text,
  base_asset_name: shape.text,
  quote_asset_name: shape.text,
  display_decimals: shape.places,
  /** Of the last 24 hours, in the quote asset. */
  volume: shape.optional(shape.number),
});
export type MarketRecord = TypeOf<typeof marketRecord>;

/**
 * Each market is wrapped in a `document`. `found` counts beyond the page at hand: 45 found with a
 * limit of 20 makes three pages, the last with five hits.
 */
const marketSearchPage = shape.record({
  /** On all pages together. */
  found: shape.number,
  hits: shape.list(shape.record({ document: marketRecord })),
});

/**
 * Shared by the public search and the customer's, so that both accept the same parameters. `as
 * const` keeps the literal names in the type; without it they would widen to `string[]`.
 */
const MARKET_SEARCH_QUERY = [
  'search',
  'query_by',
  'filter_by',
  'sort_by',
  'limit',
  'page',
  'preferred_asset_name',
] as const;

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
    query: MARKET_SEARCH_QUERY,
    security: false,
    required: true,
    select: resultOf(marketSearchPage),
  },
  'preview',
);

/**
 * Offers neither filter, sorting nor page, and its answer is `unknown`, so it can't simply replace
 * `searchMarkets`.
 */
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

/**
 * Answers with the same page shape as `searchMarkets`, so one piece of code can read either. It
 * leaves out both `security: false` and `required`, which the public search sets.
 */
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
    query: MARKET_SEARCH_QUERY,
    select: resultOf(marketSearchPage),
  },
  'preview',
);

/**
 * Takes the parameters of `searchMarketsV2`, but as a request about the customer, without
 * `security: false`.
 */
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

/**
 * Belongs to the module `news` and lies outside "/markets", so the rule at the top about rows kept
 * together doesn't bind it.
 */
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
