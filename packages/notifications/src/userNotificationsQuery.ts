/*
 * Pages through the user's notifications by cursor: a response names the cursor of the next page,
 * and the query hands it to the following request.
 */
import {
  listUserNotifications,
  listUserNotificationsCacheKeys,
} from '@frontend/zweb-internal-handlers';
import {
  type InfiniteData,
  type UseInfiniteQueryOptions,
  useInfiniteQuery,
} from '@tanstack/react-query';

export type UserNotificationsPage = Awaited<ReturnType<typeof listUserNotifications>>;

type Options = UseInfiniteQueryOptions<
  UserNotificationsPage,
  Error,
  InfiniteData<UserNotificationsPage>,
  readonly unknown[],
  string | undefined
>;

/** Whoever asks for another product or page size gives the query a key of their own. */
export const createUserNotificationsQueryOptions = ({
  product = 'consumer',
  limit = 10,
} = {}): Options => ({
  queryKey: listUserNotificationsCacheKeys(),
  queryFn: ({ pageParam: cursor }) => listUserNotifications({ query: { product, limit, cursor } }),
  initialPageParam: undefined,
  // An empty cursor is turned into undefined, which is how React Query learns that no page is
  // left.
  getNextPageParam: ({ data }) => data?.result?.cursor || undefined,
});

/**
 * Given options replace the defaults one by one, so a new queryFn without a new queryKey would
 * share the cached pages.
 */
export const useListUserNotificationsInfiniteQuery = (options?: Partial<Options>) =>
  useInfiniteQuery({ ...createUserNotificationsQueryOptions(), ...options });
