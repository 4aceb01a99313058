/*
 * Maps between backend categories and the customer's type groups, and prepares the filters for the
 * transactions query. The filter chips use groupsOf to show what is applied and categoriesOf to
 * store a new choice.
 */
import {
  getTransactionsV2FiltersQueryParams,
  type TransactionsV2Filters,
} from '@frontend/portfolio-sdk';

/**
 * The group table is checked against these names, so a misspelt member fails to compile. A name
 * added here but to no group compiles, yet could not be chosen by type.
 */
export const DEFAULT_CATEGORIES = [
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
] as const;

/** The backend's categories, as the few types that a customer tells apart. */
const CATEGORY_GROUPS = {
  trades: ['simple_trading', 'trade', 'equity_trade', 'block_trade', 'conversion', 'nft'],
  deposits: ['deposit'],
  withdrawals: ['withdrawal'],
  earn: ['earn', 'legacy_staking'],
  rewards: ['earn_rewards', 'legacy_staking_rewards', 'reward'],
  dividends: ['equity_dividend'],
  stockTransfers: ['equity_acats'],
  margin: ['margin_trade', 'margin_rollover', 'margin_settle'],
  membership: ['subscription'],
  other: ['other', 'unspecified', 'credit', 'custody'],
} as const satisfies Record<string, readonly (typeof DEFAULT_CATEGORIES)[number][]>;

export type CategoryGroup = keyof typeof CATEGORY_GROUPS;

/**
 * Follows the order of the table, which is also the order of the rows in TypeFilterPanel.
 */
export const ALL_GROUPS = Object.keys(CATEGORY_GROUPS) as CategoryGroup[];

/**
 * One matching category is enough: ['trade'] gives ['trades'], and categoriesOf then widens that
 * to all six trade categories.
 */
export const groupsOf = (categories: readonly string[]) =>
  ALL_GROUPS.filter((group) => CATEGORY_GROUPS[group].some((each) => categories.includes(each)));

/**
 * Walks ALL_GROUPS, so the order of taps does not matter: ['earn', 'deposits'] gives deposit,
 * earn, legacy_staking.
 */
export const categoriesOf = (groups: readonly CategoryGroup[]) =>
  ALL_GROUPS.flatMap((group) => (groups.includes(group) ? CATEGORY_GROUPS[group] : []));

/** "reward_bonus" is never asked for: the categories are named even where all are wanted. */
export const getTransactionFilterQueryParams = (filters: TransactionsV2Filters, now: number) => {
  const wanted = filters.categories.filter((category) => category !== 'reward_bonus');
  const categories = filters.categories.length === 0 ? DEFAULT_CATEGORIES : wanted;
  // The categories come after the spread so that they replace those in filters.
  return getTransactionsV2FiltersQueryParams({ ...filters, categories }, now);
};
