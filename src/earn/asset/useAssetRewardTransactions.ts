/*
 * Loads an asset's earn rewards page by page, and only asks for them once the customer is signed
 * in.
 */
import { quoteSelector } from '@frontend/app-core';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import {
  type TransactionListItem,
  useInfiniteScrollTransactionsV2ListData,
} from '@frontend/portfolio-sdk';
import { useSelector } from 'react-redux';

const PAGE_SIZE = 20;
/**
 * One shared array, so that the list keeps its identity between renders while there is no data.
 */
const NONE: readonly TransactionListItem[] = [];

/** What an asset has been paid, the latest first. */
export function useAssetRewardTransactions(asset: string) {
  // An empty quote falls back to USD too.
  const quote = useSelector(quoteSelector) || 'USD';
  const { data, isLoading, isFetching, hasNextPage, loadMore } =
    useInfiniteScrollTransactionsV2ListData(
      {
        params: {
          page_size: PAGE_SIZE,
          quote,
          categories: ['earn_rewards'],
          assets: [{ asset, class: 'currency' }],
        },
      },
      useSelector(isAuthenticatedSelector),
    );
  // Empty rows are dropped, and fetchNextPage is the list's loadMore under another name.
  return {
    transactions: data?.flatMap((row) => row ?? []) ?? NONE,
    isLoading,
    isFetching,
    hasNextPage,
    fetchNextPage: loadMore,
  };
}
