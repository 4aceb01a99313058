/*
 * Runs a search over stocks and ETFs as two paged queries and gives their results as one list. The
 * typed term has to settle first; the settled term then decides the sort, and both queries get the
 * same settings apart from the subclass. Their pages are joined by composeEquitiesSearchPages, and
 * their states are folded into one set of flags. The prefetch fills the same cache entries that a
 * search without a term reads at the default page size.
 */
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import type { EquityEntry } from '@frontend/trade-foundation';
import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useMemo } from 'react';
import { useSelector } from 'react-redux';
import { useIsEquitiesEnabled } from './equitiesConfig';
import {
  createEquitiesQueryOptions,
  type EquitiesList,
  type EquitiesQueryOptions,
  useEquitiesQuery,
  useSettledTerm,
} from './equitiesQueries';
import { isEEAUserSelector } from './region';

const BEST_MATCH = { sortBy: 'best_match', sortOrder: 'ascending' } as const;
/**
 * Names no order, so the request carries none. Search and prefetch must both spread this object,
 * since the sort is part of the cache key.
 */
const LARGEST_FIRST = { sortBy: 'market_cap' } as const;

/**
 * An entry without a market cap counts as 0 and sinks to the end.
 */
const marketCapOf = ({ data }: EquityEntry) => Number(data.market_cap ?? 0);

interface SearchPages extends Pick<EquitiesList, 'subclass' | 'sortBy'> {
  stockPages: readonly EquityEntry[];
  etfPages: readonly EquityEntry[];
}

export function composeEquitiesSearchPages({
  stockPages,
  etfPages,
  subclass,
  sortBy,
}: SearchPages): readonly EquityEntry[] {
  // The cache can still fill the side that wasn't asked for, so that side is left out here.
  if (subclass) return subclass === 'stock' ? stockPages : etfPages;
  // A new array, because the sort below works in place and must not reorder what the caller
  // passed.
  const all = [...stockPages, ...etfPages];
  // Best matches have no score to compare across the two kinds, so stocks stay ahead of ETFs, each
  // in the backend's order. By market cap, stocks of 300 and 100 and an ETF of 200 become 300,
  // 200, 100.
  return sortBy === BEST_MATCH.sortBy || stockPages.length === 0 || etfPages.length === 0
    ? all
    : all.sort((one, other) => marketCapOf(other) - marketCapOf(one));
}

type EquitiesSearch = Pick<
  EquitiesQueryOptions,
  'searchTerm' | 'asset_class' | 'subclass' | 'enabled' | 'subscribed' | 'pageSize'
>;

/** Stocks and ETFs are asked for apart, since ETFs are withheld in the European Economic Area. */
export function useEquitiesSearch({
  searchTerm: typed = '',
  subclass,
  enabled = true,
  ...settings
}: EquitiesSearch = {}) {
  const isEEAUser = useSelector(isEEAUserSelector);
  const searchTerm = useSettledTerm(typed);
  // Follows the settled term, not the typed one, so that term and sort change in the same request.
  const list = { ...settings, searchTerm, ...(searchTerm ? BEST_MATCH : LARGEST_FIRST) };
  const stocks = useEquitiesQuery({
    ...list,
    subclass: 'stock',
    enabled: enabled && subclass !== 'etf',
  });
  const etfs = useEquitiesQuery({
    ...list,
    subclass: 'etf',
    enabled: enabled && !isEEAUser && subclass !== 'stock',
  });

  const { sortBy } = list;
  const stockPages = stocks.data?.pages;
  // A disabled query still gives what the cache holds, perhaps from an earlier customer's search.
  const etfPages = isEEAUser ? undefined : etfs.data?.pages;
  // The empty arrays are made inside the callback; as dependencies they would be new on each
  // render and defeat the memo.
  const flattenedPages = useMemo(
    () =>
      composeEquitiesSearchPages({
        stockPages: stockPages?.flat() ?? [],
        etfPages: etfPages?.flat() ?? [],
        subclass,
        sortBy,
      }),
    [stockPages, etfPages, subclass, sortBy],
  );

  // A disabled query without data stays pending in TanStack Query, so counting it would leave a
  // search for stocks alone loading forever.
  const queries = [stocks, etfs].filter(({ isEnabled }) => isEnabled);
  return {
    isPending: queries.some(({ isPending }) => isPending),
    isFetching: queries.some(({ isFetching }) => isFetching),
    isError: queries.some(({ isError }) => isError),
    /** The pages are still those of the term before. */
    isTyping: searchTerm !== typed,
    hasMore: queries.some(({ hasNextPage }) => hasNextPage),
    flattenedPages,
    fetchMore() {
      for (const { hasNextPage, isFetchingNextPage, fetchNextPage } of queries) {
        // One kind may run out before the other, so each is asked for itself. Without
        // cancelRefetch: false, a fetch already under way would be cancelled and started over.
        if (hasNextPage && !isFetchingNextPage) void fetchNextPage({ cancelRefetch: false });
      }
    },
    refetch: () => Promise.all(queries.map(({ refetch }) => refetch())),
  };
}

/** Loads the first pages, so that lists of equities open with data. */
export function usePrefetchEquities({ isAppLoaded }: { isAppLoaded: boolean }): void {
  const queryClient = useQueryClient();
  const { enabled } = useIsEquitiesEnabled({ enabled: isAppLoaded });
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  const isEEAUser = useSelector(isEEAUserSelector);

  // Signing in or out changes the cache key, so the first pages are loaded again under the new
  // one.
  useEffect(() => {
    if (!enabled) return;
    const prefetch = (subclass: EquitiesList['subclass']) =>
      void queryClient.prefetchInfiniteQuery(
        createEquitiesQueryOptions({ ...LARGEST_FIRST, subclass }, isAuthenticated),
      );
    prefetch('stock');
    if (!isEEAUser) prefetch('etf');
  }, [enabled, isAuthenticated, isEEAUser, queryClient]);
}
