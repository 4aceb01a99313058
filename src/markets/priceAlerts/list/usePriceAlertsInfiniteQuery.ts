/*
 * Reads the customer's alerts in pages of ten, under the same cache key that the mutations
 * invalidate to have the list read again.
 */
import {
  getMarketAlertTriggers,
  getMarketAlertTriggersCacheKeys,
} from '@frontend/zweb-internal-handlers';
import {
  type InfiniteData,
  type UseInfiniteQueryOptions,
  useInfiniteQuery,
} from '@tanstack/react-query';

const PAGE_SIZE = 10;

type Offset = string | number | undefined;
type Page = Awaited<ReturnType<typeof getMarketAlertTriggers>>;
type Options = UseInfiniteQueryOptions<Page, Error, InfiniteData<Page>, readonly unknown[], Offset>;

export const usePriceAlertsInfiniteQuery = (options?: Partial<Options>) =>
  useInfiniteQuery({
    queryKey: getMarketAlertTriggersCacheKeys(),
    queryFn: ({ pageParam: offset }) =>
      getMarketAlertTriggers({ query: { limit: PAGE_SIZE, offset, alert_type: 'consumer' } }),
    initialPageParam: undefined,
    getNextPageParam({ data }) {
      const offset = data?.result?.next_offset;
      // The offset may be a number or a text, hence the conversion. If it is missing, zero or not
      // numeric, the comparison is false, and `undefined` tells the query that there is no further
      // page.
      return Number(offset) > 0 ? offset : undefined;
    },
    ...options,
  } satisfies Options as Options);
