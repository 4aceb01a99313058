import { useGetBorvikV1Terms } from '@frontend/zweb-internal-handlers';

export function useBorvikTerms({ asset, enabled = true }: { asset: string; enabled?: boolean }) {
  const { data, isLoading, isFetching, isError, refetch } = useGetBorvikV1Terms({
    params: { query: { asset } },
    options: { enabled },
  });
  return {
    maxAmount: data?.max_amount,
    minAmount: data?.min_amount,
    maxWithdrawalAmount: data?.max_withdrawal_amount,
    chart: data?.chart,
    isLoading,
    isFetching,
    isError,
    refetch,
  };
}
