/*
 * Builds the query for the transactions endpoint and sends it, either for a page of the list or
 * for one transaction by its id. Callers turn their params into a query once, then derive both the
 * cache key and the fetcher from it, which keeps the two in step. The single fetch takes only the
 * quote from that query, so its record is valued in the same currency as the list.
 */
import { queryRequestParam } from '@frontend/app-core';
import { REQUEST_X_HEADER_SDK_INITIATOR } from '../initiator';
import {
  getPortfolioTransactionIdV2,
  getPortfolioTransactionsV2,
  getPortfolioTransactionsV2CacheKeys,
} from '../operations';

export interface TransactionsV2ListParams {
  /** The name of the currency in which the records are valued. */
  quote: string;
  page_size?: number;
  categories?: readonly string[];
  types?: readonly string[];
  statuses?: readonly string[];
  areas?: readonly string[];
  assets?: readonly { asset: string; class: string }[];
  sorting?: { order: 'ascending' | 'descending' };
  /** ISO 8601, in UTC. */
  from_time?: string;
  until_time?: string;
  domain_filter?: { rewards: { types: readonly string[] } };
  account_id?: string;
}

/**
 * The order of the spreads matters: `quote` comes last, so the plain name 'USD' gives way to {
 * asset: 'USD', class: 'currency' }.
 */
export const getFetchTransactionsQueryParams = (params: TransactionsV2ListParams) => ({
  ...params,
  ...queryRequestParam,
  quote: { asset: params.quote, class: 'currency' },
});

export type TransactionsQuery = ReturnType<typeof getFetchTransactionsQueryParams>;

/**
 * The cursor is not in the query and so not in the key: the pages of one list share it.
 */
export const getFetchTransactionsQueryKeys = (query: TransactionsQuery) =>
  getPortfolioTransactionsV2CacheKeys({ query });

/** The first page is asked for without a cursor. */
export const getFetchTransactionsQueryFn =
  (query: TransactionsQuery) =>
  ({ pageParam }: { pageParam?: unknown }) =>
    getPortfolioTransactionsV2({
      query: { ...query, ...(pageParam ? { cursor: pageParam } : {}) },
      options: { headers: REQUEST_X_HEADER_SDK_INITIATOR },
    });

/** One of them, as it is now. */
export const fetchTransaction = async (id: string, { quote }: TransactionsQuery) =>
  (
    await getPortfolioTransactionIdV2({
      path: { id },
      query: { ...queryRequestParam, ref_id_type: 'ref_id', quote },
      options: { headers: REQUEST_X_HEADER_SDK_INITIATOR },
    })
  ).data.result.transaction;
