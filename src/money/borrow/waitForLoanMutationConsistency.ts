import {
  getBorvikLoanBalance,
  getLoanPortfolioSummaryQueryOptions,
} from '@frontend/consumer-loans';
import { getBorvikV1Loans } from '@frontend/zweb-internal-handlers';
import type { LegacyBody, ZwebResponse } from '@frontend/zweb-request';
import type { QueryClient } from '@tanstack/react-query';

export const LOAN_REFRESH_CONFIG = { attempts: 6, intervalMs: 500 };

interface Reading {
  hasMatchingLoan: boolean;
  borrowedAmount: number | undefined;
  previousBorrowedAmount: number | undefined;
}

interface Options {
  queryClient: QueryClient;
  loanId: string;
  /** Without it, only the list of loans is read. */
  quoteAsset?: string;
  hasReachedConsistentState: (reading: Reading) => boolean;
}

type SummaryAnswer = ZwebResponse<LegacyBody<object>> | undefined;

/** The cache holds whole answers. */
const borrowedIn = (answer: SummaryAnswer) => {
  const summary = answer?.data?.result;
  return summary && getBorvikLoanBalance(summary);
};

/**
 * The list of loans and the summary lag behind a change. Reads both until they show it, a few
 * times at most; a failed reading ends the wait with its error.
 */
export async function waitForLoanMutationConsistency({
  queryClient,
  loanId,
  quoteAsset,
  hasReachedConsistentState,
}: Options): Promise<void> {
  if (!loanId) return;
  const summary = quoteAsset ? getLoanPortfolioSummaryQueryOptions({ quoteAsset }) : undefined;
  const previousBorrowedAmount =
    summary && (borrowedIn(queryClient.getQueryData(summary.queryKey)) ?? 0);

  const { attempts, intervalMs } = LOAN_REFRESH_CONFIG;
  for (let attempt = 1; attempt <= attempts; attempt += 1) {
    const [loans, fresh] = await Promise.all([
      getBorvikV1Loans(),
      summary && queryClient.fetchQuery({ ...summary, staleTime: 0 }),
    ]);
    const hasMatchingLoan = (loans.data.result?.loans ?? []).some(
      ({ loan_id }) => loan_id === loanId,
    );
    const borrowedAmount = borrowedIn(fresh as SummaryAnswer);
    if (hasReachedConsistentState({ hasMatchingLoan, borrowedAmount, previousBorrowedAmount })) {
      return;
    }
    if (attempt < attempts) await new Promise((resolve) => setTimeout(resolve, intervalMs));
  }
}
