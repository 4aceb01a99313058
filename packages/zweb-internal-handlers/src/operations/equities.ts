import { operation, query } from '../operation';
import { selectResult } from '../selectors';

export interface EquityFee {
  /** "per_base" takes the rate per share; any other type takes it per unit of money. */
  fee_type: string;
  fee: string;
  min?: string;
  max?: string;
  asset: string;
  asset_class: string;
}

export interface Equity {
  symbol: string;
  name: string;
  short_name?: string;
  /** "stock" or "etf". */
  type?: string;
  price: number | string;
  change_pct: number | string;
  market_cap?: number | string;
  /** "sell_only" stops buying. */
  instrument_status?: string;
}

export interface EquityPage {
  data: Equity[];
  count: number;
  count_tradable: number;
}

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
    select: selectResult<EquityPage>,
  },
  'preview',
);

export interface EquityDetails extends Equity {
  /** "active", or "halted" while the exchange has stopped its trading. */
  status: string;
  subclass: string;
  /** Whether a part of a share can be traded. */
  fractionable: boolean;
}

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
  select: selectResult<Record<string, EquityDetails>>,
});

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
  select: selectResult<{ data: Record<string, unknown> }>,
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
  select: selectResult<{ token: string }>,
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
  select: selectResult<{ fees: Record<string, EquityFee> }>,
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
  select: selectResult<{ since_last_trading_day_rewards?: Record<string, unknown> }>,
});

export interface EquityAccount {
  alpaca_account_number?: string;
  pattern_day_trading?: {
    trades_left?: number;
    daytrade_count?: number;
    flagged?: boolean;
    protection_active?: boolean;
  };
}

export const {
  getEquityAccountInfo,
  getEquityAccountInfoCacheKeys,
  createGetEquityAccountInfoQueryOptions,
  useGetEquityAccountInfo,
} = query('getEquityAccountInfo', {
  module: 'equities',
  method: 'GET',
  route: '/equities/account',
  select: selectResult<EquityAccount>,
});

export interface EquityMarketWindow {
  /** "open" or "closed". */
  status: string;
  /** In seconds since the epoch. */
  from: number;
  to: number;
  'closure-details'?: { reason?: string };
}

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
  select: selectResult<{ 'market-windows': EquityMarketWindow[] }>,
});
