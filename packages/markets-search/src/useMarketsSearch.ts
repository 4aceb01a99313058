import type { MarketRecord } from '@frontend/zweb-internal-handlers';
import { type UseInfiniteQueryOptions, useInfiniteQuery } from '@tanstack/react-query';
import {
  formatMarketsSearchInfiniteQueryResponse,
  type MarketsSearchPage,
  type MarketsSearchParams,
  queryMarketsSearch,
  withSearchDefaults,
} from './queryMarketsSearch';

export const createMarketsSearchQueryKey = (params: MarketsSearchParams) =>
  ['search-markets-infinite', withSearchDefaults(params)] as const;

type Options = Partial<
  UseInfiniteQueryOptions<
    MarketsSearchPage,
    Error,
    MarketRecord[],
    ReturnType<typeof createMarketsSearchQueryKey>,
    number
  >
>;

/** Its data is the markets of all pages that have loaded. */
export function useMarketsSearch({
  options,
  ...params
}: MarketsSearchParams & { options?: Options }) {
  const { perPage } = withSearchDefaults(params);
  return useInfiniteQuery({
    queryKey: createMarketsSearchQueryKey(params),
    queryFn: ({ pageParam }) => queryMarketsSearch({ ...params, page: pageParam }),
    initialPageParam: 1,
    getNextPageParam: ({ data }, _pages, page) =>
      (data?.result?.found ?? 0) > perPage * page ? page + 1 : undefined,
    select: formatMarketsSearchInfiniteQueryResponse,
    ...options,
  });
}
