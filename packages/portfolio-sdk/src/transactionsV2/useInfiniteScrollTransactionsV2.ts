import {
  type InfiniteData,
  type QueryFunctionContext,
  useInfiniteQuery,
} from '@tanstack/react-query';
import { useCallback, useMemo } from 'react';
import { useTransactionsListDataParser } from '../transactions/dataParsers';
import {
  fetchTransaction,
  getFetchTransactionsQueryFn,
  getFetchTransactionsQueryKeys,
  getFetchTransactionsQueryParams,
  type TransactionsQuery,
  type TransactionsV2ListParams,
} from './fetchTransactions';
import { useSdkAssetInfo } from './useSdkAssetInfo';

/** A list of pages is another shape of data than one page, so it may not share that one's key. */
export const getInfiniteTransactionsQueryKey = (params: TransactionsV2ListParams) => [
  ...getFetchTransactionsQueryKeys(getFetchTransactionsQueryParams(params)),
  'infinite',
];

type Answer = Awaited<ReturnType<ReturnType<typeof getFetchTransactionsQueryFn>>>;
type Transactions = Answer['data']['result']['transactions'];
/** With what has come of older ones that were still under way. */
type Page = Answer & { followed?: Transactions };
type Pages = InfiniteData<Page>;

const listTransactions = ({ pages }: Pages) =>
  pages.flatMap((page) => page.data.result.transactions);

const fetchPage =
  (query: TransactionsQuery) =>
  async ({ client, queryKey, pageParam }: QueryFunctionContext): Promise<Page> => {
    const page = await getFetchTransactionsQueryFn(query)({ pageParam });
    const known = client.getQueryData<Pages>(queryKey);
    if (pageParam || !known || known.pages.length === 1) return page;
    const ids = page.data.result.transactions.map(({ ref_id }) => ref_id);
    const followed = await Promise.all(
      listTransactions(known)
        .filter(({ ref_id, status }) => status === 'in_progress' && !ids.includes(ref_id))
        .map((before) => fetchTransaction(before.ref_id, query).catch(() => before)),
    );
    return { ...page, followed };
  };

/**
 * A refresh asks for the newest page alone: what that no longer holds stands below it, as before, and
 * only what was under way there has been asked for too.
 */
export function joinOlderPages(before: Pages, now: Pages): Pages {
  const { pages } = before;
  const [newest] = now.pages;
  const oldest = pages.at(-1);
  const isRefreshOfMany = now.pages.length === 1 && pages.length > 1;
  if (!isRefreshOfMany || !newest || !oldest) return now;
  const known = listTransactions(before);
  const ids = newest.data.result.transactions.map(({ ref_id }) => ref_id);
  const end = known.findIndex(({ ref_id }) => ref_id === ids.at(-1));
  // So much is new that nothing connects the two.
  if (end === -1) return now;
  const result = {
    ...oldest.data.result,
    // One that has gone on may have moved up to the newest.
    transactions: known
      .slice(end + 1)
      .filter(({ ref_id }) => !ids.includes(ref_id))
      .map((each) => newest.followed?.find(({ ref_id }) => ref_id === each.ref_id) ?? each),
    isIncomplete: pages.some((page) => page.data.result.isIncomplete) || undefined,
  };
  const older = { ...oldest, data: { ...oldest.data, result } };
  return {
    pages: [newest, older],
    pageParams: [...now.pageParams, newest.data.result.next_cursor],
  };
}

const REFRESHES_NEWEST_PAGE = {
  pages: 1,
  structuralSharing: (before: unknown, now: unknown) =>
    before ? joinOlderPages(before as Pages, now as Pages) : now,
};

export function useInfiniteScrollTransactionsV2({
  params,
  enabled = true,
}: {
  params: TransactionsV2ListParams;
  enabled?: boolean;
}) {
  const { data, ...state } = useInfiniteQuery({
    queryKey: getInfiniteTransactionsQueryKey(params),
    queryFn: fetchPage(getFetchTransactionsQueryParams(params)),
    initialPageParam: '',
    getNextPageParam: (page) => page.data.result.next_cursor || undefined,
    enabled,
    ...REFRESHES_NEWEST_PAGE,
  });
  const transactions = useMemo(() => data && listTransactions(data), [data]);
  /** Those that could be read don't add up to the whole. */
  const isIncomplete = data?.pages.some((page) => page.data.result.isIncomplete) ?? false;
  const { hasNextPage, fetchNextPage } = state;
  // Cancelling a refresh that is under way would leave the newest page stale.
  const loadMore = useCallback(() => {
    if (hasNextPage) void fetchNextPage({ cancelRefetch: false });
  }, [hasNextPage, fetchNextPage]);
  return { ...state, transactions, isIncomplete, loadMore };
}

/** The rows of all pages that have been loaded. */
export function useInfiniteScrollTransactionsV2ListData(
  args: { params: TransactionsV2ListParams },
  enabled = true,
) {
  const assetInfo = useSdkAssetInfo(enabled);
  const { transactions, isLoading, error, ...state } = useInfiniteScrollTransactionsV2({
    ...args,
    enabled,
  });
  const raw = { data: transactions, isLoading, error };
  const parsed = useTransactionsListDataParser(args.params.quote, raw, assetInfo);
  return { ...parsed, rawData: transactions, ...state };
}
