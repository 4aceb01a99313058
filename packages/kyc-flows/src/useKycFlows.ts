import { type KycFlow, QUERY_DEFAULTS } from '@frontend/zweb-internal-handlers';
import { useMemo } from 'react';
import { useGetKycFlows } from './operations';
import { requestOptions } from './requestOptions';

export interface KycFlowsOptions {
  enabled?: boolean;
  /** Completed ones too. */
  includeAllFlows?: boolean;
  flowFilter?: (flow: KycFlow) => boolean;
  withPolling?: boolean;
  pollPeriod?: number;
}

export interface KycFlowsResult {
  /** Nothing until the first load. */
  kycFlows: KycFlow[] | undefined;
  isLoading: boolean;
  error?: unknown;
  refresh?: () => unknown;
}

export type UseKycFlows = (options?: KycFlowsOptions) => KycFlowsResult;

export function useKycFlows({
  enabled = true,
  includeAllFlows = false,
  flowFilter,
  withPolling = false,
  pollPeriod = 5000,
}: KycFlowsOptions = {}) {
  const { data, isPending, error, refetch } = useGetKycFlows({
    params: {
      ...(includeAllFlows && { query: { include_completed: true } }),
      options: requestOptions,
    },
    options: { ...QUERY_DEFAULTS, enabled, refetchInterval: withPolling && pollPeriod },
  });
  const kycFlows = useMemo(
    () => (flowFilter ? data?.filter(flowFilter) : data),
    [data, flowFilter],
  );
  // Offline the query waits without "loading", and unknown flows must not pass for none.
  const isLoading = enabled && isPending;
  // What was read stands while it can't be read anew.
  const failure = data === undefined && error ? error : undefined;
  return { kycFlows, isLoading, error: failure, refresh: refetch };
}

export const useKycFlow = (predicate: (flow: KycFlow) => boolean, enabled = true) =>
  useKycFlows({ enabled }).kycFlows?.find(predicate);
