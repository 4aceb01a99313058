import { type CatalogSearch, selectResult } from '@frontend/zweb-internal-handlers';
import { queryOptions, useQueries, useQuery } from '@tanstack/react-query';
import { searchAssetCatalog, searchAssetCatalogCacheKeys } from './operations';
import { catalogRequest } from './request';

export type { CatalogHit, CatalogSearch, CategoryFilter } from '@frontend/zweb-internal-handlers';

const SEARCH_STALE_TIME_MS = 300_000;

function createSearchQueryOptions({ exclude, ...search }: CatalogSearch, enabled: boolean) {
  // Callers hold whole entries, of which the backend needs only the names.
  const payload = {
    ...search,
    exclude: exclude?.map(({ asset, asset_class }) => ({ asset, asset_class })),
  };
  return queryOptions({
    queryKey: [...searchAssetCatalogCacheKeys(), payload],
    queryFn: async () => selectResult(await searchAssetCatalog({ ...catalogRequest, payload })),
    staleTime: SEARCH_STALE_TIME_MS,
    enabled,
  });
}

export const useAssetCatalogSearch = (search: CatalogSearch, { enabled = true } = {}) =>
  useQuery(createSearchQueryOptions(search, enabled));

/** Several searches at once, such as one for each section of a list. */
export const useAssetCatalogSearchGroup = (
  searches: readonly CatalogSearch[],
  { enabled = true } = {},
) =>
  useQueries({
    queries: searches.map((search) => createSearchQueryOptions(search, enabled)),
    combine: (queries) => ({
      data: queries.every(({ data }) => data) ? queries.map(({ data = [] }) => data) : undefined,
      isLoading: queries.some(({ isLoading }) => isLoading),
      isError: queries.some(({ isError }) => isError),
    }),
  });
