import { useQueryResultOptimized, useStableResults } from '@frontend/hooks';
import { useParamsMiddleware } from '@frontend/zweb-internal-handlers';
import { isZwebRequestError } from '@frontend/zweb-request';
import {
  type QueryClient,
  type QueryFunctionContext,
  type UseQueryOptions,
  useQuery,
  useQueryClient,
} from '@tanstack/react-query';
import { useMemo } from 'react';
import { FundingMode, preferred_asset_name, ZWEB_ERROR_TYPE } from '../../../core/constants';
import type { FundingMethodModel, FundingMethodV0 } from '../../../core/types';
import { getFirstZwebError, v1Helpers } from '../../../core/utils';
import * as api from '../../../operations';
import { requestOptions } from '../../../requestOptions';
import { useIsMethodEnabled } from '../fundingData/useMethodConfigSources';

type MethodsAnswer = Awaited<ReturnType<typeof api.getDepositMethods>>;

interface MethodsQuery {
  asset?: string;
  asset_class?: string;
}

const ALL_CLASSES = 'all';

export const getMethodsCacheKeys = (mode: FundingMode | undefined) =>
  mode === FundingMode.Deposit ? api.getDepositMethodsCacheKeys : api.getWithdrawalMethodsCacheKeys;

/** Until an asset's own list has come, its part of the list of all assets stands in. */
export function getCacheAwareBaseData(
  queryClient: QueryClient,
  current: FundingMethodV0[] | undefined,
  mode: FundingMode | undefined,
  { asset, ...others }: MethodsQuery,
): FundingMethodV0[] | undefined {
  if (current?.length || !asset) return current;
  const key = getMethodsCacheKeys(mode)({ query: { ...others, asset_class: ALL_CLASSES } });
  return queryClient
    .getQueryData<MethodsAnswer>(key)
    ?.data.result?.filter((method) => method.asset === asset);
}

const isNoFundingMethod = (error: unknown) =>
  getFirstZwebError(error)?.type === ZWEB_ERROR_TYPE.NO_FUNDING_METHOD;

type MethodsQueryOptions = ReturnType<
  typeof api.createGetDepositMethodsQueryOptions<FundingMethodV0[]>
>;

/** The backend refuses where it could answer with an empty list. */
export function getQueryOptionsHandlingNoFundingMethodsError(
  options: MethodsQueryOptions,
): MethodsQueryOptions {
  const { queryFn, retry } = options;
  return {
    ...options,
    queryFn: (context: QueryFunctionContext) =>
      queryFn(context).catch((error: unknown) => {
        if (!isZwebRequestError(error) || !isNoFundingMethod(error)) throw error;
        const { request, response } = error;
        return { request, response, data: { result: [], errors: [] } } as unknown as MethodsAnswer;
      }),
    // Without a rule of the caller's, the client's own has to stay in force.
    ...(retry !== undefined && {
      retry(failureCount, error) {
        if (isNoFundingMethod(error)) return false;
        if (typeof retry === 'function') return retry(failureCount, error);
        return typeof retry === 'number' ? failureCount < retry : retry;
      },
    }),
  };
}

function plainWeightOf(method: FundingMethodModel): number {
  const weight = v1Helpers.getSortWeight(method);
  return typeof weight === 'number' ? weight : 0;
}

/** Knows nothing of weights by country, which `sortFnForSDKMethods` resolves. */
export const sortFnForMethods = (one: FundingMethodModel, other: FundingMethodModel) =>
  plainWeightOf(other) - plainWeightOf(one);

/** The older API's records of the methods on offer: of one asset, or of all. */
export function useFundingMethods(
  mode: FundingMode | undefined,
  { asset, asset_class }: MethodsQuery = {},
  {
    enabled = true,
    refetchOnMount,
  }: { enabled?: boolean } & Pick<UseQueryOptions<MethodsAnswer>, 'refetchOnMount'> = {},
) {
  // The cache of all assets is read at every render, which the compiler would spare.
  'use no memo';
  const queryClient = useQueryClient();
  const isMethodEnabled = useIsMethodEnabled();
  const filter = asset ? { asset, asset_class } : { asset_class: asset_class ?? ALL_CLASSES };
  const { params } = useParamsMiddleware(['account_id']).applyGlobalParams({
    params: { query: { ...filter, preferred_asset_name }, options: requestOptions },
  });
  const createOptions =
    mode === FundingMode.Deposit
      ? api.createGetDepositMethodsQueryOptions
      : api.createGetWithdrawalMethodsQueryOptions;
  const options = {
    enabled: enabled && Boolean(mode),
    ...(refetchOnMount !== undefined && { refetchOnMount }),
  };
  const result = useQuery(
    getQueryOptionsHandlingNoFundingMethodsError(createOptions({ params, options })),
  );

  const base = getCacheAwareBaseData(queryClient, result.data, mode, params.query);
  // An answer without methods is newer than what the other list says.
  const known = mode && (result.data ?? base);
  const offered = useStableResults(
    useMemo(
      () =>
        known
          ?.filter(({ asset, name }) => isMethodEnabled({ mode, asset, method: name }))
          .sort(sortFnForMethods) ?? [],
      [known, isMethodEnabled, mode],
    ),
  );
  const methods = known && offered;
  return useQueryResultOptimized(result, methods);
}
