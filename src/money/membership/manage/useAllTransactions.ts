import { quoteSelector } from '@frontend/app-core';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import {
  type TransactionsV2ListParams,
  useInfiniteScrollTransactionsV2,
} from '@frontend/portfolio-sdk';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';

const PAGE_SIZE = 50;

const INCOMPLETE = new Error('Some transactions could not be read');

/**
 * For sums, which a first page alone would get wrong: it goes on to the last one, and fails if any
 * transaction is missing.
 */
export function useAllTransactions(
  filter: Partial<TransactionsV2ListParams>,
  { enabled: isAsked = true } = {},
) {
  const enabled = useSelector(isAuthenticatedSelector) && isAsked;
  const quote = useSelector(quoteSelector);
  const { transactions, isLoading, isFetching, hasNextPage, loadMore, refetch, ...state } =
    useInfiniteScrollTransactionsV2({
      params: { quote, page_size: PAGE_SIZE, statuses: ['successful'], ...filter },
      enabled,
    });
  // All pages that were read stand while they can't be read anew.
  const isWhole = transactions !== undefined && !hasNextPage;
  const error = (isWhole ? null : state.error) ?? (state.isIncomplete ? INCOMPLETE : null);
  const hasMore = enabled && hasNextPage && !error;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each page that arrives asks for the next
  useEffect(() => {
    if (hasMore && !isFetching) loadMore();
  }, [hasMore, isFetching, loadMore, transactions]);
  return { transactions: transactions ?? [], isLoading: isLoading || hasMore, error, refetch };
}
