/*
 * Lists reports in two ways: as a growing list that appends pages, and as a table that shows one
 * page at a time. Both turn their place in the list into an item offset and a limit for the same
 * operation.
 */
import { QUERY_DEFAULTS } from '@frontend/zweb-internal-handlers';
import { infiniteQueryOptions, useInfiniteQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { withInitiator } from '../initiator';
import { listReports, listReportsCacheKeys, useListReports } from '../operations';

const DEFAULT_LIMIT = 10;

interface ReportListParams {
  query: NonNullable<Parameters<typeof listReports>[0]['query']> & { limit?: number };
}

export function createListReportsQueryOptions(params: ReportListParams) {
  // A limit of 0 also becomes 10; the page step below would otherwise never advance.
  const limit = params.query.limit || DEFAULT_LIMIT;
  return infiniteQueryOptions({
    ...QUERY_DEFAULTS,
    // A list of pages is another shape of data than one page, so it may not share that one's key.
    queryKey: [...listReportsCacheKeys(params), 'infinite'],
    queryFn: ({ pageParam: position }) =>
      listReports({ query: { ...params.query, limit, position }, options: withInitiator() }),
    initialPageParam: 0,
    // Offsets count items, not pages: with a limit of 10 and a total of 25 they run 0, 10, 20, and
    // then 20 + 10 reaches the total and ends the list.
    getNextPageParam: ({ data }, _pages, position) =>
      data.start + limit >= data.total ? undefined : position + limit,
  });
}

export const useInfiniteListReports = (params: ReportListParams) =>
  useInfiniteQuery(createListReportsQueryOptions(params));

export function usePaginatedListReports({ type, pageSize }: { type: string; pageSize: number }) {
  const [paginationState, onPaginationChange] = useState({ pageIndex: 0, pageSize });
  const page = useListReports({
    params: {
      query: { type, position: paginationState.pageIndex * pageSize, limit: pageSize },
      options: withInitiator(),
    },
    options: {
      // Keeps the previous page on screen while the next one loads, but only within one report
      // type, so that a switch of type does not show the other type's rows.
      placeholderData: (previous) =>
        previous?.request.query?.type === type ? previous : undefined,
    },
  });
  return { ...page, paginationState, onPaginationChange };
}
