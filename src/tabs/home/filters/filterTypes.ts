/*
 * Keeps one table of filter ids and derives from it both the id type and two lookups, so a new
 * filter is added in a single place. The lookups accept any string and may give undefined, which
 * the caller has to handle.
 */
import type { AssetTab } from '@frontend/explore-content';

/** For each filter, the tab that holds its assets and the variant of its full list. */
const FILTERS = {
  cryptocurrencies: ['crypto', 'mostPopular'],
  stocks: ['stock', 'mostPopular'],
  etfs: ['etf', 'mostPopular'],
  forex: ['forex', 'mostPopular'],
  mostPopular: ['all', 'mostPopular'],
  earning: ['all', 'earning'],
  gainers: ['all', 'gainers'],
  hot: ['all', 'hot'],
  losers: ['all', 'losers'],
  bought: ['all', 'bought'],
  sold: ['all', 'sold'],
  stablecoins: ['all', 'stablecoins'],
  new: ['all', 'new'],
  all: ['all', 'all'],
  volume: ['all', 'volume'],
  favorites: ['all', 'favorites'],
  tokenizedAssets: ['tokenized_assets', 'mostPopular'],
  dex: ['all', 'mostPopular'],
  perps: ['perps', 'mostPopular'],
  bundles: ['bundle', 'gainers'],
  trendingPerps: ['perps', 'trendingPerps'],
  bullishPerps: ['perps', 'bullishPerps'],
  bearishPerps: ['perps', 'bearishPerps'],
} as const satisfies Record<string, readonly [AssetTab, string]>;

export type HomeFilterType = keyof typeof FILTERS;

/**
 * `Object.entries` widens the ids to plain strings, which is why the lookups are keyed by string.
 */
const rows = Object.entries(FILTERS);

/**
 * Takes the first half of each pair: `stocks` gives `stock`, `dex` gives `all`.
 */
export const filterTypeToAssetTab: Partial<Record<string, AssetTab>> = Object.fromEntries(
  rows.map(([id, [tab]]) => [id, tab]),
);

/**
 * Takes the second half: `perps` gives `mostPopular`, but `bundles` gives `gainers`.
 */
export const filterTypeToSectionVariant: Partial<Record<string, string>> = Object.fromEntries(
  rows.map(([id, [, variant]]) => [id, variant]),
);

/** Marks an id as the `filter` of "SimpleFilteredAssetList". */
export const asAssetFilter = (id: HomeFilterType): HomeFilterType => id;
