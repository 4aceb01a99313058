/*
 * Tells whether the signed-in customer's portfolio is worth more than zero. Both hooks run the
 * same query, which is not polled and not enabled before sign-in; one leaves an unknown balance
 * undefined, the other reads it as false and tells whether the failure may pass.
 */
import { mayPass } from '@frontend/app-core';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { useSelector } from 'react-redux';
import { type PortfolioSummaryAnswer, usePortfolioSummary } from './usePortfolioSummary';

const selectHasBalance = ({ data }: PortfolioSummaryAnswer): boolean | undefined => {
  const value = data?.result?.portfolio_value;
  // A missing or empty value stays unknown, while the string '0' is truthy and gives false.
  return value ? Number(value) > 0 : undefined;
};

const useBalanceQuery = (enabled = true) =>
  usePortfolioSummary({
    enabled: useSelector(isAuthenticatedSelector) && enabled,
    select: selectHasBalance,
    refetchInterval: null,
  });

/** Nothing while the balance is not known. */
export const useHasAnyBalance = ({ enabled = true } = {}): boolean | undefined =>
  useBalanceQuery(enabled).data;

export function useHasAnyBalanceWithLoading({ enabled = true } = {}) {
  const { data, isLoading, isError, error, refetch } = useBalanceQuery(enabled);
  // A failed refetch does not count while earlier data is still there.
  const mayStillCome = isError && data === undefined && mayPass(error);
  return { hasBalance: data ?? false, isLoading, mayStillCome, refetch };
}
