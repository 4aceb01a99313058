/*
 * Gives components functions that fetch fees and exchange rates on demand, outside of rendering,
 * through the shared query client. Each function keeps its identity until the client or the
 * account changes, so it can stand in a dependency list. Fees settle for a stale answer, while
 * rates go through the stricter useFetchQuery.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useCallback } from 'react';
import type { DepositFeeQuery, FxRateParams } from '../../../core/utils';
import {
  createCalculateFundingFeesV1QueryOptions,
  createGetWithdrawalFeeQueryOptions,
  type getWithdrawalFee,
} from '../../../operations';
import { requestOptions } from '../../../requestOptions';
import { useAccountId, withAccountId } from '../account/useAccountId';
import { getFxRateOptions } from '../fxRate/getFxRateOptions';
import { type AwaitedOptions, awaitQuery } from '../queryGate/awaitQuery';

type FeeQuery = Parameters<typeof getWithdrawalFee>[0]['query'];

export function useFetchWithdrawalFees() {
  const queryClient = useQueryClient();
  const accountId = useAccountId();
  // The account id is read when the callback is made, so it has to be a dependency, or fees would
  // be asked for the previous account after a switch.
  return useCallback(
    async (query: FeeQuery) => {
      const options = createGetWithdrawalFeeQueryOptions({
        params: { query: { ...query, ...withAccountId(accountId) }, options: requestOptions },
        options: { refetchOnMount: false },
      });
      return (await awaitQuery(queryClient, options, { acceptStale: true })).data;
    },
    [queryClient, accountId],
  );
}

export function useFetchDepositFees() {
  const queryClient = useQueryClient();
  return useCallback(
    async (query: DepositFeeQuery) => {
      const options = createCalculateFundingFeesV1QueryOptions({
        params: { query, options: requestOptions },
      });
      return (await awaitQuery(queryClient, options, { acceptStale: true })).data;
    },
    [queryClient],
  );
}

/** The options need a stale time above zero, or no answer would ever count as fresh. */
export function useFetchQuery() {
  const queryClient = useQueryClient();
  return useCallback(
    <Answer, Selected>(options: AwaitedOptions<Answer, Selected>) =>
      awaitQuery(queryClient, options, { acceptStale: false }),
    [queryClient],
  );
}

export function useFetchFxRate() {
  const fetchQuery = useFetchQuery();
  return useCallback(
    async (params: FxRateParams) => {
      // Rate and time come from one answer. When a cached rate is still fresh, the time is that of
      // its arrival and lies before this call.
      const { data, dataUpdatedAt } = await fetchQuery(getFxRateOptions(params));
      return { fxRate: data, fxRateFetchedAt: new Date(dataUpdatedAt) };
    },
    [fetchQuery],
  );
}
