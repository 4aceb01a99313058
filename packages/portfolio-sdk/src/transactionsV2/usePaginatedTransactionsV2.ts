/*
 * Reads a single page of transactions through useQuery, raw or as rows. The row hook builds on the
 * raw one and passes its records, together with the asset info, to the parser. It returns the
 * unparsed records as `rawData` beside the rows.
 */
import { useQuery } from '@tanstack/react-query';
import { useTransactionsListDataParser } from '../transactions/dataParsers';
import {
  getFetchTransactionsQueryFn,
  getFetchTransactionsQueryKeys,
  getFetchTransactionsQueryParams,
  type TransactionsV2ListParams,
} from './fetchTransactions';
import { type AssetInfoParams, useSdkAssetInfo } from './useSdkAssetInfo';

interface PaginatedArgs {
  params: TransactionsV2ListParams;
  options?: { enabled?: boolean; staleTime?: number };
}

/** The first page of the customer's transactions, as the backend tells them. */
export function usePaginatedTransactionsV2({ params, options }: PaginatedArgs) {
  const query = getFetchTransactionsQueryParams(params);
  // `options` is spread first, so it can't replace the key or the fetcher.
  const { data: answer, ...state } = useQuery({
    ...options,
    queryKey: getFetchTransactionsQueryKeys(query),
    queryFn: getFetchTransactionsQueryFn(query),
  });
  return { ...state, transactions: answer?.data.result.transactions };
}

/** The same page as rows of a list. */
export function usePaginatedTransactionsV2ListData({
  assetInfoParams,
  ...args
}: PaginatedArgs & { assetInfoParams?: AssetInfoParams }) {
  // The same `enabled` governs both requests, so a disabled list doesn't load asset info either.
  const assetInfo = useSdkAssetInfo(args.options?.enabled, assetInfoParams);
  // isLoading and error are taken out of `state`, so that spreading it last can't overwrite what
  // the parser returns under those names.
  const { transactions, isLoading, error, ...state } = usePaginatedTransactionsV2(args);
  const raw = { data: transactions, isLoading, error };
  const parsed = useTransactionsListDataParser(args.params.quote, raw, assetInfo);
  return { ...parsed, rawData: transactions, ...state };
}
