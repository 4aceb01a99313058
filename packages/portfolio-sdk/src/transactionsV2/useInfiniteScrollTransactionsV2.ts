import { useInfiniteQuery } from '@tanstack/react-query';
import { useCallback, useMemo } from 'react';
import { useTransactionsListDataParser } from '../transactions/dataParsers';
import {
  getFetchTransactionsQueryFn,
  getFetchTransactionsQueryKeys,
  getFetchTransactionsQueryParams,
  type TransactionsV2ListParams,
} from './fetchTransactions';
import { useSdkAssetInfo } from './useSdkAssetInfo';

/** A list of pages is another shape of data than one page, so it may not share that one's key. */
export const getInfiniteTransactionsQueryKey = (params: TransactionsV2ListParams) => [
  ...getFetchTransactionsQueryKeys(getFetchTransactionsQueryParams(params)),
  'infinite',
];

export function useInfiniteScrollTransactionsV2({
  params,
  enabled = true,
}: {
  params: TransactionsV2ListParams;
  enabled?: boolean;
}) {
  const { data, ...state } = useInfiniteQuery({
    queryKey: getInfiniteTransactionsQueryKey(params),
    queryFn: getFetchTransactionsQueryFn(getFetchTransactionsQueryParams(params)),
    initialPageParam: '',
    getNextPageParam: (page) => page.data.result.next_cursor || undefined,
    enabled,
  });
  const transactions = useMemo(
    () => data?.pages.flatMap((page) => page.data.result.transactions),
    [data],
  );
  /** Those that could be read don't add up to the whole. */
  const isIncomplete = data?.pages.some((page) => page.data.result.isIncomplete) ?? false;
  const { hasNextPage, fetchNextPage } = state;
  // Cancelling a refresh that is under way would leave the older pages stale.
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
