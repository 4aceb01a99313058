import { queryRequestParam } from '@frontend/app-core';
import { useGetPortfolioTransactionsV2 } from '@frontend/portfolio-sdk';

const params = {
  query: {
    ...queryRequestParam,
    types: ['equity_acats'],
    statuses: ['in_progress', 'unspecified'],
    page_size: 1,
  },
};

/** Whether a transfer is under review. One that could not be looked for counts as none. */
export const useHasAcatsTransfers = (): boolean =>
  (useGetPortfolioTransactionsV2({ params }).data?.transactions.length ?? 0) > 0;
