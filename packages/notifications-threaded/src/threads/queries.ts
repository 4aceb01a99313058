/*
 * Reads threads and their notifications page by page with React Query and turns the API's entries
 * into the package's own types. Both hooks flatten the pages loaded so far, drop repeats and add
 * the same paging description, which `usePagedList` consumes. With mock data on, the request is
 * swapped for the in-memory answer while the rest of the path stays the same.
 */
import {
  createUserNotificationsQueryOptions,
  type UserNotificationsPage,
} from '@frontend/notifications';
import { getNotificationThread } from '@frontend/zweb-internal-handlers';
import { type UseInfiniteQueryResult, useInfiniteQuery } from '@tanstack/react-query';
import { useNotificationThreadsConfig } from '../config';
import { getMockThreadNotificationsResponse, getMockThreadsResponse } from '../mockData';
import { useTranslation } from '../texts';
import { threadQueryKeys } from './threadQueryKeys';
import { mapApiNotification, mapApiThreadToThread, sortThreads, type Thread } from './threads';

const PAGE_SIZE = 20;

/** What arrives between two pages pushes an entry onto both. */
const withoutRepeats = <Item>(items: Item[], idOf: (item: Item) => string) => [
  ...new Map(items.map((item) => [idOf(item), item])).values(),
];

export const describePaging = (query: UseInfiniteQueryResult) => ({
  isLoading: query.isLoading,
  /** Also while the first page waits for the network. */
  isError: query.isError || (query.isPaused && query.isPending),
  error: query.error,
  hasNextPage: query.hasNextPage,
  isFetchingNextPage: query.isFetchingNextPage,
  isFetchNextPageError: query.isFetchNextPageError,
  fetchNextPage() {
    // Reaching the end of a list can be reported repeatedly, so this does nothing on the last page
    // or while a page is on its way.
    if (query.hasNextPage && !query.isFetchingNextPage) void query.fetchNextPage();
  },
  // Joins a fetch that is already running instead of cancelling it and starting over.
  refetch: () => query.refetch({ cancelRefetch: false }),
});

export type Paging = ReturnType<typeof describePaging>;

/**
 * Repeats keep their first place but take the later value: pages [a, b] and [b, c] give a, b from
 * the second page, c. Sorting comes last, over all loaded pages, so a further page can put a
 * thread above those already listed.
 */
export function useThreadsOfPages(pages: UserNotificationsPage[] = []): Thread[] {
  const { t } = useTranslation();
  const listed = pages.flatMap(({ data }) => data?.result?.items ?? []);
  const threads = listed.map((thread) => mapApiThreadToThread(thread, t));
  return sortThreads(withoutRepeats(threads, ({ threadId }) => threadId));
}

export function useThreads({ enabled = true } = {}) {
  const { product, useMockData } = useNotificationThreadsConfig();
  // The shared options come first, so the mock function and this package's key replace theirs. The
  // mock flag is part of the key, which keeps mock and real answers apart in the cache.
  const query = useInfiniteQuery({
    ...createUserNotificationsQueryOptions({ product, limit: PAGE_SIZE }),
    ...(useMockData && { queryFn: getMockThreadsResponse }),
    queryKey: threadQueryKeys.list(product, useMockData),
    enabled,
  });
  return { threads: useThreadsOfPages(query.data?.pages), ...describePaging(query) };
}

/** The notifications of one thread, the newest first. */
export function useThreadDetail(threadId: string) {
  const { product, useMockData } = useNotificationThreadsConfig();
  const query = useInfiniteQuery({
    queryKey: threadQueryKeys.threadNotifications(threadId, { product, useMockData }),
    // Ends in `null` when there is no result, because React Query treats `undefined` from a query
    // function as an error.
    async queryFn({ pageParam: cursor }) {
      const { data } = useMockData
        ? getMockThreadNotificationsResponse(threadId)
        : await getNotificationThread({
            path: { threadId },
            query: { product, limit: PAGE_SIZE, cursor },
          });
      return data?.result ?? null;
    },
    initialPageParam: undefined as string | undefined,
    // A cursor that is `null`, missing or empty becomes `undefined`, which ends the paging.
    getNextPageParam: (page) => page?.cursor || undefined,
    // Its read marks are out of date as soon as it has been shown.
    gcTime: 0,
  });
  // Before the first page arrives this is empty, so `scope` is undefined and there are no
  // notifications.
  const pages = query.data?.pages ?? [];
  const listed = pages.flatMap((page) => page?.items ?? []).map(mapApiNotification);
  return {
    scope: pages[0]?.scope,
    notifications: withoutRepeats(listed, ({ id }) => id),
    ...describePaging(query),
  };
}
