/*
 * Reads a customer's referral reward transactions from the portfolio backend, either in one walk
 * of up to fifty pages for a total, or page by page for a history. `createReferralTransactions`
 * binds both hooks to one `initiator`, which goes out as a header with each request. Both hooks
 * take their query and cache key from `getReferralTransactionParams` and follow `next_cursor` from
 * page to page. Amounts are added as decimals, and a single payout of unknown worth leaves the
 * total undefined.
 */
import {
  getPortfolioTransactionsV2,
  getPortfolioTransactionsV2CacheKeys,
  type PortfolioTransactionsV2Page,
} from '@frontend/zweb-internal-handlers';
import { useInfiniteQuery, useQuery } from '@tanstack/react-query';
import { Decimal } from 'decimal.js';

const MOST_PAGES = 50;
/** The backend would refuse a walk that never pauses. */
const PAGES_BETWEEN_PAUSES = 18;
const PAUSE_MS = 1000;

type Transactions = PortfolioTransactionsV2Page['transactions'];

export interface ReferralTransactionQuery {
  quote?: { asset: string; class: 'currency' };
  domain_filter: { rewards: { types: ['referrals'] } };
  page_size?: number;
}

interface PageOptions {
  pageSize?: number;
}

/** In an asset, which is often the one that was paid. Missing where nobody tells what it is worth. */
export function getReferralPayout(
  { receive }: Pick<Transactions[number], 'receive'>,
  asset: string | undefined,
): string | undefined {
  // The quoted amount wins over the paid one: 1 BTC quoted at 5 gives "5". Without a quote, the
  // paid amount counts only if it is already in the wanted asset.
  if (receive?.quoted_amount) return receive.quoted_amount.amount;
  return receive?.amount.asset === asset ? receive?.amount.amount : undefined;
}

function sumRewards(transactions: Transactions, asset: string | undefined): number | undefined {
  const payouts = transactions.map((transaction) => getReferralPayout(transaction, asset));
  const known = payouts.filter((payout) => payout !== undefined);
  // One unknown payout voids the sum, so that a total which is too low never passes for the real
  // one.
  if (known.length < payouts.length) return undefined;
  // The leading 0 gives `Decimal.sum` an argument even for an empty list, which then adds up to 0.
  return Decimal.sum(0, ...known)
    .toDecimalPlaces(8)
    .toNumber();
}

/** What the cache keeps under one key has one form, whichever package asked for it. */
export const createReferralTransactions = ({ initiator }: { initiator: string }) => {
  function getReferralTransactionParams(asset: string | undefined, { pageSize }: PageOptions = {}) {
    // This object is also what the cache key is made from. A missing asset or a page size that
    // isn't a positive number leaves its field out altogether.
    const queryParams: ReferralTransactionQuery = {
      ...(asset && { quote: { asset, class: 'currency' } }),
      domain_filter: { rewards: { types: ['referrals'] } },
      ...(Number.isFinite(pageSize) && Number(pageSize) > 0 && { page_size: pageSize }),
    };
    return {
      queryParams,
      queryKey: getPortfolioTransactionsV2CacheKeys({ query: queryParams }),
      enabled: Boolean(asset),
    };
  }

  async function fetchReferralTransactionsPage(
    query: ReferralTransactionQuery,
    cursor?: string,
  ): Promise<PortfolioTransactionsV2Page | undefined> {
    // The cursor joins the query only here, so it stays out of the cache key and the pages of one
    // walk share one entry.
    const { data } = await getPortfolioTransactionsV2({
      query: { ...query, ...(cursor && { cursor }) },
      options: { headers: { 'x-initiated-through': initiator } },
    });
    return data.result;
  }

  async function fetchAll(query: ReferralTransactionQuery, signal: AbortSignal) {
    const transactions: Transactions = [];
    let isIncomplete = false;
    let cursor: string | undefined;
    for (let page = 0; page < MOST_PAGES && !signal.aborted; page += 1) {
      // With 18 pages between pauses, the walk waits before its 19th and its 37th request, never
      // before the first.
      if (page > 0 && page % PAGES_BETWEEN_PAUSES === 0) {
        await new Promise((resolve) => setTimeout(resolve, PAUSE_MS));
      }
      const answer = await fetchReferralTransactionsPage(query, cursor);
      transactions.push(...(answer?.transactions ?? []));
      // Once set, this stays set. The transactions are still returned, but without a total.
      isIncomplete ||= answer?.isIncomplete === true;
      // An empty cursor ends the walk just as a missing one does.
      cursor = answer?.next_cursor || undefined;
      if (!cursor) break;
    }
    const totalRewards = isIncomplete ? undefined : sumRewards(transactions, query.quote?.asset);
    return { transactions, totalRewards };
  }

  // biome-ignore lint/correctness/noComponentHookFactories: bound once, as the module loads
  function useRevShareRewardsTotal(asset: string | undefined) {
    const { queryParams, queryKey, enabled } = getReferralTransactionParams(asset);
    // The suffix keeps this entry apart from the 'history' one: the two hold data of different
    // shapes under what may otherwise be the same key.
    const { data, isLoading, error } = useQuery({
      queryKey: [...queryKey, 'all-pages'],
      queryFn: ({ signal }) => fetchAll(queryParams, signal),
      enabled,
    });
    // The first row of the first page, so this relies on the order in which the backend sends
    // them.
    return { data, lastTransaction: data?.transactions[0], isLoading, error };
  }

  // biome-ignore lint/correctness/noComponentHookFactories: bound once, as the module loads
  function useRevShareReferralHistory(asset: string | undefined, options?: PageOptions) {
    const { queryParams, queryKey, enabled } = getReferralTransactionParams(asset, options);
    const { data, ...query } = useInfiniteQuery({
      queryKey: [...queryKey, 'history'],
      // An answer without a result becomes an empty page, because `getNextPageParam` and the
      // mapping below read fields of each page.
      queryFn: async ({ pageParam }) =>
        (await fetchReferralTransactionsPage(queryParams, pageParam)) ?? { transactions: [] },
      initialPageParam: undefined as string | undefined,
      // Undefined is how TanStack Query learns that there is no next page.
      getNextPageParam: (page) => page.next_cursor || undefined,
      enabled,
    });
    const { isLoading, isFetchingNextPage, hasNextPage, fetchNextPage } = query;
    const transactionPages = data?.pages.map((page) => page.transactions) ?? [];
    return {
      transactions: transactionPages.flat(),
      transactionPages,
      isLoading,
      isError: query.isError,
      error: query.error,
      refetch: query.refetch,
      hasNextPage,
      isFetchingNextPage,
      fetchNextPage,
      loadMore(): void {
        // Lists may call this repeatedly while scrolling; the guard keeps a call from starting a
        // second fetch while one is under way, or from asking past the end.
        if (!isLoading && !isFetchingNextPage && hasNextPage) void fetchNextPage();
      },
    };
  }

  return {
    useReferralTransactionParams: getReferralTransactionParams,
    fetchReferralTransactionsPage,
    useRevShareRewardsTotal,
    useRevShareReferralHistory,
  };
};

export const {
  useReferralTransactionParams,
  fetchReferralTransactionsPage,
  useRevShareRewardsTotal,
  useRevShareReferralHistory,
} = createReferralTransactions({ initiator: '@frontend/rewards-core' });
