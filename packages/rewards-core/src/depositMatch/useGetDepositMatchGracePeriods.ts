import { useMemo } from 'react';
import { useGetUserDepositMatchData } from '../operations';
import { requestOptions } from '../operations/requestOptions';
import { calculateDepositMatchDeficits } from './deposits';

interface GracePeriodsInput {
  withdrawalAmountUSD: number | undefined;
  /** The package that asks, where that isn't this one. */
  xInitiatedThrough?: string;
}

/** No affected plan means that the withdrawal harms none only once it has loaded without an error. */
export function useGetDepositMatchGracePeriods({
  withdrawalAmountUSD,
  xInitiatedThrough,
}: GracePeriodsInput) {
  const options = xInitiatedThrough
    ? { headers: { 'x-initiated-through': xInitiatedThrough } }
    : requestOptions;
  const { data, isLoading, isError } = useGetUserDepositMatchData({ params: { options } });
  const entries = isLoading || isError ? undefined : data?.entries;
  const affectedPlans = useMemo(
    () => calculateDepositMatchDeficits(entries, withdrawalAmountUSD),
    [entries, withdrawalAmountUSD],
  );
  const hasActivePlans = entries?.some(({ reward_status }) => reward_status === 'active') ?? false;
  return { affectedPlans, hasActivePlans, isLoading, isError };
}
