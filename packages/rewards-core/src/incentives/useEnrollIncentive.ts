import { useAsyncMutex } from '@frontend/hooks';
import { invalidateOperations, selectResult, sendOnce } from '@frontend/zweb-internal-handlers';
import { useMutation, useQueryClient } from '@tanstack/react-query';
import { enrollIncentive, listIncentivePlans, listIncentivePlansCacheKeys } from '../operations';
import { requestOptions } from '../operations/requestOptions';

async function hasJoined(planName: string): Promise<boolean> {
  const answer = await listIncentivePlans({ query: { enrolled: true }, options: requestOptions });
  return selectResult(answer).some(({ name }) => name === planName);
}

/**
 * Takes part in a promotion, and fails where that is refused. `isEnrolling` lasts until the lists
 * are read anew, so that no button offers it again.
 */
export function useEnrollIncentive(planName: string) {
  const queryClient = useQueryClient();
  const { withMutex, isExecuting } = useAsyncMutex();
  const { mutateAsync } = useMutation({
    mutationFn: () =>
      sendOnce(
        () => enrollIncentive({ path: { planName }, options: requestOptions }),
        () => hasJoined(planName),
      ),
    // After a refusal too: the offer may have ended while it was looked at.
    onSettled: () => invalidateOperations(queryClient, [listIncentivePlansCacheKeys()]),
  });
  return { enroll: () => withMutex(() => mutateAsync()), isEnrolling: isExecuting };
}
