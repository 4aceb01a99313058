/*
 * Declares one search over the asset catalog, from the filters a caller may send to the fields of
 * a hit.
 */
import { operation } from '../operation';
import { payload } from '../row';
import { resultOf } from '../selectors';
import type { TypeOf } from '../shape';
import * as shape from '../shape';

/**
 * `category` decides which other fields are allowed: a currency filter must list its
 * subcategories, an equity filter may omit its own.
 */
export type CategoryFilter =
  | { category: 'currency'; subcategory: readonly ('crypto' | 'fiat' | 'stable_coin')[] }
  | { category: 'equity'; subcategory?: 'etf' | 'stock' }
  | { category: 'bundle'; includes_equities: boolean; includes_tokenized_assets: boolean }
  | { category: 'tokenized_asset' };

export interface CatalogSearch {
  /** Without one, the most popular assets. */
  query?: string;
  /** A hit meets one of them; without any, every category is searched. */
  filters?: readonly CategoryFilter[];
  /**
   * Symbol and class together name an asset, as they do in a hit.
   */
  exclude?: readonly { asset: string; asset_class: string }[];
}

const catalogHit = shape.record({ asset: shape.text, asset_class: shape.text, name: shape.text });
export type CatalogHit = TypeOf<typeof catalogHit>;

/**
 * A read despite its POST, as the search travels in the body; hence the cache keys.
 */
export const { searchAssetCatalog, searchAssetCatalogCacheKeys } = operation('searchAssetCatalog', {
  module: 'markets',
  method: 'POST',
  route: '/markets/assets/search',
  query: ['preferred_asset_name'],
  security: false,
  body: payload<CatalogSearch>(),
  select: resultOf(shape.list(catalogHit)),
});
