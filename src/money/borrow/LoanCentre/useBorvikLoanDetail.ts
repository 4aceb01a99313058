/*
 * Loads one loan by its id and unwraps it from the response.
 */
import { queryRequestParam } from '@frontend/app-core';
import { useGetBorvikV1LoanDetail } from '@frontend/zweb-internal-handlers';

export function useBorvikLoanDetail({
  loanId,
  enabled = true,
}: {
  loanId: string;
  enabled?: boolean;
}) {
  const { data, isLoading, isError, refetch } = useGetBorvikV1LoanDetail({
    params: { path: { loanId }, query: queryRequestParam },
    options: { enabled },
  });
  // `loan` is undefined until there is data, so callers must handle its absence.
  return { loan: data?.loan, isLoading, isError, refetch };
}
