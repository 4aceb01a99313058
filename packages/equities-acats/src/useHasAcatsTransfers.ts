import { queryRequestParam } from '@frontend/app-core';
import { useGetPortfolioTransactionsV2 } from './operations';

const params = {
  query: {
    ...queryRequestParam,
    types: ['equity_acats'],
    statuses: ['in_progress'],
    page_size: 1,
  },
  options: { headers: { 'x-initiated-through': '@frontend/equities-acats' } },
};

/** Whether a transfer is on its way. One that could not be looked for counts as none. */
export function useHasAcatsTransfers() {
  const { data, isError, isFetching, refetch } = useGetPortfolioTransactionsV2({
    params,
    options: { select: ({ data: { result } }) => result.transactions.length > 0 },
  });
  return {
    hasAcatsTransfers: !isError && data === true,
    isLoading: isFetching || data === undefined,
    refetch,
  };
}
