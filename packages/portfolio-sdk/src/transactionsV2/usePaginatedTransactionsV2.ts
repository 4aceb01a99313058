import { queryRequestParam } from '@frontend/app-core';
import { useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';
import { REQUEST_X_HEADER_SDK_INITIATOR } from '../initiator';
import { useGetAssetInfo } from '../operations';
import { createTransactionsList } from '../transactions/createTransactionsList';
import {
  getFetchTransactionsQueryFn,
  getFetchTransactionsQueryKeys,
  getFetchTransactionsQueryParams,
  type TransactionsV2ListParams,
} from './fetchTransactions';

interface PaginatedArgs {
  params: TransactionsV2ListParams;
  options?: { enabled?: boolean; staleTime?: number };
}

/** The first page of the customer's transactions, as the backend tells them. */
export function usePaginatedTransactionsV2({ params, options }: PaginatedArgs) {
  const query = getFetchTransactionsQueryParams(params);
  const { data: answer, ...state } = useQuery({
    ...options,
    queryKey: getFetchTransactionsQueryKeys(query),
    queryFn: getFetchTransactionsQueryFn(query),
  });
  return { ...state, transactions: answer?.data.result.transactions };
}

/** The same page as rows of a list. They are there before the assets' details, and built again with them. */
export function usePaginatedTransactionsV2ListData({
  assetInfoParams,
  ...args
}: PaginatedArgs & { assetInfoParams?: { include_tokenized_assets?: boolean } }) {
  const assetInfo = useGetAssetInfo({
    params: {
      query: { ...queryRequestParam, ...assetInfoParams },
      options: { headers: REQUEST_X_HEADER_SDK_INITIATOR },
    },
    options: { enabled: args.options?.enabled },
  });
  const { transactions, isLoading, error, ...state } = usePaginatedTransactionsV2(args);
  const data = useMemo(
    () => createTransactionsList(transactions, assetInfo.data),
    [transactions, assetInfo.data],
  );
  return {
    ...state,
    data,
    rawData: transactions,
    isLoading: isLoading || assetInfo.isLoading,
    error: error ?? assetInfo.error,
  };
}
