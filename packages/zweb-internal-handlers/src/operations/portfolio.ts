import { query } from '../operation';
import { dataOf, resultOf } from '../selectors';
import type { TypeOf } from '../shape';
import * as shape from '../shape';
import { consolidatedTransaction } from './consolidatedTransaction';

export type * from './consolidatedTransaction';

const figureIfAny = shape.optional(shape.decimal, 'none');

const portfolioSummary = shape.record({
  portfolio_value: figureIfAny,
  bundles: shape.optional(
    shape.completeList(
      shape.record({ id: shape.text, total_value: shape.optional(shape.decimal, 'none') }),
    ),
    'none',
  ),
  /** `margin_level` is a percentage. */
  margin_summary: shape.optional(
    shape.record({
      discounted_equity: shape.optional(shape.decimal, 'none'),
      available_margin: shape.optional(shape.decimal, 'none'),
      margin_level: shape.optional(shape.decimal, 'none'),
    }),
    'none',
  ),
  /** Can be negative; its size is the borrowed amount. */
  borvik_loan_balance: shape.optional(shape.decimal, 'none'),
});
export type PortfolioSummary = TypeOf<typeof portfolioSummary>;

/** Balances in units of the asset, values in the detail's currency. */
const portfolioDetailAsset = shape.record({
  asset: shape.text,
  /** One asset can stand under two classes. */
  class: shape.optional(shape.text, 'none'),
  cash_balance: shape.decimal,
  cash_value: shape.optional(shape.decimal, 'none', '0'),
  avail_trade: figureIfAny,
  avail_trade_value: figureIfAny,
  earn_flex_value: figureIfAny,
  earn_locked_value: figureIfAny,
  margin_summary: shape.optional(shape.record({ collateral_value: figureIfAny }), 'none'),
  parachain_value: shape.optional(shape.decimal, 'none'),
  staked_held_bonding_value: figureIfAny,
  staked_held_unbonding_value: figureIfAny,
  /** The parts of the balance that belong to bundles. */
  bundles: shape.optional(
    shape.completeList(
      shape.record({
        id: shape.text,
        balance: shape.decimal,
        value: shape.optional(shape.decimal, 'none'),
      }),
    ),
    'none',
  ),
  /** What one unit cost on average; missing where nothing was bought, as for cash. */
  avg_entry_price: shape.optional(shape.decimal, 'none'),
});
export type PortfolioDetailAsset = TypeOf<typeof portfolioDetailAsset>;

const portfolioDetail = shape.record({
  currency: shape.text,
  /** Can hold the pseudo-asset "FEE". */
  assets: shape.optional(shape.completeList(portfolioDetailAsset), 'none', []),
});
export type PortfolioDetail = TypeOf<typeof portfolioDetail>;

const portfolioTransactionsV2Page = shape.summed(
  shape.record({
    transactions: shape.ordered(
      shape.list(consolidatedTransaction, ({ spend, receive }) => Boolean(spend || receive)),
    ),
    next_cursor: shape.optional(shape.nullable(shape.text), 'none'),
  }),
);
export type PortfolioTransactionsV2Page = TypeOf<typeof portfolioTransactionsV2Page>;

const balanceSeries = shape.ordered(shape.completeList(shape.nullable(shape.decimal)));

/** The earliest first. Each series has one value per date; null where the account had none yet. */
const historicalBalances = shape.refined(
  shape.record({
    dates: shape.ordered(shape.completeList(shape.unixSeconds)),
    categories: shape.completeTable(balanceSeries),
    pnl_types: shape.completeTable(balanceSeries),
    /**
     * What had come into the whole account by then, less what had left it: no profit or loss. Without
     * it, a change of the balance is all that can be told.
     */
    transfers: shape.optional(balanceSeries, 'none'),
  }),
  // A series that is cut short would leave its part out of the sums, and show as a gain or a loss.
  ({ dates, categories, transfers = dates }) =>
    [...Object.values(categories), transfers].every(({ length }) => length === dates.length),
);
export type HistoricalBalances = TypeOf<typeof historicalBalances>;

const ownedAssets = shape.completeList(shape.record({ asset: shape.text, class: shape.text }));

const reportRecord = shape.record({
  id: shape.text,
  name: shape.text,
  created_at: shape.unixSeconds,
});
export type ReportRecord = TypeOf<typeof reportRecord>;

const reportsPage = shape.record({
  start: shape.number,
  total: shape.number,
  data: shape.completeList(reportRecord),
});
export type ReportsPage = TypeOf<typeof reportsPage>;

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
    select: resultOf(portfolioSummary),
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
    select: resultOf(portfolioDetail),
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
  select: resultOf(ownedAssets),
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
  select: resultOf(ownedAssets),
});

const accountBalanceRow = shape.record({
  asset: shape.text,
  /** Without what earns under a lock. */
  balance: shape.decimal,
  /** The part of it that is promised to something under way. */
  hold: shape.optional(shape.decimal, 'none'),
});
export type AccountBalanceRow = TypeOf<typeof accountBalanceRow>;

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
    select: resultOf(
      shape.record({ account: shape.record({ data: shape.completeList(accountBalanceRow) }) }),
    ),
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
  select: resultOf(historicalBalances),
  // What the customer never had may be left out, but a sum of nothing would pass for a loss.
  isTrue: (
    { categories, transfers }: HistoricalBalances,
    { query: { selected_asset_categories: asked } }: { query: Record<string, unknown> },
  ) =>
    !Array.isArray(asked) ||
    asked.length === 0 ||
    asked.some((category) => category in categories) ||
    transfers?.every((sum) => Number(sum) === 0) === true,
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
  select: resultOf(portfolioTransactionsV2Page),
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
  query: ['ref_id_type', 'quote', 'account_id', 'preferred_asset_name'],
  select: resultOf(shape.record({ transaction: consolidatedTransaction })),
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
    select: dataOf(reportsPage),
  });
