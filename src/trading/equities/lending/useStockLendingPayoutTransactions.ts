/*
 * Loads the lending reward transactions page by page and flattens them into a list without gaps.
 * The other fields of the paged list are passed on untouched.
 */
import { quoteSelector } from '@frontend/app-core';
import { useInfiniteScrollTransactionsV2ListData } from '@frontend/portfolio-sdk';
import { useMemo } from 'react';
import { useSelector } from 'react-redux';

const PAGE_SIZE = 20;
const STATUSES = ['no_status', 'unspecified', 'successful', 'failed', 'in_progress'];

/** What the lending of stocks has paid, the latest first. */
export function useStockLendingPayoutTransactions() {
  const quote = useSelector(quoteSelector) || 'USD';
  const params = useMemo(
    () => ({ page_size: PAGE_SIZE, quote, statuses: STATUSES, types: ['fpsl_reward'] }),
    [quote],
  );
  const list = useInfiniteScrollTransactionsV2ListData({ params });
  // Missing rows are dropped, so `[a, null, b]` gives `[a, b]`; before any data has come the
  // result is an empty array.
  const data = useMemo(() => list.data?.flatMap((row) => row ?? []) ?? [], [list.data]);
  return { ...list, data };
}
