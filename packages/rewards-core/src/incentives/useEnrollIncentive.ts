import { useAsyncMutex } from '@frontend/hooks';
import { invalidateOperations } from '@frontend/zweb-internal-handlers';
import { useMutation, useQueryClient } from '@tanstack/react-query';
import { enrollIncentive, listIncentivePlansCacheKeys } from '../operations';
import { requestOptions } from '../operations/requestOptions';

/**
 * Takes part in a promotion, and fails where that is refused. `isEnrolling` lasts until the lists
 * are read anew, so that no button offers it again.
 */
export function useEnrollIncentive(planName: string) {
  const queryClient = useQueryClient();
  const { withMutex, isExecuting } = useAsyncMutex();
  const { mutateAsync } = useMutation({
    mutationFn: () => enrollIncentive({ path: { planName }, options: requestOptions }),
    // After a refusal too: the offer may have ended while it was looked at.
    onSettled: () => invalidateOperations(queryClient, [listIncentivePlansCacheKeys()]),
  });
  return { enroll: () => withMutex(() => mutateAsync()), isEnrolling: isExecuting };
}
