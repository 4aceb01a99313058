import { portfolioKeys } from '@frontend/money-action';
import { invalidateOperations, selectResult } from '@frontend/zweb-internal-handlers';
import { useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import { FundingSDKTransactionStatus as Status } from '../../../core/constants';
import { useListDepositStatus } from '../../../operations';
import { requestOptions } from '../../../requestOptions';
import { FUNDING_QUERY_KEYS } from '../../data/fundingData/useInvalidateFundingSDK';

/** It has arrived or failed. */
export const isFinal = (status: string | undefined) =>
  status === Status.Success || status === Status.Failure;

/** All who look after one deposit ask the same, so that they share the answer. */
export const toStatusParams = (id: string | undefined) => ({
  query: { tx_ids: id ? [id] : [], preferred_asset_name: 'alt' },
  options: requestOptions,
});

/** Follows one deposit until it has arrived or failed, which changes the history and the balance. */
export function useFollowedDeposit(id: string | undefined, pollIntervalMs: number) {
  const queryClient = useQueryClient();
  const { data, refetch } = useListDepositStatus({
    params: toStatusParams(id),
    options: {
      enabled: id !== undefined,
      refetchInterval: ({ state }) =>
        !isFinal(state.data && selectResult(state.data)?.[0]?.status) && pollIntervalMs,
    },
  });
  const deposit = id === undefined ? undefined : data?.find((each) => each.id === id);
  const hasEnded = isFinal(deposit?.status);
  useEffect(() => {
    if (hasEnded)
      void invalidateOperations(queryClient, [...portfolioKeys(), ...FUNDING_QUERY_KEYS.MOVEMENTS]);
  }, [hasEnded, queryClient]);
  return { deposit, refetch };
}
