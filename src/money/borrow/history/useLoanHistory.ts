/*
 * Reads the loan ledger from the backend in pages and gives it as one flat list of entries in the
 * app's own form. The range sets the start of the query and is part of its key, so each range has
 * its own pages and cursor.
 */
import { queryRequestParam } from '@frontend/app-core';
import {
  getBorvikV1Ledger,
  getBorvikV1LedgerCacheKeys,
  selectResult,
} from '@frontend/zweb-internal-handlers';
import { backendNow } from '@frontend/zweb-request';
import { useInfiniteQuery } from '@tanstack/react-query';
import { startOfDay } from 'date-fns/startOfDay';
import { subDays } from 'date-fns/subDays';
import { useMemo } from 'react';
import { formatLoanLedgerEntry } from './loanLedger';

const PAGE_SIZE = 100;

const RANGE_DAYS = { all: undefined, week: 7, month: 30, year: 365 };

export type LoanHistoryRange = keyof typeof RANGE_DAYS;

export const RANGES = Object.keys(RANGE_DAYS) as LoanHistoryRange[];

/** The entries of the chosen days, page by page, the latest first. */
export function useLoanHistory(range: LoanHistoryRange) {
  const days = RANGE_DAYS[range];
  const { data, ...query } = useInfiniteQuery({
    queryKey: [...getBorvikV1LedgerCacheKeys(), 'pages', range],
    // For a week, start is midnight six days ago, in seconds: today and six whole days before it.
    // For 'all' it stays undefined.
    queryFn: async ({ pageParam: cursor }) => {
      // The interest of a day is shown as one sum, so the oldest has to be whole.
      const start = days && startOfDay(subDays(backendNow(), days - 1)).getTime() / 1000;
      const page = { ...queryRequestParam, start, cursor, limit: PAGE_SIZE };
      return selectResult(await getBorvikV1Ledger({ query: page }));
    },
    initialPageParam: undefined as string | undefined,
    getNextPageParam: ({ next_cursor }) => next_cursor,
  });
  // Stays undefined until there is data, which the screen tells apart from an empty list.
  const entries = useMemo(
    () => data?.pages.flatMap((page) => page.entries.map(formatLoanLedgerEntry)),
    [data],
  );
  return { ...query, entries };
}
