import { queryRequestParam } from '@frontend/app-core';
import { searchMarkets, searchUserMarkets } from '@frontend/zweb-internal-handlers';

type FilterValue = string | number | boolean;

/** By field: the one value that it must have, or the values of which it must have one. */
export type MarketFilters = Readonly<
  Record<string, FilterValue | readonly FilterValue[] | undefined>
>;

export interface MarketsSearchParams {
  /** Customers find only the markets that are open to them. */
  isAuthenticated?: boolean;
  query?: string;
  queryBy?: string;
  sortBy?: string;
  perPage?: number;
  filters?: MarketFilters;
  searchParams?: Readonly<Record<string, FilterValue>>;
}

export const withSearchDefaults = ({
  isAuthenticated,
  query = '*',
  queryBy = 'symbol',
  filters,
  sortBy = 'volume',
  perPage = 50,
  searchParams,
}: MarketsSearchParams) => ({
  isAuthenticated,
  query,
  queryBy,
  filters,
  sortBy,
  perPage,
  searchParams,
});

/** Between backticks, a text cannot end its condition; the grammar has no escape for them. */
const toLiteral = (value: FilterValue) =>
  typeof value === 'string' ? `\`${value.replaceAll('`', '')}\`` : String(value);

export const transformToTypeSenseFilterBy = (filters: MarketFilters = {}): string =>
  Object.entries(filters)
    .flatMap(([field, wanted]) => {
      const values = [wanted ?? []].flat();
      return values.length > 0 ? `${field}:=[${values.map(toLiteral).join(',')}]` : [];
    })
    .join(' && ');

/** One page of the search; the first is 1. */
export function queryMarketsSearch({ page, ...params }: MarketsSearchParams & { page: number }) {
  const { isAuthenticated, query, queryBy, filters, sortBy, perPage, searchParams } =
    withSearchDefaults(params);
  return (isAuthenticated ? searchUserMarkets : searchMarkets)({
    query: {
      ...queryRequestParam,
      ...searchParams,
      search: query,
      query_by: queryBy,
      filter_by: transformToTypeSenseFilterBy(filters) || undefined,
      sort_by: sortBy,
      limit: perPage,
      page,
    },
  });
}

export type MarketsSearchPage = Awaited<ReturnType<typeof queryMarketsSearch>>;

export const formatMarketsSearchInfiniteQueryResponse = ({
  pages,
}: {
  pages: readonly MarketsSearchPage[];
}) => pages.flatMap(({ data }) => data?.result?.hits.map(({ document }) => document) ?? []);
