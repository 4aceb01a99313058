/*
 * Looks for the first flow that the predicate accepts among the loaded ones, and reports both the
 * flow and whether there is one.
 */
import { QUERY_DEFAULTS } from '@frontend/zweb-internal-handlers';
import { FlowPredicates } from './flowPredicates';
import { useGetKycFlows } from './operations';
import { requestOptions } from './requestOptions';

export function useCanGetHigherLimits({ enabled = true }: { enabled?: boolean } = {}) {
  const { data, isLoading, isError } = useGetKycFlows({
    params: { options: requestOptions },
    options: { ...QUERY_DEFAULTS, enabled },
  });
  // Loading and failure both read as "no flow".
  const flow = isLoading || isError ? undefined : data?.find(FlowPredicates.isNdvFlow);
  return { canApplyForHigherLimits: flow !== undefined, flow };
}
