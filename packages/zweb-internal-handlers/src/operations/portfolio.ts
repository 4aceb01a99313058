import { query } from '../operation';
import { selectData, selectResult } from '../selectors';
import type { ConsolidatedTransaction } from './consolidatedTransaction';

export type * from './consolidatedTransaction';

export interface PortfolioSummary {
  portfolio_value?: string;
  bundles?: { id: string; total_value?: string }[];
  /** `margin_level` is a percentage. */
  margin_summary?: { discounted_equity?: string; available_margin?: string; margin_level?: string };
  /** Can be negative; its size is the borrowed amount. */
  borvik_loan_balance?: string;
}

/** Balances in units of the asset, values in the detail's currency. */
export interface PortfolioDetailAsset {
  asset: string;
  /** One asset can stand under two classes. */
  class?: string;
  cash_balance: string;
  cash_value: string;
  avail_trade?: string;
  avail_trade_value?: string;
  earn_flex_value?: string;
  earn_locked_value?: string;
  margin_summary?: { collateral_value?: string };
  parachain_value?: string;
  staked_held_bonding_value?: string;
  staked_held_unbonding_value?: string;
  bundles?: { id: string; balance: string }[];
  /** What one unit cost on average; missing where nothing was bought, as for cash. */
  avg_entry_price?: string;
}

export interface PortfolioDetail {
  currency: string;
  /** Can hold the pseudo-asset "FEE". */
  assets?: PortfolioDetailAsset[];
}

export interface PortfolioTransactionsV2Page {
  transactions: ConsolidatedTransaction[];
  next_cursor?: string | null;
}

export interface AssetReference {
  asset: string;
  class: string;
}

/** Each series has one value per date; null where the account had none yet. */
export interface HistoricalBalances {
  /** In seconds since the epoch. */
  dates: number[];
  categories: Record<string, (string | null)[]>;
  pnl_types: Record<string, (string | null)[]>;
}

export interface ReportRecord {
  id: string;
  name: string;
  /** In seconds since the epoch. */
  created_at: number;
}

export interface ReportsPage {
  start: number;
  total: number;
  data: ReportRecord[];
}

export const {
  getPortfolioSummary,
  getPortfolioSummaryCacheKeys,
  createGetPortfolioSummaryQueryOptions,
  useGetPortfolioSummary,
} = query(
  'getPortfolioSummary',
  {
    module: 'portfolio',
    method: 'GET',
    route: '/portfolio/summary',
    query: ['quote', 'account_id', 'preferred_asset_name'],
    headerParams: true,
    needsResult: true,
    select: selectResult<PortfolioSummary>,
  },
  'preview',
);

export const {
  getPortfolioDetail,
  getPortfolioDetailCacheKeys,
  createGetPortfolioDetailQueryOptions,
  useGetPortfolioDetail,
} = query(
  'getPortfolioDetail',
  {
    module: 'portfolio',
    method: 'GET',
    route: '/portfolio/detail',
    query: [
      'quote',
      'rebase_multiplier',
      'with_zero_balances',
      'assets',
      'account_id',
      'preferred_asset_name',
    ],
    headerParams: true,
    needsResult: true,
    select: selectResult<PortfolioDetail>,
  },
  'preview',
);

export const {
  getOwnedAssets,
  getOwnedAssetsCacheKeys,
  createGetOwnedAssetsQueryOptions,
  useGetOwnedAssets,
} = query('getOwnedAssets', {
  module: 'portfolio',
  method: 'GET',
  route: '/portfolio/assets',
  query: ['include_historical', 'only_active', 'account_id', 'preferred_asset_name'],
  select: selectResult<AssetReference[]>,
});

export const {
  getAccountBalance,
  getAccountBalanceCacheKeys,
  createGetAccountBalanceQueryOptions,
  useGetAccountBalance,
} = query('getAccountBalance', {
  module: 'account',
  method: 'GET',
  route: '/account/balance',
  query: ['quote', 'full_precision', 'preferred_asset_name', 'rebase_multiplier'],
  select: selectResult<AssetReference[]>,
});

export const {
  getAccountBalanceV2,
  getAccountBalanceV2CacheKeys,
  createGetAccountBalanceV2QueryOptions,
  useGetAccountBalanceV2,
} = query(
  'getAccountBalanceV2',
  {
    module: 'account',
    method: 'GET',
    route: '/account/balance/v2',
    query: ['account_id', 'preferred_asset_name'],
    select: selectResult<{ account: { data: { asset: string }[] } }>,
  },
  'preview',
);

export const {
  getHistoricalAccountBalances,
  getHistoricalAccountBalancesCacheKeys,
  createGetHistoricalAccountBalancesQueryOptions,
  useGetHistoricalAccountBalances,
} = query('getHistoricalAccountBalances', {
  module: 'portfolio',
  method: 'GET',
  route: '/portfolio/history',
  query: [
    'include_total',
    'start_date',
    'quote',
    'selected_asset_categories',
    'selected_account_pnl_types',
    'resolution',
    'interval',
    'account_id',
    'preferred_asset_name',
  ],
  needsResult: true,
  select: selectResult<HistoricalBalances>,
});

export const {
  getPortfolioTransactionsV2,
  getPortfolioTransactionsV2CacheKeys,
  createGetPortfolioTransactionsV2QueryOptions,
  useGetPortfolioTransactionsV2,
} = query('getPortfolioTransactionsV2', {
  module: 'portfolio',
  method: 'GET',
  route: '/portfolio/transactions',
  query: [
    'quote',
    'cursor',
    'page_size',
    'categories',
    'types',
    'statuses',
    'areas',
    'assets',
    'sorting',
    'from_time',
    'until_time',
    'domain_filter',
    'account_id',
    'preferred_asset_name',
  ],
  select: selectResult<PortfolioTransactionsV2Page>,
});

export const {
  getPortfolioTransactionIdV2,
  getPortfolioTransactionIdV2CacheKeys,
  createGetPortfolioTransactionIdV2QueryOptions,
  useGetPortfolioTransactionIdV2,
} = query('getPortfolioTransactionIdV2', {
  module: 'portfolio',
  method: 'GET',
  route: '/portfolio/transactions/{id}',
  query: ['id_type', 'quote', 'account_id', 'preferred_asset_name'],
  select: selectResult<{ transaction: ConsolidatedTransaction }>,
});

export const { listReports, listReportsCacheKeys, createListReportsQueryOptions, useListReports } =
  query('listReports', {
    module: 'reports',
    method: 'GET',
    route: '/reports',
    query: [
      'type',
      'position',
      'limit',
      'product',
      'month',
      'year',
      'day',
      'account_id',
      'preferred_asset_name',
    ],
    headerParams: true,
    required: true,
    select: selectData<ReportsPage>,
  });
