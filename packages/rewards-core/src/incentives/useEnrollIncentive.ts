import { invalidateOperations } from '@frontend/zweb-internal-handlers';
import { useMutation, useQueryClient } from '@tanstack/react-query';
import { enrollIncentive, listIncentivePlansCacheKeys } from '../operations';
import { requestOptions } from '../operations/requestOptions';

/**
 * Takes part in a promotion. `isPending` lasts until the lists are read anew, and so no button
 * offers it again. To ask twice does no harm: the backend then gives the plan as it is.
 */
export function useEnrollIncentive(planName: string) {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: () => enrollIncentive({ path: { planName }, options: requestOptions }),
    onSuccess: () => invalidateOperations(queryClient, [listIncentivePlansCacheKeys()]),
  });
}
