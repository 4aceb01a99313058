import { queryRequestParam } from '@frontend/app-core';
import { useGetTokenizedAssetFromEquity } from '@frontend/equities-core';
import { useDebouncedValue } from '@frontend/hooks';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import {
  type EquityEntry,
  normalizeEquityData,
  normalizeTokenizedEquityData,
} from '@frontend/trade-foundation';
import {
  type Equity,
  getAllEquitiesCacheKeys,
  selectResult,
} from '@frontend/zweb-internal-handlers';
import {
  infiniteQueryOptions,
  keepPreviousData,
  useInfiniteQuery,
  useQuery,
} from '@tanstack/react-query';
import { useSelector } from 'react-redux';
import { type EquitiesQuery, getAllEquitiesWithPolicy } from './getAllEquitiesWithPolicy';
import { isEEAUserSelector } from './region';

const PAGE_SIZE = 30;
const TYPING_PAUSE_MS = 300;

export interface EquitiesList {
  subclass?: 'stock' | 'etf';
  /** A sector. */
  category?: string;
  searchTerm?: string;
  sortBy?: string;
  sortOrder?: 'ascending' | 'descending';
  pageSize?: number;
}

/** Market data outlasts a sign-out in the cache, so live and delayed prices have keys apart. */
const keyOf = (query: EquitiesQuery, isAuthenticated: boolean, form: 'infinite' | 'details') => [
  ...getAllEquitiesCacheKeys({ query: { ...query, delayed: !isAuthenticated } }),
  form,
];

/** In a list of one kind of share, one that doesn't say its kind is of that. */
async function fetchPage(query: EquitiesQuery, isAuthenticated: boolean) {
  const page = selectResult(await getAllEquitiesWithPolicy({ query, isAuthenticated }));
  const kind = typeof query.subclass === 'string' ? { type: query.subclass } : {};
  return { ...page, data: page.data.map((equity): Equity => ({ ...kind, ...equity })) };
}

export function createEquitiesQueryOptions(
  { pageSize = PAGE_SIZE, ...list }: EquitiesList,
  isAuthenticated: boolean,
) {
  const query = {
    ...queryRequestParam,
    subclass: list.subclass,
    categories: list.category,
    search: list.searchTerm || undefined,
    sort_by: list.sortBy,
    sort_order: list.sortOrder,
    page_size: pageSize,
  };
  return infiniteQueryOptions({
    queryKey: keyOf(query, isAuthenticated, 'infinite'),
    queryFn: ({ pageParam }) => fetchPage({ ...query, page: pageParam }, isAuthenticated),
    initialPageParam: 1,
    // Where the backend doesn't say how many there are, an empty page is the last.
    getNextPageParam: ({ data, count = Number.POSITIVE_INFINITY }, _pages, page) =>
      data.length > 0 && page * pageSize < count ? page + 1 : undefined,
  });
}

export interface EquitiesQueryOptions extends EquitiesList {
  /** "tokenized_asset" gives the twins of the equities that have one. */
  asset_class?: string;
  enabled?: boolean;
  shouldKeepPreviousData?: boolean;
  staleTime?: number;
  subscribed?: boolean;
}

/** Where funds are withheld, a list of every kind of share is one of stocks. */
export function useEquitiesQuery({
  asset_class = 'equity',
  enabled,
  shouldKeepPreviousData,
  staleTime,
  subscribed,
  ...list
}: EquitiesQueryOptions) {
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  const isWithoutFunds = useSelector(isEEAUserSelector) && asset_class === 'equity';
  const { subclass = isWithoutFunds ? 'stock' : undefined } = list;
  const getTwin = useGetTokenizedAssetFromEquity({ allowMissing: true });
  const toEntries = (equity: Equity): EquityEntry[] => {
    if (asset_class !== 'tokenized_asset') return [normalizeEquityData(equity)];
    const twin = getTwin(equity.symbol);
    return twin ? [normalizeTokenizedEquityData(twin, equity)] : [];
  };
  return useInfiniteQuery({
    ...createEquitiesQueryOptions({ ...list, subclass }, isAuthenticated),
    ...(staleTime !== undefined && { staleTime }),
    enabled,
    subscribed,
    select: ({ pages, pageParams }) => ({
      pages: pages.map(({ data }) => data.flatMap(toEntries)),
      pageParams,
    }),
    placeholderData: shouldKeepPreviousData ? keepPreviousData : undefined,
  });
}

/** The term as it stood when the typing last paused. */
export const useSettledTerm = (term: string): string => useDebouncedValue(term, TYPING_PAUSE_MS);

/** The entries of some equities; without any symbols nothing is asked. */
export function useEquityDetails(wanted: readonly string[]) {
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  const symbols = [...new Set(wanted)].sort();
  const query = { ...queryRequestParam, symbols, page_size: symbols.length };
  return useQuery({
    queryKey: keyOf(query, isAuthenticated, 'details'),
    queryFn: async () => (await fetchPage(query, isAuthenticated)).data,
    enabled: symbols.length > 0,
    placeholderData: keepPreviousData,
  });
}
