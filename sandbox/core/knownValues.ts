/*
 * Finds the first query parameter whose value lies outside the fixed set that its route takes.
 * findUnknownValue picks the route's entry from the table, reads each listed parameter with
 * readValue, splits it into texts with asTexts and compares each text with the known ones. It
 * returns the parameter's name, or undefined where nothing is amiss, and leaves it to the caller
 * what to do about it. A route or parameter without an entry goes unchecked, so a new filter has
 * to be entered here.
 */
import { asRecord, asTexts } from './input';

const SORT_ORDERS = ['ascending', 'descending'];
/**
 * Used by the ledger routes and by "/earn/strategies" alike: a type added here is known to all of
 * them.
 */
const LOCK_TYPES = ['flex', 'bonded', 'timed', 'instant', 'custody', 'hybrid'];
/**
 * Both ledger routes hold this same object, so they can't differ in what they take.
 */
const LEDGERS = {
  ledger_type: ['allocation', 'deallocation', 'reward'],
  lock_type: LOCK_TYPES,
};
/**
 * Spread into the asset categories of "/portfolio/history" and also a set of its own there.
 */
const PNL_TYPES = [
  'sm-unrealized-pnl',
  'multi-futures-unrealized-pnl',
  'single-futures-unrealized-pnl',
];

/**
 * The sets out of which queries take their values, by route. A lenient backend finds nothing for
 * any other value, or leaves out the filter; a real one refuses the request.
 */
const KNOWN_VALUES: Record<string, Record<string, readonly string[]> | undefined> = {
  '/borvik/v1/loans': { status: ['active', 'closed'] },
  '/communications/preferences': {
    product: ['consumer', 'pro', 'pay'],
    platform: ['mobile', 'web'],
  },
  '/earn/ledgers': LEDGERS,
  '/earn/ledgers/aggregated': LEDGERS,
  '/earn/strategies': { lock_type: LOCK_TYPES },
  '/markets/alerts': { alert_type: ['consumer'] },
  '/markets/all/equities': {
    subclass: ['stock', 'etf'],
    sort_by: ['best_match', 'market_cap', 'change_pct', 'volume', 'price', 'name'],
    sort_order: SORT_ORDERS,
  },
  '/markets/equities/hours': { mode: ['overnight'] },
  '/markets/market-cap': { sort_by: ['market_cap'], sort_order: SORT_ORDERS },
  '/markets/{pair}/ticker/history': { include_range: ['default', 'market-hours'] },
  '/notifications': { product: ['consumer', 'pro', 'pay'] },
  '/portfolio/history': {
    selected_asset_categories: [
      'spot',
      'staking',
      'earn-liquid',
      'earn-locked',
      'earn-hybrid',
      'equity',
      'multi-futures-cash',
      'single-futures-cash',
      'fcm',
      'tokenized-asset',
      ...PNL_TYPES,
    ],
    selected_account_pnl_types: PNL_TYPES,
  },
  '/portfolio/transactions': {
    areas: ['funding', 'simple_trading'],
    categories: [
      'unspecified',
      'deposit',
      'withdrawal',
      'trade',
      'margin_trade',
      'margin_rollover',
      'margin_settle',
      'earn',
      'earn_rewards',
      'simple_trading',
      'nft',
      'block_trade',
      'credit',
      'equity_acats',
      'equity_trade',
      'equity_dividend',
      'reward',
      'conversion',
      'custody',
      'legacy_staking',
      'legacy_staking_rewards',
      'subscription',
      'other',
    ],
    statuses: ['in_progress', 'successful', 'failed', 'unspecified', 'no_status'],
    'sorting.order': SORT_ORDERS,
  },
  '/referrals/plans': { product: ['consumer'] },
  '/reports': { type: ['statement', 'tax-form', 'document'] },
};

/**
 * Walks a dotted name through nested records: "sorting.order" reads query.sorting, then its order,
 * so the query must come already nested. Where a step is missing, asRecord gives an empty record
 * and the result is undefined, which asTexts turns into no texts at all, so an absent parameter
 * passes. With statuses as "failed,lost", "failed" is known and "lost" isn't, and the answer is
 * "statuses".
 */
const readValue = (query: Record<string, unknown>, name: string) =>
  name.split('.').reduce<unknown>((value, part) => asRecord(value)[part], query);

/** The name whose value no backend would know. */
export const findUnknownValue = (route: string, query: Record<string, unknown>) =>
  Object.entries(KNOWN_VALUES[route] ?? {}).find(([name, known]) =>
    asTexts(readValue(query, name)).some((value) => !known.includes(value)),
  )?.[0];
