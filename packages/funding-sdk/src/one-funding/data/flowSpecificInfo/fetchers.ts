import { useQueryClient } from '@tanstack/react-query';
import { useCallback } from 'react';
import type { FundingFxRate } from '../../../core/types';
import {
  buildMoneyGramFxRatePayload,
  type FxRateParams,
  isMoneyGramFxRateParams,
} from '../../../core/utils';
import { createGetWithdrawalFeeQueryOptions, type getWithdrawalFee } from '../../../operations';
import { requestOptions } from '../../../requestOptions';
import { useAccountId, withAccountId } from '../account/useAccountId';
import { createFetchFxRateOptions } from '../fxRate/fxRateOptions';
import { createFetchMoneyGramFxRateOptions } from '../fxRate/moneyGramOptions';
import { type AwaitedOptions, awaitQuery } from './awaitQuery';

type FeeQuery = Parameters<typeof getWithdrawalFee>[0]['query'];

export function useFetchWithdrawalFees() {
  const queryClient = useQueryClient();
  const accountId = useAccountId();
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

/** The options need a stale time above zero, or no answer would ever count as fresh. */
export function useFetchQuery() {
  const queryClient = useQueryClient();
  return useCallback(
    <Answer, Selected>(options: AwaitedOptions<Answer, Selected>) =>
      awaitQuery(queryClient, options, { acceptStale: false }),
    [queryClient],
  );
}

type FxRateOptions = AwaitedOptions<unknown, FundingFxRate | undefined>;

/** What is cached differs between the two, and only `select` ever reads it. */
export function getFxRateOptions(params: FxRateParams): FxRateOptions {
  if (!isMoneyGramFxRateParams(params)) return createFetchFxRateOptions(params) as FxRateOptions;
  const { asset, method, countryCode } = params;
  return createFetchMoneyGramFxRateOptions(
    buildMoneyGramFxRatePayload(asset, method, {
      receive: { country: countryCode, currency: asset },
    }),
  ) as FxRateOptions;
}

export function useFetchFxRate() {
  const fetchQuery = useFetchQuery();
  return useCallback(
    async (params: FxRateParams) => {
      const { data, dataUpdatedAt } = await fetchQuery(getFxRateOptions(params));
      return { fxRate: data, fxRateFetchedAt: new Date(dataUpdatedAt) };
    },
    [fetchQuery],
  );
}
