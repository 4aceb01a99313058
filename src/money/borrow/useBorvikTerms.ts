/*
 * Reads the loan terms for one asset and hands the amounts on in camel case beside the state of
 * the query. An answer counts as fresh for ten seconds, and a caller that follows the terms has
 * them read again at that interval while the app is visible.
 */
import { useIsVisible } from '@frontend/hooks';
import { useGetBorvikV1Terms } from '@frontend/zweb-internal-handlers';

const REFETCH_MS = 10_000;

interface TermsOptions {
  asset: string;
  enabled?: boolean;
  /** Keeps the largest amount in step with the prices and the balance that it depends on. */
  isFollowed?: boolean;
}

export function useBorvikTerms({ asset, enabled = true, isFollowed = false }: TermsOptions) {
  const isVisible = useIsVisible();
  const { data, error, isLoading, isFetching, isError, refetch } = useGetBorvikV1Terms({
    params: { query: { asset } },
    options: {
      enabled,
      staleTime: REFETCH_MS,
      refetchInterval: enabled && isFollowed && isVisible && REFETCH_MS,
    },
  });
  return {
    maxAmount: data?.max_amount,
    minAmount: data?.min_amount,
    maxWithdrawalAmount: data?.max_withdrawal_amount,
    chart: data?.chart,
    isLoading,
    isFetching,
    isError,
    error,
    refetch,
  };
}
