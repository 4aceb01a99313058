import { operation, query } from '../operation';
import { payload } from '../row';
import { resultOf, selectResult } from '../selectors';
import type { TypeOf } from '../shape';
import * as shape from '../shape';

const equityFee = shape.record({
  /** "per_base" takes the rate per share; any other type takes it per unit of money. */
  fee_type: shape.text,
  fee: shape.amount,
  min: shape.optional(shape.decimal, 'free'),
  max: shape.optional(shape.decimal, 'free'),
  asset: shape.text,
  asset_class: shape.text,
});
export type EquityFee = TypeOf<typeof equityFee>;

const equityFields = {
  symbol: shape.text,
  name: shape.optional(shape.text),
  short_name: shape.optional(shape.text),
  /** "stock" or "etf". */
  type: shape.optional(shape.text),
  price: shape.optional(shape.numeric),
  change_pct: shape.optional(shape.numeric),
  market_cap: shape.optional(shape.numeric),
  /** Shares traded in the last 24 hours. */
  volume: shape.optional(shape.numeric),
  /** "sell_only" stops buying. */
  instrument_status: shape.optional(shape.text),
};
const equity = shape.record(equityFields);
export type Equity = TypeOf<typeof equity>;

const equityPage = shape.record({
  data: shape.list(equity),
  /** On all pages together. */
  count: shape.optional(shape.number),
  count_tradable: shape.optional(shape.number),
});

export const {
  getAllEquities,
  getAllEquitiesCacheKeys,
  createGetAllEquitiesQueryOptions,
  useGetAllEquities,
} = query(
  'getAllEquities',
  {
    module: 'markets',
    method: 'GET',
    route: '/markets/all/equities',
    query: [
      'symbols',
      'search',
      'subclass',
      'tradable',
      'dividend',
      'categories',
      'industries',
      'delayed',
      'sort_by',
      'sort_order',
      'page',
      'page_size',
      'preferred_asset_name',
    ],
    security: false,
    select: resultOf(equityPage),
  },
  'preview',
);

const equityDetails = shape.record({
  ...equityFields,
  /** "active", or "halted" while the exchange has stopped its trading. */
  status: shape.text,
  /** "etf" for a fund. */
  subclass: shape.optional(shape.text, 'none'),
  /** False where only whole shares can be traded. */
  fractionable: shape.optional(shape.boolean, 'none'),
});
export type EquityDetails = TypeOf<typeof equityDetails>;

/** By symbol; unknown symbols are left out. */
export const {
  getEquityDetails,
  getEquityDetailsCacheKeys,
  createGetEquityDetailsQueryOptions,
  useGetEquityDetails,
} = query('getEquityDetails', {
  module: 'markets',
  method: 'GET',
  route: '/markets/equities/details',
  query: ['symbols', 'type', 'delayed', 'preferred_asset_name'],
  security: false,
  required: true,
  select: resultOf(shape.table(equityDetails)),
});

/** In dollars; yields and ratios of cost are fractions. A stock and a fund each lack some. */
const fundamentals = shape.record({
  market_cap: shape.optional(shape.decimal),
  /** In shares a day. */
  average_volume: shape.optional(shape.decimal),
  dividend_yield: shape.optional(shape.decimal),
  earnings_per_share: shape.optional(shape.decimal),
  pe_ratio: shape.optional(shape.decimal),
  expense_ratio: shape.optional(shape.decimal),
  prospectus_url: shape.optional(shape.text),
  /** What the company does, or what the fund holds. */
  description: shape.optional(shape.text),
});
export type Fundamentals = TypeOf<typeof fundamentals>;

export const {
  getFundamentals,
  getFundamentalsCacheKeys,
  createGetFundamentalsQueryOptions,
  useGetFundamentals,
} = query('getFundamentals', {
  module: 'markets',
  method: 'GET',
  route: '/markets/equities/fundamentals',
  query: ['symbol', 'preferred_asset_name'],
  security: false,
  required: true,
  select: resultOf(shape.record({ data: shape.table(fundamentals) })),
});

const corporateActionEvent = shape.record({
  id: shape.text,
  /** "dividend", "stock-split", "calendar", "reference-change", "merger-acquisition" or "spinoff". */
  type: shape.text,
  subtype: shape.optional(shape.text),
  announceType: shape.optional(shape.text),
  date: shape.unixSeconds,
  /** Of a split: how many shares one becomes. */
  adjustmentValue: shape.optional(shape.text),
  /** What one share gets, from a dividend or a merger. */
  cash: shape.optional(shape.decimal),
  currencyCode: shape.optional(shape.text),
  shares: shape.optional(shape.decimal),
  newSymbol: shape.optional(shape.text),
});
export type CorporateActionEvent = TypeOf<typeof corporateActionEvent>;

/** Those that are still to come. */
export const {
  getCorporateActions,
  getCorporateActionsCacheKeys,
  createGetCorporateActionsQueryOptions,
  useGetCorporateActions,
} = query('getCorporateActions', {
  module: 'markets',
  method: 'GET',
  route: '/markets/equities/corporate-actions',
  query: ['symbol', 'preferred_asset_name'],
  security: false,
  required: true,
  select: resultOf(shape.record({ events: shape.list(corporateActionEvent) })),
});

export const {
  getNationalBestBidOffer,
  getNationalBestBidOfferCacheKeys,
  createGetNationalBestBidOfferQueryOptions,
  useGetNationalBestBidOffer,
} = query('getNationalBestBidOffer', {
  module: 'markets',
  method: 'GET',
  route: '/markets/equities/best-bid-offer',
  query: ['symbol', 'preferred_asset_name'],
  required: true,
  select: selectResult<unknown>,
});

export const { getMarketDataToken, getMarketDataTokenCacheKeys } = operation('getMarketDataToken', {
  module: 'markets',
  method: 'GET',
  route: '/markets/equities/token',
  select: resultOf(shape.record({ token: shape.text })),
});

export const {
  getEquityFees,
  getEquityFeesCacheKeys,
  createGetEquityFeesQueryOptions,
  useGetEquityFees,
} = query('getEquityFees', {
  module: 'equities',
  method: 'GET',
  route: '/equities/fees',
  security: false,
  // A sale is charged all of them.
  select: resultOf(shape.record({ fees: shape.completeTable(equityFee) })),
});

export const {
  getEquityRewards,
  getEquityRewardsCacheKeys,
  createGetEquityRewardsQueryOptions,
  useGetEquityRewards,
} = query('getEquityRewards', {
  module: 'equities',
  method: 'GET',
  route: '/equities/rewards',
  query: ['assets', 'preferred_asset_name'],
  select: resultOf(
    shape.record({
      /** What each lent share has earned, in dollars. They are also added up. */
      since_last_trading_day_rewards: shape.optional(shape.completeTable(shape.decimal), 'none'),
      /** Of all payouts so far, in dollars. */
      total_paid: shape.optional(shape.decimal),
      /** ISO 8601; missing while nothing has been earned. */
      next_payout_date: shape.optional(shape.text, 'none'),
    }),
  ),
});

const equityAccount = shape.record({
  /** Missing for whoever has no stock account. */
  alpaca_account_number: shape.optional(shape.text, 'none'),
  /**
   * "enabled" while the customer's shares may be lent out, and "paused" once they no longer may;
   * "disabled", or missing, for whoever has never lent any.
   */
  stock_lending_status: shape.optional(shape.text, 'none'),
  pattern_day_trading: shape.optional(
    shape.record({
      trades_left: shape.optional(shape.number),
      daytrade_count: shape.optional(shape.number),
      flagged: shape.optional(shape.boolean),
      protection_active: shape.optional(shape.boolean),
    }),
  ),
});
export type EquityAccount = TypeOf<typeof equityAccount>;

export const {
  getEquityAccountInfo,
  getEquityAccountInfoCacheKeys,
  createGetEquityAccountInfoQueryOptions,
  useGetEquityAccountInfo,
} = query('getEquityAccountInfo', {
  module: 'equities',
  method: 'GET',
  route: '/equities/account',
  select: resultOf(shape.optional(equityAccount, 'none', {})),
});

const equityMarketWindow = shape.record({
  /** "open" or "closed". */
  status: shape.text,
  from: shape.unixSeconds,
  to: shape.unixSeconds,
  'closure-details': shape.optional(shape.record({ reason: shape.optional(shape.text) })),
});
export type EquityMarketWindow = TypeOf<typeof equityMarketWindow>;

export const {
  getEquityMarketHours,
  getEquityMarketHoursCacheKeys,
  createGetEquityMarketHoursQueryOptions,
  useGetEquityMarketHours,
} = query('getEquityMarketHours', {
  module: 'equities',
  method: 'GET',
  route: '/markets/equities/hours',
  query: ['days', 'from', 'mode', 'detailed', 'preferred_asset_name'],
  security: false,
  select: resultOf(
    shape.record({ 'market-windows': shape.ordered(shape.list(equityMarketWindow)) }),
  ),
});

/** From another broker, which hands the shares over within some days. */
export interface StockTransferRequest {
  /** The app's own name for it: a second request of that name asks for nothing more. */
  request_id: string;
  broker_name: string;
  broker_number: string;
  account_number: string;
  /** As the other broker has it, in ASCII. */
  customer_full_name: string;
  /** Without them, the whole account is moved. */
  assets?: { symbol: string; shares: string }[];
}

const stockTransfer = shape.record({
  request_id: shape.text,
  status: shape.oneOf<'in_progress' | 'settled' | 'rejected'>(),
});
export type StockTransfer = TypeOf<typeof stockTransfer>;

export const { requestStockTransfer } = operation('requestStockTransfer', {
  module: 'equities',
  method: 'POST',
  route: '/equities/acats',
  body: payload<StockTransferRequest>(),
  select: resultOf(stockTransfer),
});

export const { getStockTransfer } = operation('getStockTransfer', {
  module: 'equities',
  method: 'GET',
  route: '/equities/acats/{requestId}',
  select: resultOf(stockTransfer),
});

export const { setStockLending } = operation('setStockLending', {
  module: 'equities',
  method: 'PUT',
  route: '/equities/account/lending',
  body: payload<{ enabled: boolean }>(),
  select: resultOf(equityAccount),
});
