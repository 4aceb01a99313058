import type { CategoryFilter } from '@frontend/zweb-internal-handlers';

export interface TabFilterOptions {
  bundles: false | { canSee: true; withTokenizedAssets: boolean; withEquities: boolean };
  /** With "both" a stock stands for its tokenized twin too. */
  equitiesAndHoldex: 'both' | 'equities' | 'holdex' | 'none';
  /** True unless given. */
  allIncludesFiat?: boolean;
}

const COINS: CategoryFilter = { category: 'currency', subcategory: ['crypto', 'stable_coin'] };
const CURRENCIES: CategoryFilter = {
  category: 'currency',
  subcategory: ['crypto', 'fiat', 'stable_coin'],
};
const TOKENIZED: CategoryFilter = { category: 'tokenized_asset' };

const STOCKS_UNDER_ALL = {
  both: [{ category: 'equity' }],
  equities: [{ category: 'equity' }],
  holdex: [TOKENIZED],
  none: [],
} as const;

/** The categories of the catalogue that stand under a tab. One without any of its own gets those of "all". */
export function convertTabToFilters(
  tab: string,
  { bundles, equitiesAndHoldex, allIncludesFiat = true }: TabFilterOptions,
): CategoryFilter[] {
  const bundle: CategoryFilter = {
    category: 'bundle',
    includes_equities: bundles !== false && bundles.withEquities,
    includes_tokenized_assets: bundles !== false && bundles.withTokenizedAssets,
  };
  switch (tab) {
    case 'crypto':
      return [COINS];
    case 'etf':
    case 'stock':
      return [{ category: 'equity', subcategory: tab }];
    case 'bundle':
      return [bundle];
    case 'tokenized_assets':
      return [TOKENIZED];
    case 'forex':
      return [{ category: 'currency', subcategory: ['fiat'] }];
    default:
      return [
        allIncludesFiat ? CURRENCIES : COINS,
        ...(bundles ? [bundle] : []),
        ...STOCKS_UNDER_ALL[equitiesAndHoldex],
      ];
  }
}
