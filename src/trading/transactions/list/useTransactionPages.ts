import { quoteSelector } from '@frontend/app-core';
import { isAskedAnew, useIsOutdated, useNow } from '@frontend/hooks';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import {
  getInfiniteTransactionsQueryKey,
  type TransactionsV2Filters,
  type TransactionsV2ListParams,
  useInfiniteScrollTransactionsV2ListData,
} from '@frontend/portfolio-sdk';
import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { getTransactionFilterQueryParams } from '../filters/categories';
import { useInfiniteScrollCacheReset } from './useInfiniteScrollCacheReset';
import { isHistoryDenied } from './useIsCreditLineUser';

const PAGE_SIZE = 20;

/** The pages that match the filters, and what went wrong with them. */
export function useTransactionPages(
  filters: TransactionsV2Filters,
  domainFilter: TransactionsV2ListParams['domain_filter'],
) {
  const params = {
    ...getTransactionFilterQueryParams(filters, useNow('day')),
    quote: useSelector(quoteSelector),
    page_size: PAGE_SIZE,
    domain_filter: domainFilter,
  };
  const enabled = useSelector(isAuthenticatedSelector);
  const list = useInfiniteScrollTransactionsV2ListData({ params }, enabled);
  const [openedAt] = useState(Date.now);
  const { hasNextPage, isFetching, isError, isPaused, loadMore } = list;
  const hasReread = list.dataUpdatedAt > openedAt;
  // Nothing was there when an earlier screen asked, which is no answer yet.
  const rows = list.data?.length === 0 && isAskedAnew(list) && !hasReread ? undefined : list.data;
  useInfiniteScrollCacheReset(getInfiniteTransactionsQueryKey(params));

  // The list tells of its end only once, which may be during a refresh: so it is remembered.
  const [endReachedAt, setEndReachedAt] = useState(0);
  const wantsMore = rows?.length === endReachedAt && hasNextPage;
  useEffect(() => {
    if (wantsMore && !isFetching && !isError) loadMore();
  }, [wantsMore, isFetching, isError, loadMore]);

  // Offline, a request waits for the network, and no skeleton should wait with it.
  const isFailing = isError || isPaused;
  const isOutdated = useIsOutdated({ isFailing, updatedAt: list.dataUpdatedAt });
  const isMoreFailing = list.isFetchNextPageError || (isPaused && wantsMore);
  return {
    rows,
    /** It has come since the list was opened, and is none from the cache. */
    hasReread,
    hasNextPage,
    isFetching,
    isFailing,
    isMoreFailing,
    isOutdated: isOutdated && !isMoreFailing,
    isAlarming: isError && !isFetching && !isHistoryDenied(list.error) && (!rows || isMoreFailing),
    refetch: list.refetch,
    retry: () => (isMoreFailing ? loadMore() : void list.refetch()),
    onEndReached: () => setEndReachedAt(rows?.length ?? 0),
  };
}

export type TransactionPages = ReturnType<typeof useTransactionPages>;
