/*
 * Sorts assets into the kinds that the search's tabs stand for. `TabToFilters` tests a single
 * asset by its class and subclass, while `getAssetsByType` bundles lists that are already separate
 * and only has to split the equities.
 */
import type { AssetTab } from '@frontend/explore-content';
import type { AssetEntry, BundleEntry } from '@frontend/trade-foundation';
import type { AssetReference } from '@frontend/trading-utils';

export type AssetList = readonly AssetEntry[];

// An empty result keeps its identity from one render to the next.
export const EMPTY_BUNDLES_LIST: readonly BundleEntry[] = [];
export const EMPTY_EQUITY_LIST: AssetList = [];
export const EMPTY_FOREX_LIST: AssetList = [];
export const EMPTY_TOKENIZED_ASSETS_LIST: AssetList = [];
export const EMPTY_HIDE_TABS: readonly AssetTab[] = [];

/**
 * Without listed subclasses the class alone decides. With them, an asset that has no subclass is
 * refused: a 'currency' lacking one is neither crypto nor forex.
 */
const isOf =
  (assetClass: string, ...subclasses: string[]) =>
  ({ asset_class, subclass = '' }: AssetReference) =>
    asset_class === assetClass && (subclasses.length === 0 || subclasses.includes(subclass));

/** Whether an asset belongs under a tab. Perpetuals are contracts, and stand in no list of assets. */
export const TabToFilters: Record<AssetTab, (asset: AssetReference) => boolean> = {
  all: () => true,
  crypto: isOf('currency', 'crypto', 'stable_coin'),
  stock: isOf('equity', 'stock'),
  etf: isOf('equity', 'etf'),
  tokenized_assets: isOf('tokenized_asset'),
  bundle: isOf('bundle'),
  forex: isOf('currency', 'fiat'),
  perps: () => false,
};

/**
 * No equity is lost in the split: whatever is not a 'stock' goes to `etfs`.
 */
export const getAssetsByType = (
  crypto: AssetList,
  equities: AssetList,
  bundles: AssetList,
  forex: AssetList,
  tokenizedEquities: AssetList,
  perps?: readonly string[],
) => ({
  crypto,
  stocks: equities.filter(({ subclass }) => subclass === 'stock'),
  etfs: equities.filter(({ subclass }) => subclass !== 'stock'),
  tokenizedEquities,
  bundles,
  forex,
  perps,
});
