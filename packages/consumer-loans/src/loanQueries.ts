import { queryRequestParam } from '@frontend/app-core';
import { keepFailure, useIsVisible } from '@frontend/hooks';
import { useGetBorvikV1Loans } from '@frontend/zweb-internal-handlers';
import { useQuery } from '@tanstack/react-query';
import { createGetPortfolioSummaryQueryOptions } from './operations';

const REFETCH_MS = 10_000;
const NONE: never[] = [];

interface LoansOptions {
  /** "active" lists the open ones. */
  status?: string;
  limit?: number;
  enabled?: boolean;
  /** While the screen is shown; false for never. */
  refetchInterval?: number | false;
}

export function useBorvikLoans({
  status,
  limit,
  enabled = true,
  refetchInterval = REFETCH_MS,
}: LoansOptions = {}) {
  const isVisible = useIsVisible();
  const query = useGetBorvikV1Loans({
    params: { query: { status, limit, ...queryRequestParam } },
    options: { enabled, refetchInterval: enabled && isVisible && refetchInterval },
  });
  const { isFetching } = query;
  // Asked for every few seconds, a list that is failing would else turn into a wait each time.
  const { data, isLoading, isError, refetch } = keepFailure(query);
  // Who has no loans may get an answer without a list.
  const loans = data && (data.loans ?? NONE);
  /** There are more than could be read. */
  const isIncomplete = data?.isIncomplete === true;
  return { loans, isIncomplete, isLoading, isFetching, isError, refetch };
}

export const getLoanPortfolioSummaryQueryOptions = ({
  quoteAsset = 'USD',
  options,
}: {
  quoteAsset?: string;
  options?: { enabled?: boolean; refetchInterval?: number | false; staleTime?: number };
}) =>
  createGetPortfolioSummaryQueryOptions({
    params: { query: { ...queryRequestParam, quote: { asset: quoteAsset, class: 'currency' } } },
    options,
  });

export function useLoanPortfolioSummary({
  quoteAsset,
  enabled = true,
}: {
  quoteAsset?: string;
  enabled?: boolean;
}) {
  const isVisible = useIsVisible();
  const isAsked = enabled && Boolean(quoteAsset);
  const options = {
    enabled: isAsked,
    refetchInterval: isAsked && isVisible && REFETCH_MS,
  } as const;
  return useQuery(getLoanPortfolioSummaryQueryOptions({ quoteAsset, options }));
}
