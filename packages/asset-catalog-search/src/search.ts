import { type AssetReference, getAssetKey } from '@frontend/trading-utils';
import type { AssetInfo } from '@frontend/zweb-internal-handlers';
import { useGetAssetInfo } from './operations';
import { CATALOG_STALE_TIME_MS, catalogRequest } from './request';

export interface CatalogHit extends AssetReference {
  name: string;
}

export interface CatalogSearch {
  query?: string;
  /** A hit meets one of them; without any, every class is searched. */
  filters?: readonly Omit<AssetReference, 'asset'>[];
  exclude?: readonly AssetReference[];
}

/** From the best kind of match to the loosest; the texts are in lower case. */
const MATCHES: readonly ((term: string, code: string, name: string) => boolean)[] = [
  (term, code, name) => code === term || name === term,
  (term, code, name) => code.startsWith(term) || name.startsWith(term),
  (term, code, name) => code.includes(term) || name.includes(term),
];

export function searchCatalog(
  assets: readonly AssetInfo[],
  { query = '', filters = [], exclude = [] }: CatalogSearch,
): CatalogHit[] {
  const term = query.trim().toLowerCase();
  const excluded = new Set(exclude.map(getAssetKey));
  const isWanted = (hit: CatalogHit) =>
    !excluded.has(getAssetKey(hit)) &&
    (filters.length === 0 ||
      filters.some(
        ({ asset_class, subclass = hit.subclass }) =>
          asset_class === hit.asset_class && subclass === hit.subclass,
      ));

  return assets
    .filter(({ status = 'enabled' }) => status === 'enabled')
    .map(({ asset, asset_class = 'currency', subclass, name = asset }) => ({
      hit: { asset, asset_class, subclass, name },
      rank: MATCHES.findIndex((matches) => matches(term, asset.toLowerCase(), name.toLowerCase())),
    }))
    .filter(({ hit, rank }) => rank >= 0 && isWanted(hit))
    .sort((one, other) => one.rank - other.rank)
    .map(({ hit }) => hit);
}

/** Several searches at once, such as one for each section of a list. */
export function useAssetCatalogSearchGroup(
  searches: readonly CatalogSearch[],
  { enabled = true }: { enabled?: boolean } = {},
) {
  const { data, isLoading, isError } = useGetAssetInfo({
    params: catalogRequest,
    options: { enabled, staleTime: CATALOG_STALE_TIME_MS },
  });
  const hits = enabled && data ? searches.map((search) => searchCatalog(data, search)) : undefined;
  return { data: hits, isLoading, isError };
}

export function useAssetCatalogSearch(search: CatalogSearch, options?: { enabled?: boolean }) {
  const { data, ...state } = useAssetCatalogSearchGroup([search], options);
  return { ...state, data: data?.[0] };
}
