import { type KycFlow, QUERY_DEFAULTS } from '@frontend/zweb-internal-handlers';
import { useGetKycFlows } from './operations';
import { requestOptions } from './requestOptions';

/** The verification that lifts the limits of a customer who has shown no document yet. */
export const isNdvFlow = ({ name }: Pick<KycFlow, 'name'>): boolean =>
  /(^|[-_])ndv([-_]|$)/i.test(name);

export function useCanGetHigherLimits({ enabled = true }: { enabled?: boolean } = {}) {
  const { data, isLoading, isError } = useGetKycFlows({
    params: { options: requestOptions },
    options: { ...QUERY_DEFAULTS, enabled },
  });
  const flow = isLoading || isError ? undefined : data?.find(isNdvFlow);
  return { canApplyForHigherLimits: flow !== undefined, flow };
}
